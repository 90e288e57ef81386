import { readdir, readFile, rm, writeFile } from 'node:fs/promises';
import { join } from 'node:path';
import { sourcesOfTracker } from './prepareTracker.mjs';
import { root } from './run.mjs';

/** Icons and pictures made from these lie in our own files. */
const COPIED = ['node_modules/@mdi/js', 'node_modules/@iconify-json/noto', 'node_modules/flag-icons'];

/** The folder of the innermost package that a file lies in. */
const PACKAGE = /^\/?(node_modules\/(?:.+\/node_modules\/)?(?:@[^/]+\/)?[^/]+)/;

const LICENCE_FILE = /^(licen[cs]e|notice|copying)/i;

/** The files that a build is made of. Its source maps tell them, and go: nobody who opens the app needs those. */
const takeSources = async (folder) => {
  const files = await readdir(folder, { recursive: true });
  const maps = files.filter((file) => file.endsWith('.map')).map((file) => join(folder, file));
  const sources = maps.map(async (map) => {
    const script = map.replace(/\.map$/, '');
    await writeFile(script, (await readFile(script, 'utf8')).replace(/\n\/\/# (sourceMappingURL|debugId)=.*/g, ''));
    const content = JSON.parse(await readFile(map, 'utf8'));
    await rm(map);
    return content.sources;
  });
  return (await Promise.all(sources)).flat();
};

const describePackage = async (path) => {
  const { name, version, license, author, repository } = JSON.parse(
    await readFile(`${root}${path}/package.json`, 'utf8'),
  );
  const from = author?.name ?? author ?? repository?.url;
  const files = (await readdir(root + path)).filter((file) => LICENCE_FILE.test(file));
  const texts = await Promise.all(files.map((file) => readFile(join(root, path, file), 'utf8')));
  return [
    `# ${name} ${version} (${license?.type ?? license ?? 'names no licence'}${from ? `, ${from}` : ''})`,
    ...texts,
  ].join('\n\n');
};

/** Writes what the licences of all that is in a build ask to hand on with it. */
export const writeLicences = async (folder) => {
  const sources = [...(await takeSources(folder)), ...(await sourcesOfTracker())];
  const packages = new Set([...COPIED, ...sources.flatMap((source) => PACKAGE.exec(source)?.[1] ?? [])]);
  const texts = await Promise.all([
    readFile(`${root}NOTICES.md`, 'utf8'),
    ...[...packages].sort().map(describePackage),
    readFile(`${root}scripts/steps/commonLicences.txt`, 'utf8'),
  ]);
  await writeFile(`${folder}/licences.txt`, texts.map((text) => text.trim()).join('\n\n\n'));
};
