const { existsSync, readdirSync } = require('node:fs');
const path = require('node:path');

const folder = path.join(__dirname, 'ios');
const ios = existsSync(folder) ? readdirSync(folder) : [];

// `expo prebuild` puts the configuration of Firebase here. Without it the library ends the app at its start, so a
// build has both or neither.
const platforms = {
  ...(!existsSync(path.join(__dirname, 'android/app/google-services.json')) && { android: null }),
  ...(!ios.some(name => existsSync(path.join(folder, name, 'GoogleService-Info.plist'))) && { ios: null }),
};

const parts = ['analytics', 'app', 'auth'];

module.exports = {
  dependencies: Object.fromEntries(parts.map(part => [`@react-native-firebase/${part}`, { platforms }])),
};
