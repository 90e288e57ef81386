import { readdirSync, readFileSync } from 'node:fs';
import { posix } from 'node:path';
import { root } from './steps/run.mjs';

/** Each may use those before it. Every other folder of `src` is a feature or the shell, and may use them all. */
const LAYERS = ['platform', 'core', 'state', 'components'];
const SHELL = 'navigator';

/** The packages that are the same on a phone and in a browser. All others are reached through `src/platform`. */
const PORTABLE = /^(react|react-native|react-redux|redux-saga|dayjs|dequal|@reduxjs|@react-navigation|@mdi)(\/|$)/;
const ONLY_IN = { yup: 'core/forms/', '@expo-google-fonts': 'core/theme/' };

/** The drawing scripts read it too, and can't load the rest of the theme. */
const NEEDS_ONLY_COLORS = 'components/icons/placeholderTones.ts';

const isTest = (file) => /\.test(ing)?\.|\/test[A-Z]\w+\.tsx?$/.test(file);
const roomOf = (path) => path.split('/')[0];
const heightOf = (room) => (LAYERS.includes(room) ? LAYERS.indexOf(room) : LAYERS.length);

const packageFault = (file, name) => {
  if (roomOf(file) === 'platform' || isTest(file) || PORTABLE.test(name)) return undefined;
  const home = ONLY_IN[roomOf(name)] ?? 'platform/';
  return file.startsWith(home) ? undefined : `this package is reached through src/${home}`;
};

const ownCodeFault = (file, path) => {
  const [from, to] = [roomOf(file), roomOf(path)];
  if (heightOf(to) > heightOf(from)) return `${from} knows nothing above it`;
  if (path.startsWith('core/theme/') && file !== NEEDS_ONLY_COLORS) return 'the theme is imported as "@/core/theme"';
  if (from === to || LAYERS.includes(to) || to === SHELL) return undefined;
  if (file.startsWith(`${SHELL}/routes/`)) return undefined;
  if (to === 'feed' && from !== SHELL) return 'nobody imports the feed';
  return path.split('/').length === 2 ? undefined : 'a feature offers what others may use as files at its top';
};

/** `file` counts from `src`. */
const faultOf = (file, source) => {
  if (source.startsWith('@/')) return ownCodeFault(file, posix.normalize(source.slice(2)));
  if (!source.startsWith('.')) return packageFault(file, source);
  const path = posix.join(posix.dirname(file), source);
  const isOfTheProject = path.startsWith('../') && !path.startsWith('../src/');
  if (roomOf(path) === roomOf(file) || (isOfTheProject && (isTest(file) || path === '../app.json'))) return undefined;
  return 'another folder of src is imported as "@/…"';
};

const IMPORT = /(?:^(?:import|export|\}).* from |^import |\b(?:import|require)\(\s*)'([^']+)'/gm;

const faultsOf = (file) => {
  const room = roomOf(file);
  const isFeature = heightOf(room) === LAYERS.length && room !== SHELL;
  if (isFeature && /\/index\.tsx?$/.test(file)) {
    return [`src/${file}: a feature has no index, others import its top files by name`];
  }
  return [...readFileSync(`${root}src/${file}`, 'utf8').matchAll(IMPORT)].flatMap(([statement, source]) => {
    const isBare = statement.startsWith("import '") && (isFeature || room === 'state');
    const fault = isBare ? 'nothing is wired by a bare import' : faultOf(file, source);
    return fault ? [`src/${file}: ${source}: ${fault}`] : [];
  });
};

const inFolder = (folder) => readdirSync(root + folder, { recursive: true }).map((file) => file.replaceAll('\\', '/'));
const faults = [
  ...inFolder('src').filter((file) => /\.tsx?$/.test(file)),
  ...inFolder('gallery').map((file) => `../gallery/${file}`),
].flatMap(faultsOf);

for (const fault of faults) console.log(fault);
process.exit(faults.length === 0 ? 0 : 1);
