const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

const notOfTheApp = ['e2e', 'server', 'dist', 'scripts', '.data'].map(
  (folder) => new RegExp(`^${__dirname.replace(/[^\w/]/g, '\\$&')}/${folder.replace('.', '\\.')}/.*`),
);
config.resolver.blockList = [...notOfTheApp, /\.test\.tsx?$/];

module.exports = config;
