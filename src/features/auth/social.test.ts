import { apple } from '@/platform/signIn/apple';
import { azure } from '@/platform/signIn/azure';
import { facebook } from '@/platform/signIn/facebook';
import { google } from '@/platform/signIn/google';
import type { Consent } from '@/platform/signIn/types';
import { useSignInSteps } from '../../../tests/signInSteps';
import { openedScreen } from '../../../tests/startApp';
import { getMethods } from './methods';
import type { InputInfoProps } from './screens/useInputInfo';
import { addDetails, createFlow, type Mode, type SignInFlow } from './signInFlow';
import { enterBySocial, type SocialKey } from './social';

const { start, settle, next, sent, choose } = useSignInSteps();
const providers = { apple, azure, facebook, gmail: google };
const IDP = 'POST /v1/accounts:signInWithIdp';
afterEach(() => jest.restoreAllMocks());

/** The stand-in service accepts an e-mail address as the provider's token. */
async function enter(
  key: SocialKey,
  consent: Consent | Error | undefined,
  mode: Mode = 'signin',
  typed: SignInFlow['details'] = {},
) {
  const answer = async () => {
    if (consent instanceof Error) throw consent;
    return consent;
  };
  jest.spyOn(providers[key], 'signIn').mockImplementation(answer);
  const flow = createFlow(mode, mode === 'switch' ? { id: 2, shop_username: 'hatde' } : undefined);
  addDetails(flow, typed);
  void enterBySocial(flow, key);
}

test('a sign-in method is only offered where it works', () => {
  const offered = () => getMethods().map(({ key }) => key);
  expect(offered()).toEqual(['phone', 'email']);
  for (const provider of [google, azure]) jest.spyOn(provider, 'isAvailable').mockReturnValue(true);
  expect(offered()).toEqual(['phone', 'email', 'gmail', 'azure']);
});

test.each<[SocialKey, Consent, string]>([
  ['gmail', { idToken: 'user2@example.com' }, 'social'],
  ['facebook', { accessToken: 'user2@example.com' }, 'social'],
  ['apple', { idToken: 'user2@example.com', nonce: 'once' }, 'social'],
  ['azure', { idToken: 'user2@example.com' }, 'azure'],
])('the proof of %s opens the home tabs', async (key, consent, path) => {
  await start();
  await enter(key, consent);
  await settle('TAB_INOUT_SHIFT');
  expect(await sent(`POST auth/signin/${path}`)).toMatchObject([
    { access_token: 'user2@example.com', stage: 'validate' },
    { access_token: 'user2@example.com', stage: 'signin', shop_username: 'maytrang' },
  ]);
});

test('several workplaces are to be chosen from, unless it is a switch to one', async () => {
  await start();
  await enter('azure', { idToken: 'user3@example.com' });
  await settle('SELECT_SHOP_PRE_LOGIN');
  choose(0);
  await settle('TAB_INOUT_SHIFT');
  await start();
  await enter('azure', { idToken: 'user3@example.com' }, 'switch');
  await settle('TAB_INOUT_SHIFT');
});

test('a new person completes what the provider told, and is asked about the company', async () => {
  await start();
  await enter('gmail', { idToken: 'new@example.org' }, 'signup');
  await settle('MODAL_INPUT_INFO');
  const { inputArray, onFinish } = openedScreen().props as InputInfoProps;
  expect(inputArray).toMatchObject([
    { key: 'email', disabled: true, defaultValue: 'new@example.org' },
    { key: 'fullname', defaultValue: 'Nguyễn Minh An' },
    { key: 'phone' },
  ]);
  onFinish({ email: 'new@example.org', fullname: 'An', phone_code: '84' });
  await settle('UPDATE_COMPANY_INFO');
  expect((await sent('POST auth/signup/social'))[1]).toMatchObject({
    access_token: 'new@example.org',
    stage: 'signup',
  });
});

test('an address that was typed before can be corrected if the provider tells none', async () => {
  await start();
  await next('POST auth/signup/social', { body: { error_code: 0, data: { fullname: 'An' } } });
  await enter('facebook', { accessToken: 'new@example.org' }, 'signup', { email: 'wrong@example.org' });
  await settle('MODAL_INPUT_INFO');
  const { inputArray } = openedScreen().props as InputInfoProps;
  expect(inputArray[0]).toMatchObject({ defaultValue: 'wrong@example.org', disabled: false });
});

test('a sign-up of somebody with one workplace is a sign-in', async () => {
  await start();
  await enter('gmail', { idToken: 'user2@example.com' }, 'signup');
  await settle('TAB_INOUT_SHIFT');
});

describe('a provider', () => {
  const agreed = { accessToken: 'user2@example.com' };
  const exists = { body: { needConfirmation: true, email: 'user2@example.com' } };

  test.each<{ what: string; consent?: Consent | Error; reply?: object; words: readonly unknown[] }>([
    { what: 'whose page is closed changes nothing', words: [] },
    { what: 'that fails explains itself', consent: new Error('No window'), words: ['No window'] },
    {
      what: 'whose proof is refused is told in our words',
      consent: agreed,
      reply: { status: 400, body: { error: { message: 'USER_DISABLED' } } },
      words: ['This account has been disabled.'],
    },
    {
      what: 'of an address that is known otherwise leads to the other one',
      consent: agreed,
      reply: exists,
      words: [expect.stringContaining('try again with Google (Gmail)')],
    },
    {
      what: 'that can not be reached says so',
      consent: agreed,
      reply: { lose: 'request' },
      words: [expect.stringContaining('internet connection')],
    },
  ])('$what', async ({ consent, reply, words }) => {
    await start();
    if (reply) await next(IDP, reply);
    await enter('facebook', consent);
    await settle('INTRO', ...words);
  });
});
