import { Linking } from 'react-native';
import { openMailApp } from './mailApp';
import type { Links } from './types';

export const links: Links = {
  getLaunchLink: async () => (await Linking.getInitialURL()) ?? null,
  onLink: listener => void Linking.addEventListener('url', ({ url }) => listener(url)),
  open: url =>
    Linking.openURL(url).then(
      () => true,
      () => false,
    ),
  openAppSettings: () => Linking.openSettings(),
  openMailApp,
};
