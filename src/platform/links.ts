import { Linking } from 'react-native';
import type { Links } from './links.types';
import { openMailApp } from './mailApp';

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
