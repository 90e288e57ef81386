const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

config.resolver.blockList = [/\/(e2e|server|dist|scripts)\/.*/, /\.test\.tsx?$/];

module.exports = config;
