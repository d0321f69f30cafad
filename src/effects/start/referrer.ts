import { call, put } from 'typed-redux-saga';
import { links } from '@/platform/links';
import { actions } from '@/state';
import { attempt } from '../attempt';

/** The id is not decoded, because sign-up has to send it exactly as it was in the link. */
const findReferrer = (link: string) =>
  link
    .split('?')[1]
    ?.split('&')
    .map(pair => pair.split('='))
    .find(([name]) => name === 'userReferrerId')?.[1];

/** The link that opened the app may say who recommended it. */
export function* rememberReferrer() {
  const link = yield* call(() => attempt(links.getLaunchLink));
  const userReferrerId = findReferrer(link ?? '');
  if (userReferrerId) yield* put(actions.setUserReferrerId({ userReferrerId }));
}
