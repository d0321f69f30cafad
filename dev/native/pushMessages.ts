import { copyFile, mkdir } from 'node:fs/promises';
import path from 'node:path';
import { AndroidConfig, type ConfigPlugin, withAndroidManifest, withDangerousMod } from 'expo/config-plugins';

/** OneSignal alone receives push messages; expo-notifications, here for reminders, would show them again. */
export const withPushMessages: ConfigPlugin<string> = (given, icon) => {
  const config = withAndroidManifest(given, mod => {
    const application = AndroidConfig.Manifest.getMainApplicationOrThrow(mod.modResults);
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
