import { Linking, Platform } from 'react-native';
import { systemActionSheet } from './actionSheet';

/** iOS tells of an app only when its scheme is also listed in `app.config.ts`. */
const apps = [
  ['Mail', 'message://'],
  ['Gmail', 'googlegmail://'],
  ['Outlook', 'ms-outlook://'],
  ['Yahoo Mail', 'ymail://'],
  ['Spark', 'readdle-spark://'],
] as const;

export async function openMailApp(cancelLabel: string) {
  // Android's own chooser comes up for this; it lists what is installed.
  if (Platform.OS === 'android') return Linking.openURL('mailto:');
  const known = await Promise.all(apps.map(([, address]) => Linking.canOpenURL(address)));
  const installed = apps.filter((_, index) => known[index]);
  if (installed.length === 0) throw new Error('No mail app is installed');
  const options = installed.map(([name]) => name);
  const chosen = options.length === 1 ? 0 : await systemActionSheet?.({ options }, cancelLabel);
  const app = installed[chosen ?? -1];
  if (app) await Linking.openURL(app[1]);
}
