import { type ConfigPlugin, withAppDelegate } from 'expo/config-plugins';
import { insert } from './insert';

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

/** UIKit tells the scene, not the app, but Expo's scene passes both calls on. */
export const withSwitcherCover: ConfigPlugin = config =>
  withAppDelegate(config, mod => {
    const anchor = /var window: UIWindow\?/;
    mod.modResults.contents = insert(mod.modResults.contents, 'switcher-cover', anchor, COVER, 0);
    return mod;
  });
