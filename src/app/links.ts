import { config } from '@/platform/config';
import type { ScreenId } from '@/services/navigation/screenIds';

interface DeepLink {
  readonly screen: ScreenId;
  readonly props: Readonly<Record<string, unknown>>;
}

const prefixes = [
  'hoxly://',
  ...['app', 'staging-app', 'qa-app'].map(host => `https://${host}.${config.DOMAIN}/`),
];

const routes: readonly (readonly [path: RegExp, open: (...found: string[]) => DeepLink])[] = [
  [
    /^task\/group\/([^/]+)\/list\/([^/]+)\/([^/]+)$/,
    (bundle_id, id, alias) => ({ screen: 'TASK_DETAIL', props: { data: { bundle_id, id, alias } } }),
  ],
  [/^task\/group\/([^/]+)$/, id => ({ screen: 'TEAM_TASK_LIST', props: { bundle: { id } } })],
];

/**
 * The screen that a link opens, if there is one. The link is matched as text, because a URL parser takes the
 * first word of `hoxly://task/…` for a host.
 */
export function findLink(url: string): DeepLink | undefined {
  const prefix = prefixes.find(one => url.startsWith(one));
  if (!prefix) return undefined;
  const path = url.slice(prefix.length).replace(/^\/|[?#].*$|\/$/g, '');
  for (const [pattern, open] of routes) {
    const found = path.match(pattern);
    if (found) return open(...found.slice(1));
  }
  return undefined;
}
