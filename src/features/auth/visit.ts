import { eventTrack } from '@/services/analytics';
import { getStore } from '@/services/store';
import { type PreLoginShop, selectors } from '@/state';

/** "switch" leads somebody who is signed in to another of their workplaces. */
export type Mode = 'signin' | 'signup' | 'switch';

/** What the roads of one sign-in screen share while it is open. */
export interface Visit {
  readonly mode: Mode;
  /** The workplace to switch to. */
  readonly shop?: PreLoginShop;
  referralCode: string;
  /** The last proof that a provider gave. */
  accessToken: string;
  /** What is known about a new person: what they typed, and what the service or a provider told. */
  details: Readonly<Record<string, string | undefined>>;
}

export const createVisit = (mode: Mode, shop?: PreLoginShop): Visit => ({
  mode,
  shop,
  referralCode: selectors.getUserReferrerId(getStore().getState()),
  accessToken: '',
  details: {},
});

/** What is not told changes nothing. */
export function learn(visit: Visit, details: Visit['details']) {
  const told = Object.entries(details).filter(([, value]) => value);
  visit.details = { ...visit.details, ...Object.fromEntries(told) };
}

export const track = ({ mode }: Visit, event: string) => eventTrack(`${event} ${mode}`);

export const getDialCode = () => selectors.getDialCodeByLocation(getStore().getState());
