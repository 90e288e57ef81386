const { readdirSync, readFileSync } = require('node:fs');
const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

const notOfTheApp = ['e2e', 'server', 'dist', 'scripts', '.data'].map(
  (folder) => new RegExp(`^${__dirname.replace(/[^\w/]/g, '\\$&')}/${folder.replace('.', '\\.')}/.*`),
);
config.resolver.blockList = [...notOfTheApp, /\.test\.tsx?$/];

// By itself the bundler tries "index.ts" before "index.web.tsx", and the browser would get the phone's side.
config.resolver.resolveRequest = (context, name, platform) => {
  const ownExtensions = platform === 'web' ? ['web.ts', 'web.tsx'] : [];
  return context.resolveRequest({ ...context, sourceExts: [...ownExtensions, ...context.sourceExts] }, name, platform);
};

const kit = `${__dirname}/src/components/`;
const kitIndexes = readdirSync(kit, { recursive: true }).filter((file) => file.endsWith('index.ts'));

// These values and places are written into the code, which the cache keeps.
config.cacheVersion = JSON.stringify([
  Object.entries(process.env).filter(([name]) => name.startsWith('EXPO_PUBLIC_')),
  kitIndexes.map((file) => readFileSync(kit + file, 'utf8')),
]);

module.exports = config;
