import { links } from '@/platform/links';
import { notify } from '../reporting/crashReporter';
import { openLink } from './openLink';

/**
 * Shows a page of another site above the app, with the browser's own menu to copy its address or to open it there.
 * In browsers it gets a tab.
 */
export async function openSite(url: string) {
  if (!/^https?:/i.test(url)) return;
  try {
    await links.openPage(url);
  } catch (error) {
    // Some phones have no browser that can lie above an app.
    notify(error);
    await openLink(url);
  }
}
