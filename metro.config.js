const { readdirSync, readFileSync } = require('node:fs');
const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

const notOfTheApp = ['e2e', 'server', 'dist', 'scripts', '.data'].map(
  (folder) => new RegExp(`^${__dirname.replace(/[^\w/]/g, '\\$&')}/${folder.replace('.', '\\.')}/.*`),
);
config.resolver.blockList = [...notOfTheApp, /\.test\.tsx?$/];

/** Whoever animates anything gets animated lists as well; the browser loads the lists behind them when one is drawn. */
const listBehind = (importer, name) =>
  /Animated(FlatList|SectionList)\.js$/.test(importer) && /exports\/(FlatList|SectionList)$/.exec(name)?.[1];

config.resolver.resolveRequest = (context, name, platform) => {
  if (platform !== 'web') return context.resolveRequest(context, name, platform);
  // By itself the bundler tries "index.ts" before "index.web.tsx", and the browser would get the phone's side.
  const forBrowser = { ...context, sourceExts: ['web.ts', 'web.tsx', ...context.sourceExts] };
  const list = listBehind(context.originModulePath, name);
  return context.resolveRequest(
    forBrowser,
    list ? `${__dirname}/src/platform/animation/lists/${list}` : name,
    platform,
  );
};

const kit = `${__dirname}/src/components/`;
const kitIndexes = readdirSync(kit, { recursive: true }).filter((file) => file.endsWith('index.ts'));

// These values and places are written into the code, which the cache keeps.
config.cacheVersion = JSON.stringify([
  Object.entries(process.env).filter(([name]) => name.startsWith('EXPO_PUBLIC_')),
  kitIndexes.map((file) => readFileSync(kit + file, 'utf8')),
]);

module.exports = config;
