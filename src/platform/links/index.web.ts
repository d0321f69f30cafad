import type { Links } from './types';

/** Only these are opened: a link from outside could contain a script, which must not run in this page. */
const forApps = /^(mailto|tel|sms):/i;
const forPages = /^https?:/i;

/** Each entry of the history has an address of its own. */
const clearAddress = () => {
  if (location.pathname !== '/') history.replaceState(history.state, '', '/');
};

let isOpening = false;

/** While another app opens, browsers ask whether this page may be left, although it stays. */
export const isOpeningApp = () => isOpening;

function openApp(url: string) {
  isOpening = true;
  location.href = url;
  isOpening = false;
}

export const links: Links = {
  // The page's path means the same at whatever address this app is served.
  getLaunchLink: async () => `hoxly:/${location.pathname}${location.search}`,
  getInstallReferrer: async () => '',
  forgetLaunchLink() {
    clearAddress();
    window.addEventListener('popstate', clearAddress);
  },
  onLink() {},
  async open(url) {
    if (forPages.test(url)) window.open(url, '_blank', 'noopener');
    else if (forApps.test(url)) openApp(url);
    else return false;
    return true;
  },
  async openPage(url) {
    await links.open(url);
  },
  /** Web pages can't open the browser's settings. */
  async openAppSettings() {},
  async openMailApp() {
    openApp('mailto:');
  },
};
