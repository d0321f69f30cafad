import { apple } from '@/platform/signIn/apple';
import { azure } from '@/platform/signIn/azure';
import { facebook } from '@/platform/signIn/facebook';
import { google } from '@/platform/signIn/google';
import type { Provider } from '@/platform/signIn/types';
import { notify } from '@/services/crashReporter';
import { AccountRefusal, hasAccounts } from '@/services/identityToolkit';
import { enterAccount } from '@/services/providerAccounts';
import { enterByProvider } from './provider';
import { isKnownOtherwise, tellOtherWay, tellSocialError } from './socialErrors';
import { type Next, travel } from './travel';
import { track, type Visit } from './visit';

interface Road {
  readonly provider: Provider;
  /** Under which Google keeps the account. Our service reads Microsoft's own proof. */
  readonly providerId?: string;
  /** In the statistics: of the button, and of what comes after it. */
  readonly button: string;
  readonly name: string;
}

export type SocialKey = 'facebook' | 'gmail' | 'apple' | 'azure';

const roads: Readonly<Record<SocialKey, Road>> = {
  facebook: { provider: facebook, providerId: 'facebook.com', button: 'Facebook', name: 'Facebook' },
  gmail: { provider: google, providerId: 'google.com', button: 'Gmail', name: 'Google' },
  apple: { provider: apple, providerId: 'apple.com', button: 'Apple', name: 'Apple' },
  azure: { provider: azure, button: 'Azure', name: 'Azure' },
};

export function isOffered(key: SocialKey) {
  const { provider, providerId } = roads[key];
  return provider.isAvailable() && (!providerId || hasAccounts());
}

/** Gives the proof that our service takes, or nothing when the person changed their mind. */
async function prove(visit: Visit, { provider, providerId, name }: Road) {
  const consent = await provider.signIn();
  if (!consent) return;
  const token = providerId ? await enterAccount(providerId, consent) : consent.idToken;
  if (!token) throw new AccountRefusal('auth/invalid-credential', '');
  if (providerId) {
    track(visit, `Event Social ${name} Success`);
    track(visit, 'Event Social Success');
  }
  return token;
}

async function tellFailure(visit: Visit, { name }: Road, error: unknown): Promise<Next> {
  notify(error);
  if (isKnownOtherwise(error)) return tellOtherWay(error);
  track(visit, `Event Social ${name} Error`);
  track(visit, 'Event Social Error');
  return () => tellSocialError(error);
}

export function enterBySocial(visit: Visit, key: SocialKey) {
  const road = roads[key];
  track(visit, `Press Social ${road.button}`);
  return travel(async () => {
    try {
      const token = await prove(visit, road);
      if (!token) return;
      visit.accessToken = token;
      return () => enterByProvider(visit, road.providerId ? 'social' : 'azure');
    } catch (error) {
      return tellFailure(visit, road, error);
    }
  });
}
