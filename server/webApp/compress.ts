import { readdir, readFile, rename, stat, writeFile } from 'node:fs/promises';
import { join } from 'node:path';
import { promisify } from 'node:util';
import { gzip } from 'node:zlib';

const compressible = /\.(js|css|html|json|svg|ttf|map)$/;
const smallestWorthIt = 1024;

/** Puts a compressed copy beside each text file of the built web app, so that none is packed while somebody waits. */
export async function compressWebApp(folder: string): Promise<void> {
  const entries = await readdir(folder, { recursive: true, withFileTypes: true });
  const files = entries.filter((entry) => entry.isFile() && compressible.test(entry.name));
  await Promise.all(files.map(({ parentPath, name }) => compressFile(join(parentPath, name))));
}

async function compressFile(file: string): Promise<void> {
  const packed = `${file}.gz`;
  const [original, existing] = await Promise.all([stat(file), stat(packed).catch(() => null)]);
  if (original.size < smallestWorthIt || (existing && existing.mtimeMs >= original.mtimeMs)) return;
  // Several servers may start at once on the same folder: each writes its own file and puts it in place whole.
  const own = `${packed}.${process.pid}`;
  await writeFile(own, await promisify(gzip)(await readFile(file), { level: 9 }));
  await rename(own, packed);
}
