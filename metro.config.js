require('tsx/cjs'); // lets this file require others in TypeScript
require('./dev/bundler/splitScripts');
const path = require('node:path');
const { getDefaultConfig } = require('expo/metro-config');
const { main } = require('./package.json');

const config = getDefaultConfig(__dirname);

// The reader of QR codes, for browsers without one of their own.
config.resolver.assetExts.push('wasm');

// Pages for developers, such as the gallery, are built with the app's own set-up but stay out of its builds.
const entry = process.env.HOXLY_ENTRY;
if (entry) {
  const app = path.join(__dirname, main);
  const { resolveRequest } = config.resolver;
  config.resolver.resolveRequest = (context, name, platform) => {
    const found = (resolveRequest ?? context.resolveRequest)(context, name, platform);
    return found.filePath === app ? { ...found, filePath: path.join(__dirname, entry) } : found;
  };
}

module.exports = config;
