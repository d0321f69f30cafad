import { eventTrack } from '@/services/reporting/analytics';
import { getStore } from '@/services/store';
import { type PreLoginShop, selectors } from '@/state';

/** "switch" takes a signed-in user to another of their workplaces. */
export type Mode = 'signin' | 'signup' | 'switch';

/** What all sign-in methods on a screen share while it is open. */
export interface SignInFlow {
  readonly mode: Mode;
  /** The workplace to switch to. */
  readonly shop?: PreLoginShop;
  referralCode: string;
  /** The last token from a provider. */
  accessToken: string;
  /** What is known about a new user: from their own input, the service or a provider. */
  details: Readonly<Record<string, string | undefined>>;
}

export const createFlow = (mode: Mode, shop?: PreLoginShop): SignInFlow => ({
  mode,
  shop,
  referralCode: selectors.getUserReferrerId(getStore().getState()),
  accessToken: '',
  details: {},
});

/** Empty values don't replace known ones. */
export function addDetails(flow: SignInFlow, details: SignInFlow['details']) {
  const known = Object.entries(details).filter(([, value]) => value);
  flow.details = { ...flow.details, ...Object.fromEntries(known) };
}

export const track = ({ mode }: SignInFlow, event: string) => eventTrack(`${event} ${mode}`);

export const getDialCode = () => selectors.getDialCodeByLocation(getStore().getState());
