require('tsx/cjs'); // lets this file require others in TypeScript
const path = require('node:path');
const { getDefaultConfig } = require('expo/metro-config');
const { preload } = require('./dev/bundler/preload');
const { shortNames } = require('./dev/bundler/shortNames');
const { splitScripts } = require('./dev/bundler/splitScripts');
const { main } = require('./package.json');

const config = getDefaultConfig(__dirname);

// The reader of QR codes, for browsers without one of their own.
config.resolver.assetExts.push('wasm');

// Browsers otherwise get redux-saga twice: once from its `exports`, once from its `module` field.
config.resolver.unstable_conditionsByPlatform.web.push('module');

// Each module runs when it is first used, not when the script is loaded.
config.transformer.getTransformOptions = async (_, { platform }) => ({
  transform: { experimentalImportSupport: true, inlineRequires: platform === 'web' },
});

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

const source = file => path.join(__dirname, 'src', file);
const home = [
  'features/clock/home/HomeTab.tsx',
  'effects/clock/index.ts',
  'effects/session/realtime.ts',
  'effects/work/notifications.ts',
  'effects/work/shop.ts',
].map(source);
// Fetched once home is shown, for the time without a network.
const offline = ['features/clock/OfflineClock.tsx', 'ui/camera/index.ts'].map(source);
const intro = source('features/onboarding/Intro.tsx');
const signIn = source('features/auth/screens/SignIn.tsx');

// Pages for developers have other first screens.
splitScripts(config, entry ? [] : [[...home, ...offline], [intro], [signIn]]);
if (!entry) preload(config, intro);
shortNames(config);

module.exports = config;
