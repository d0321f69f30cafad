/*
 * Saves a profile from a signed-in start and checks what the user sees and what the store holds
 * afterwards. A success must change the name and call back once; a failure must do neither and
 * show its own words.
 */
import { waitFor } from '@testing-library/react-native';
import { actions, selectors } from '@/state';
import { useSignInSteps } from '../../../tests/signInSteps';
import { startSignedIn } from '../../../tests/startSignedIn';

const { settle, next } = useSignInSteps();
const SAVE = 'POST /api/user/update';

async function save() {
  const store = await startSignedIn('employee');
  const callback = jest.fn();
  const send = () =>
    store.dispatch(
      actions.saveUserProfileResquest({
        params: { name: 'An Nhiên' },
        callback,
        alertSuccess: { content: 'Saved' },
        alertConfig: { content: 'Wait [number] seconds' },
      }),
    );
  const getName = () => selectors.getUser(store.getState())?.name;
  return { send, callback, getName };
}

test('a saved profile shows the new name at once', async () => {
  const { send, callback, getName } = await save();
  send();
  await settle('INTRO', 'Saved');
  await waitFor(() => expect(callback).toHaveBeenCalledTimes(1));
  expect(getName()).toBe('An Nhiên');
});

// All rows send the same alertConfig, but just the first reply names a wait, so 30 replaces
// [number] there. The HTML body can't be parsed as JSON and ends in the general message.
test.each([
  [
    'too many saves',
    { status: 429, body: { error: 'error-too-many-requests', details: { seconds: 30 } } },
    'Wait 30 seconds',
  ],
  ['a refusal', { body: { error_code: 5, message: 'Too long' } }, 'Too long'],
  ['a broken service', { status: 500, body: '<html>' }, 'Please try again.'],
  ['a lost network', { lose: 'reply' }, expect.stringContaining('internet connection')],
] as const)('%s leaves the profile as it was, and says why', async (_, reply, words) => {
  const { send, callback, getName } = await save();
  const before = getName();
  await next(SAVE, reply);
  send();
  await settle('INTRO', words);
  // The callback is the last step of a successful save, so a call here would mean that a failure
  // went on as a success.
  expect(callback).not.toHaveBeenCalled();
  expect(getName()).toBe(before);
});
