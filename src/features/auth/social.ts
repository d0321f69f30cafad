import { apple } from '@/platform/signIn/apple';
import { azure } from '@/platform/signIn/azure';
import { facebook } from '@/platform/signIn/facebook';
import { google } from '@/platform/signIn/google';
import type { Provider } from '@/platform/signIn/types';
import { notify } from '@/services/reporting/crashReporter';
import { AccountRefusal, hasAccounts } from '@/services/session/identityToolkit';
import { enterByProvider } from './enterByProvider';
import { enterAccount } from './providerAccounts';
import { type SignInFlow, track } from './signInFlow';
import { isKnownOtherwise, tellOtherMethod, tellSocialError } from './socialErrors';
import { type Next, withSpinner } from './withSpinner';

interface SocialMethod {
  readonly provider: Provider;
  /** The provider's id at Firebase. There is none for Microsoft, whose own token our service accepts. */
  readonly providerId?: string;
  /** In analytics events: the name of the button, and that for everything after it. */
  readonly button: string;
  readonly name: string;
}

export type SocialKey = 'facebook' | 'gmail' | 'apple' | 'azure';

const socialMethods: Readonly<Record<SocialKey, SocialMethod>> = {
  facebook: { provider: facebook, providerId: 'facebook.com', button: 'Facebook', name: 'Facebook' },
  gmail: { provider: google, providerId: 'google.com', button: 'Gmail', name: 'Google' },
  apple: { provider: apple, providerId: 'apple.com', button: 'Apple', name: 'Apple' },
  azure: { provider: azure, button: 'Azure', name: 'Azure' },
};

export function isOffered(key: SocialKey) {
  const { provider, providerId } = socialMethods[key];
  return provider.isAvailable() && (!providerId || hasAccounts());
}

/** Counts what became of a sign-in to Firebase. */
function trackResult(flow: SignInFlow, { providerId, name }: SocialMethod, result: 'Success' | 'Error') {
  if (!providerId) return;
  track(flow, `Event Social ${name} ${result}`);
  track(flow, `Event Social ${result}`);
}

/** Returns a token that our service accepts; undefined if the user cancelled. */
async function prove(flow: SignInFlow, method: SocialMethod) {
  const { provider, providerId } = method;
  const consent = await provider.signIn();
  if (!consent) return;
  const token = providerId ? await enterAccount(providerId, consent) : consent.idToken;
  if (!token) throw new AccountRefusal('auth/invalid-credential', '');
  trackResult(flow, method, 'Success');
  return token;
}

async function tellFailure(flow: SignInFlow, method: SocialMethod, error: unknown): Promise<Next> {
  notify(error);
  if (isKnownOtherwise(error)) return tellOtherMethod(error);
  trackResult(flow, method, 'Error');
  return () => tellSocialError(error);
}

export function enterBySocial(flow: SignInFlow, key: SocialKey) {
  const method = socialMethods[key];
  track(flow, `Press Social ${method.button}`);
  return withSpinner(async () => {
    try {
      const token = await prove(flow, method);
      if (!token) return;
      flow.accessToken = token;
      return () => enterByProvider(flow, method.providerId ? 'social' : 'azure');
    } catch (error) {
      return tellFailure(flow, method, error);
    }
  });
}
