import type { Links } from './links.types';

/** Some links come from outside: an address that holds a script must not run in this page. */
const forApps = /^(mailto|tel|sms):/i;
const forPages = /^https?:/i;

export const links: Links = {
  getLaunchLink: async () => location.href,
  onLink() {},
  async open(url) {
    if (forPages.test(url)) window.open(url, '_blank', 'noopener');
    else if (forApps.test(url)) location.href = url;
    else return false;
    return true;
  },
  /** The browser's settings are out of a page's reach. */
  async openAppSettings() {},
  async openMailApp() {
    location.href = 'mailto:';
  },
};
