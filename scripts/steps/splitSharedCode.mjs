import { createHash } from 'node:crypto';
import { readdir, readFile, rm, writeFile } from 'node:fs/promises';
import { runInNewContext } from 'node:vm';
import { minify } from 'terser';
import { startCodeLoader } from './codeLoader.mjs';
import { groupModules } from './groupModules.mjs';

const FOLDER = '_expo/static/js/web/';
const RUNTIME = '__expo-metro-runtime';
const SHARED = '__common';
const START = 'start';
/** A file that begins so is compiled beside the running app while it comes, and not within it, call by call. */
const COMPILE_WHOLE = '//# allFunctionsCalledOnLoad\n';

/** The places in a module's list of dependencies that its code hands to `import()`. */
const findOpenedPlaces = (code) => {
  const list = /^function\s*\((?:[\w$]+,\s*){6}([\w$]+)\)/.exec(code)?.[1];
  if (!list) throw new Error(`The bundler writes modules in a new way: ${code.slice(0, 80)}`);
  const name = list.replaceAll('$', '\\$');
  return [...code.matchAll(new RegExp(`${name}\\[(\\d+)\\],\\s*${name}\\.paths`, 'g'))].map(([, place]) => place);
};

const readModule = (define, dependencies) => {
  const code = define.toString();
  const { paths = {}, ...places } = dependencies;
  const openedPlaces = findOpenedPlaces(code);
  const opens = openedPlaces.map((place) => places[place]);
  const unexplained = Object.keys(paths).find((id) => !opens.includes(Number(id)));
  if (unexplained) throw new Error(`The bundler writes the import() of module ${unexplained} in a new way.`);
  const needs = Object.entries(places).flatMap(([place, id]) =>
    id === null || openedPlaces.includes(place) ? [] : [id],
  );
  return { code, size: code.length, places: Object.values(places), needs, opens };
};

const readModules = async (folder, files) => {
  const modules = new Map([[START, { size: 0, needs: [], opens: [] }]]);
  const names = new Map();
  for (const file of files) {
    const ids = [];
    const define = (code, id, dependencies) => {
      modules.set(id, readModule(code, dependencies));
      ids.push(id);
    };
    const run = (id) => modules.get(START).needs.push(id);
    runInNewContext(await readFile(folder + file, 'utf8'), { __d: define, __r: run });
    // The module that gave the file its name stands first.
    if (!file.startsWith(SHARED)) names.set(ids[0], file.replace(/-\w+\.js$/, ''));
  }
  return { modules, names };
};

const writeModule = (id, { code, places, opens }) => {
  // The loader knows files by the module that an `import()` opens, not by their paths.
  const paths = Object.fromEntries(opens.map((opened) => [opened, opened]));
  return `__d(${code},${id},${JSON.stringify(opens.length > 0 ? { ...places, paths } : places)});`;
};

const SCRIPT = /<script src="[^"]*" defer><\/script>/g;

/** In place of the bundler's files, the page loads the start alone and learns where the rest is. */
const changePage = async (page, startFile, table) => {
  const html = await readFile(page, 'utf8');
  const [runtime, ...replaced] = html.match(SCRIPT);
  const firstFiles = new Set(table.first.flatMap((id) => table.needs[id]).map((part) => table.files[part]));
  const scripts = [
    `<script>(${startCodeLoader})(${JSON.stringify(table)})</script>`,
    runtime,
    runtime.replace(/"[^"]*"/, `"${startFile}"`),
    // The browser sees these before any script of the page has run.
    ...[...firstFiles].map((file) => `<link rel="preload" as="script" href="${file}">`),
  ];
  const rest = replaced.reduce((left, script) => left.replace(script, ''), html);
  await writeFile(
    page,
    rest.replace(runtime, () => scripts.join('')),
  );
};

/**
 * The bundler puts all code that two screens share into one file, which every start loads. This divides it anew, so
 * that an `import()` fetches what it needs and no more. `stages` names the files that a start opens, in their
 * order; those of the first stage are fetched beside the start itself.
 * Can go when the bundler divides shared code by who needs it.
 */
export const splitSharedCode = async (target, stages) => {
  const folder = `${target}/${FOLDER}`;
  const files = (await readdir(folder)).filter((file) => file.endsWith('.js') && !file.startsWith(RUNTIME));
  if (!files.some((file) => file.startsWith(SHARED))) return;

  const { modules, names } = await readModules(folder, files);
  const stageIds = stages.map((stage) => [...names].flatMap(([id, name]) => (stage.includes(name) ? [id] : [])));
  const [start, ...parts] = groupModules(modules, START, stageIds);
  await Promise.all(files.map((file) => rm(folder + file)));

  const write = async (name, modules) => {
    // The bundler shortened the names module by module. Chosen alike in all of them, they compress 4 % better.
    const { code } = await minify(modules, { compress: false });
    const file = `${name}-${createHash('sha256').update(code).digest('hex').slice(0, 32)}.js`;
    await writeFile(folder + file, COMPILE_WHOLE + code);
    return `/${FOLDER}${file}`;
  };
  const define = (ids) => ids.map((id) => writeModule(id, modules.get(id))).join('\n');
  const run = modules.get(START).needs.map((id) => `__r(${id});`);
  const startFile = await write('start', [define(start.ids.filter((id) => id !== START)), ...run].join('\n'));
  const users = new Set(parts.flatMap((part) => [...part.users]));
  const partsOf = (user) => parts.flatMap((part, index) => (part.users.has(user) ? [index] : []));
  const writeParts = (name, numbers) =>
    write(name, numbers.map((part) => `defineCode(${part},(function(){${define(parts[part].ids)}}));`).join('\n'));
  // Every start fetches these: as one they cost one request.
  const first = new Set(stageIds[0].flatMap(partsOf));
  const firstFile = await writeParts('first', [...first]);
  const partFiles = await Promise.all(
    parts.map(({ ids }, part) => {
      if (first.has(part)) return firstFile;
      return writeParts(names.get(ids.find((id) => names.has(id))) ?? 'shared', [part]);
    }),
  );

  const needs = Object.fromEntries([...users].map((user) => [user, partsOf(user)]));
  await changePage(`${target}/index.html`, startFile, { files: partFiles, needs, first: stageIds[0] });
};
