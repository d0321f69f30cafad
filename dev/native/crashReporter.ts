import { appendFile, readFile } from 'node:fs/promises';
import path from 'node:path';
import {
  AndroidConfig,
  type ConfigPlugin,
  withAndroidManifest,
  withAppDelegate,
  withDangerousMod,
  withInfoPlist,
  withMainApplication,
} from 'expo/config-plugins';
import { insert } from './insert';

const { addMetaDataItemToMainApplication, getMainApplicationOrThrow } = AndroidConfig.Manifest;

/** The crash reporter also sees what breaks before the script runs, so the system starts it. */
export const withCrashReporter: ConfigPlugin<string> = (given, apiKey) => {
  let config = withAndroidManifest(given, mod => {
    const application = getMainApplicationOrThrow(mod.modResults);
    addMetaDataItemToMainApplication(application, 'com.bugsnag.android.API_KEY', apiKey);
    return mod;
  });
  config = withMainApplication(config, mod => {
    const start = '    com.bugsnag.android.Bugsnag.start(this)';
    mod.modResults.contents = insert(mod.modResults.contents, 'crash-reporter', /super\.onCreate\(\)/, start);
    return mod;
  });
  config = withInfoPlist(config, mod => {
    mod.modResults.bugsnag = { apiKey };
    return mod;
  });
  config = withAppDelegate(config, mod => {
    const anchor = /let delegate = ReactNativeDelegate\(\)/;
    const start = '    Bugsnag.start()';
    mod.modResults.contents = insert(mod.modResults.contents, 'crash-reporter', anchor, start, 0);
    return mod;
  });
  return withDangerousMod(config, [
    'ios',
    async mod => {
      const { platformProjectRoot, projectName = '' } = mod.modRequest;
      const header = path.join(platformProjectRoot, projectName, `${projectName}-Bridging-Header.h`);
      const line = '#import <Bugsnag/Bugsnag.h>';
      if (!(await readFile(header, 'utf8')).includes(line)) await appendFile(header, `\n${line}\n`);
      return mod;
    },
  ]);
};
