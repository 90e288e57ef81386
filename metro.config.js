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

// These values are written into the code, which the cache keeps.
config.cacheVersion = JSON.stringify(Object.entries(process.env).filter(([name]) => name.startsWith('EXPO_PUBLIC_')));

module.exports = config;
