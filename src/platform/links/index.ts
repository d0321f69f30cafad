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
  onLink: listener => void Linking.addEventListener('url', ({ url }) => listener(url)),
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
