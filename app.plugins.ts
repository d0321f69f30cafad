import { appendFile, copyFile, mkdir, readFile } from 'node:fs/promises';
import path from 'node:path';
import {
  AndroidConfig,
  CodeGenerator,
  type ConfigPlugin,
  withAndroidManifest,
  withAppDelegate,
  withDangerousMod,
  withEntitlementsPlist,
  withInfoPlist,
  withMainApplication,
} from 'expo/config-plugins';

const { addMetaDataItemToMainApplication, getMainApplicationOrThrow } = AndroidConfig.Manifest;

/** Puts lines below (or with 0 above) the one that the anchor finds; fails when the template has it no more. */
const insert = (src: string, tag: string, anchor: RegExp, newSrc: string, offset = 1) =>
  CodeGenerator.mergeContents({ src, tag, anchor, newSrc, offset, comment: '//' }).contents;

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
    mod.modResults.contents = insert(
      mod.modResults.contents,
      'crash-reporter',
      anchor,
      '    Bugsnag.start()',
      0,
    );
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

/** Before 27.1, Firebase's own plugin doesn't find its place in this SDK's template, and only warns. */
export const withFirebaseStart: ConfigPlugin = config =>
  withAppDelegate(config, mod => {
    const anchor = /return super\.application\(application, didFinishLaunchingWithOptions/;
    const start = '    FirebaseApp.configure()';
    mod.modResults.contents = insert(mod.modResults.contents, 'firebase-start', anchor, start, 0);
    return mod;
  });

const COVER = `
  // Now iOS takes its picture for the app switcher: nobody's pay belongs into it.
  public override func applicationDidEnterBackground(_ application: UIApplication) {
    window?.alpha = 0
    super.applicationDidEnterBackground(application)
  }

  public override func applicationWillEnterForeground(_ application: UIApplication) {
    window?.alpha = 1
    super.applicationWillEnterForeground(application)
  }
`;

export const withSwitcherCover: ConfigPlugin = config =>
  withAppDelegate(config, mod => {
    mod.modResults.contents = insert(
      mod.modResults.contents,
      'switcher-cover',
      /var window: UIWindow\?/,
      COVER,
      0,
    );
    return mod;
  });

/** OneSignal alone receives push messages; expo-notifications, here for reminders, would show them again. */
export const withPushMessages: ConfigPlugin<string> = (given, icon) => {
  const config = withAndroidManifest(given, mod => {
    const application = getMainApplicationOrThrow(mod.modResults);
    const service = {
      'android:name': 'expo.modules.notifications.service.ExpoFirebaseMessagingService',
      'tools:node': 'remove',
    };
    application.service = [...(application.service ?? []), { $: service }];
    return mod;
  });
  return withDangerousMod(config, [
    'android',
    async mod => {
      const { projectRoot, platformProjectRoot } = mod.modRequest;
      const folder = path.join(platformProjectRoot, 'app/src/main/res/drawable-xxxhdpi');
      await mkdir(folder, { recursive: true });
      await copyFile(path.join(projectRoot, icon), path.join(folder, 'ic_stat_onesignal_default.png'));
      return mod;
    },
  ]);
};

/** Expo claims this right for every app that holds the library; Apple refuses an app that may not have it. */
export const withoutAppleSignIn: ConfigPlugin = config =>
  withEntitlementsPlist(config, mod => {
    delete mod.modResults['com.apple.developer.applesignin'];
    return mod;
  });
