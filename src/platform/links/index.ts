import { requireNativeModule } from 'expo';
import { getInstallReferrerAsync } from 'expo-application';
import { openBrowserAsync } from 'expo-web-browser';
import { Linking, Platform } from 'react-native';
import { openMailApp } from './mailApp';
import { mayOpen } from './mayOpen';
import type { Links } from './types';

export const links: Links = {
  getLaunchLink: async () => (await Linking.getInitialURL()) ?? null,
  // Phones without that store reject it.
  getInstallReferrer: async () =>
    Platform.OS === 'android' ? getInstallReferrerAsync().catch(() => '') : '',
  forgetLaunchLink() {},
  onLink(listener) {
    const tell = ({ url }: { readonly url: string }) => listener(url);
    // React Native isn't told of the link that opens an iPhone's window if the script runs already.
    if (Platform.OS === 'ios') requireNativeModule('ExpoLinking').addListener('onURLReceived', tell);
    else Linking.addEventListener('url', tell);
  },
  open: async url =>
    mayOpen(url) &&
    Linking.openURL(url).then(
      () => true,
      () => false,
    ),
  async openPage(url) {
    await openBrowserAsync(url);
  },
  openAppSettings: () => Linking.openSettings(),
  openMailApp,
};
