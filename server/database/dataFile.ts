import { existsSync, mkdirSync, readFileSync, renameSync } from 'node:fs';
import { open, rename } from 'node:fs/promises';
import { dirname } from 'node:path';

/** What the file holds, or null when there is none yet. A file that can't be read is kept aside. */
export function readDataFile(file: string, report: (sentence: string) => void): Record<string, unknown> | null {
  if (!existsSync(file)) return null;
  try {
    const content: unknown = JSON.parse(readFileSync(file, 'utf8'));
    if (isRecord(content) && Array.isArray(content.accounts)) return content;
  } catch (error) {
    if (!(error instanceof SyntaxError)) throw error;
  }
  const aside = `${file}.damaged-${new Date().toISOString().replaceAll(':', '-')}`;
  renameSync(file, aside);
  report(`The saved data could not be read: it is kept as ${aside}, and the server starts with fresh data.`);
  return null;
}

/** Written beside and then renamed, so that a crash leaves either the old or the new content. */
export async function writeDataFile(file: string, content: object): Promise<void> {
  mkdirSync(dirname(file), { recursive: true });
  const beside = `${file}.new`;
  const handle = await open(beside, 'w', 0o600);
  try {
    await handle.writeFile(JSON.stringify(content));
    await handle.sync();
  } finally {
    await handle.close();
  }
  await rename(beside, file);
}

function isRecord(value: unknown): value is Record<string, unknown> {
  return typeof value === 'object' && value !== null && !Array.isArray(value);
}
