const { readdirSync, readFileSync } = require('node:fs');
const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

const notOfTheApp = ['e2e', 'server', 'dist', 'scripts', '.data'].map(
  (folder) => new RegExp(`^${__dirname.replace(/[^\w/]/g, '\\$&')}/${folder.replace('.', '\\.')}/.*`),
);
config.resolver.blockList = [...notOfTheApp, /\.test\.tsx?$/];

/** Files of our own that the browser gets in place of a package's, to start with less code. Each says why. */
const lighterFiles = [
  { importer: /AnimatedFlatList\.js$/, name: /\/FlatList$/, file: 'animation/lists/FlatList' },
  { importer: /AnimatedSectionList\.js$/, name: /\/SectionList$/, file: 'animation/lists/SectionList' },
  { importer: /\/native-stack\//, name: /\/NativeStackView(\.js)?$/, file: 'stack-view/NativeStackView' },
];

config.resolver.resolveRequest = (context, name, platform) => {
  if (platform !== 'web') return context.resolveRequest(context, name, platform);
  // By itself the bundler tries "index.ts" before "index.web.tsx", and the browser would get the phone's side.
  const forBrowser = { ...context, sourceExts: ['web.ts', 'web.tsx', ...context.sourceExts] };
  const lighter = lighterFiles.find((file) => file.importer.test(context.originModulePath) && file.name.test(name));
  return context.resolveRequest(forBrowser, lighter ? `${__dirname}/src/platform/${lighter.file}` : name, platform);
};

const kit = `${__dirname}/src/components/`;
const kitIndexes = readdirSync(kit, { recursive: true }).filter((file) => file.endsWith('index.ts'));

// These values and places are written into the code, which the cache keeps.
config.cacheVersion = JSON.stringify([
  Object.entries(process.env).filter(([name]) => name.startsWith('EXPO_PUBLIC_')),
  kitIndexes.map((file) => readFileSync(kit + file, 'utf8')),
]);

module.exports = config;
