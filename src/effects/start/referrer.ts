import { call, put } from 'typed-redux-saga';
import { links } from '@/platform/links';
import { actions } from '@/state';
import { attempt } from '../attempt';

/** Nothing in the link is decoded: sign-up sends the id on as it came. */
const findReferrer = (link: string) =>
  link
    .split('?')[1]
    ?.split('&')
    .map(pair => pair.split('='))
    .find(([name]) => name === 'userReferrerId')?.[1];

/** Who recommended the app stands in the link that opened it. */
export function* rememberReferrer() {
  const link = yield* call(() => attempt(links.getLaunchLink));
  const userReferrerId = findReferrer(link ?? '');
  if (userReferrerId) yield* put(actions.setUserReferrerId({ userReferrerId }));
}
