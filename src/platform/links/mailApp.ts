import { startActivityAsync } from 'expo-intent-launcher';
import { Linking, Platform } from 'react-native';
import { systemActionSheet } from '../dialogs/actionSheet';

/** iOS only finds an app if its scheme is also listed in `app.config.ts`. */
const apps = [
  ['Mail', 'message://'],
  ['Gmail', 'googlegmail://'],
  ['Outlook', 'ms-outlook://'],
  ['Yahoo Mail', 'ymail://'],
  ['Spark', 'readdle-spark://'],
] as const;

/** Opens the mail app on its own. Otherwise it would cover this app whenever the user comes back. */
const NEW_TASK = 0x1000_0000;

/** If there are several mail apps, Android itself asks which one to open. */
const openInbox = async () => {
  await startActivityAsync('android.intent.action.MAIN', {
    category: 'android.intent.category.APP_EMAIL',
    flags: NEW_TASK,
  });
};

export async function openMailApp(cancelLabel: string) {
  if (Platform.OS === 'android') return openInbox();
  const known = await Promise.all(apps.map(([, address]) => Linking.canOpenURL(address)));
  const installed = apps.filter((_, index) => known[index]);
  if (installed.length === 0) throw new Error('No mail app is installed');
  const options = installed.map(([name]) => name);
  const chosen = options.length === 1 ? 0 : await systemActionSheet?.({ options }, cancelLabel);
  const app = installed[chosen ?? -1];
  if (app) await Linking.openURL(app[1]);
}
