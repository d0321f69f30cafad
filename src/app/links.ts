import { config } from '@/platform/config';
import { gotoRoute } from '@/services/navigation';

const prefixes = [
  'hoxly://',
  ...['app', 'staging-app', 'qa-app'].map(host => `https://${host}.${config.DOMAIN}/`),
];

const routes: readonly (readonly [path: RegExp, open: (...found: string[]) => void])[] = [
  [
    /^task\/group\/([^/]+)\/list\/([^/]+)\/[^/]+$/,
    (bundle_id = '', id = '') => gotoRoute('TASK_DETAIL', { data: { bundle_id, id } }),
  ],
  [/^task\/group\/([^/]+)$/, (id = '') => gotoRoute('TEAM_TASK_LIST', { bundle: { id } })],
];

/**
 * What opens the screen that a link leads to, if there is one. The link is matched as text, because a URL
 * parser takes the first word of `hoxly://task/…` for a host.
 */
export function findLink(url: string): (() => void) | undefined {
  const prefix = prefixes.find(one => url.startsWith(one));
  if (!prefix) return undefined;
  const path = url.slice(prefix.length).replace(/^\/|[?#].*$|\/$/g, '');
  for (const [pattern, open] of routes) {
    const found = path.match(pattern);
    if (found) return () => open(...found.slice(1));
  }
  return undefined;
}
