import { createHash } from 'node:crypto';
import { readdir, readFile, writeFile } from 'node:fs/promises';
import { join } from 'node:path';
import { promisify } from 'node:util';
import { constants, gzip } from 'node:zlib';
import { root, runTool, stopWith, WITHOUT_PHONE_SETTINGS } from './run.mjs';
import { splitSharedCode } from './splitSharedCode.mjs';
import { writeLicences } from './writeLicences.mjs';

const SOURCES = [
  'src',
  'gallery',
  'public',
  'scripts',
  'index.ts',
  'app.json',
  'app.config.ts',
  'babel.config.js',
  'metro.config.js',
  'NOTICES.md',
  'package-lock.json',
];

const filesBelow = async (path) => {
  const entries = await readdir(path, { withFileTypes: true, recursive: true }).catch(() => null);
  if (!entries) return [path];
  return entries.filter((entry) => entry.isFile()).map((entry) => join(entry.parentPath ?? entry.path, entry.name));
};

const fingerprint = async (env) => {
  const files = (await Promise.all(SOURCES.map((source) => filesBelow(root + source)))).flat();
  const hash = createHash('sha256');
  for (const [name, value] of Object.entries({ ...process.env, ...env }).sort()) {
    if (name.startsWith('EXPO_PUBLIC_')) hash.update(`${name}=${value};`);
  }
  for (const file of files.filter((name) => !name.includes('.test.')).sort()) {
    hash.update(file).update(await readFile(file).catch(() => ''));
  }
  return hash.digest('hex');
};

const compress = async (folder) => {
  const files = (await filesBelow(folder)).filter((file) => /\.(js|css|html|json|ttf|svg|bin)$/.test(file));
  const options = { level: constants.Z_BEST_COMPRESSION };
  await Promise.all(
    files.map(async (file) => writeFile(`${file}.gz`, await promisify(gzip)(await readFile(file), options))),
  );
};

/** Builds the app for the browser when anything that goes into it has changed. Gives the folder. */
export const buildWeb = async (folder = `${root}dist/web`, env = {}) => {
  const stamp = `${folder}/.built-from`;
  const current = await fingerprint(env);
  if (current === (await readFile(stamp, 'utf8').catch(() => ''))) return folder;
  console.log('Building the app for the browser ...');
  const args = ['export', '--platform', 'web', '--source-maps', '--output-dir', folder];
  const { ok, output } = await runTool('expo', args, { quiet: true, env: { ...WITHOUT_PHONE_SETTINGS, ...env } });
  if (!ok) stopWith(`The app could not be built:\n${output}`);
  await writeLicences(folder);
  await splitSharedCode(folder, [['App', 'Landing'], ['signedIn', 'Feed'], ['RiderLowerCards']]);
  await compress(folder);
  await writeFile(stamp, current);
  return folder;
};
