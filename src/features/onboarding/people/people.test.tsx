/*
 * Runs the screens for inviting people in a started app against a simulated service, which can be
 * told to fail, delay or lose its next answers. The tests press their way through the screens,
 * then look at what is shown and which requests the service has received. Much of it concerns two
 * hazards: an answer that gets lost after the service has acted, and a colleague who acts at the
 * same time.
 */
import { act, screen, userEvent, waitFor } from '@testing-library/react-native';
import { enterNew } from '@/effects/session/enterSession';
import type { ContactEntry } from '@/services/device/contacts';
import { gotoRoute } from '@/services/navigation';
import { getRequest, postRequest } from '@/services/rest/restClient';
import { prepareApp } from '../../../../tests/prepareApp';
import { press } from '../../../../tests/press';
import { openedScreen } from '../../../../tests/startApp';

const { service, start } = prepareApp(
  'SHARE_LINK_SCREEN',
  'APPROVAL_SHARE_LINK_REQUEST',
  'SELECT_CONTACT_SCREEN',
  'ADD_FROM_CONTACT_SCREEN',
  'SELECT_CONTACT_PHONE_EMAIL_MODAL',
);
const user = userEvent.setup();
const CREATE = 'POST employee/create-employee';
/**
 * Turns the fields of each recorded call into a plain object, so that the number, order and
 * content of requests can be compared at once.
 */
const fieldsOf = async (name: string) =>
  (await service.calls(name)).map(({ fields }) => Object.fromEntries(fields));

test('a link is not replaced if it could not be loaded, or if the answer got lost', async () => {
  await start();
  // The failed read must lead to a retry button, not to "Generate link", which would suggest that
  // there is no link.
  await service.next('GET auth/shared-link/get', { status: 500 });
  act(() => gotoRoute('SHARE_LINK_SCREEN'));
  await screen.findByRole('button', { name: /again|Retry/i });
  expect(screen.queryByRole('button', { name: 'Generate link' })).toBeNull();
  await press(/again|Retry/i);
  // The service makes the link, but its reply doesn't arrive. "Close link" can appear afterwards
  // because the link is found by reading.
  await service.next('GET auth/shared-link/generate', { lose: 'reply' });
  await press('Generate link');
  await press('Close link');
  await press('Yes');
  expect(await screen.findByRole('button', { name: 'Generate link' })).toBeTruthy();
});

test('nobody replaces the link that a colleague has made and shared meanwhile', async () => {
  await start();
  act(() => gotoRoute('SHARE_LINK_SCREEN'));
  await screen.findByRole('button', { name: 'Generate link' });
  // Plays the colleague: the link is made directly at the service while the page still offers to
  // generate one. The press that follows has to show this same url.
  const { data } = await getRequest('auth/shared-link/generate');
  await press('Generate link');
  await screen.findByText(String(data?.url));
});

test('of two who wait, one is let in, also if the answer is lost, and the other refused', async () => {
  await start();
  act(() => gotoRoute('APPROVAL_SHARE_LINK_REQUEST'));
  await press(/^Đinh Hải Yến/, 'checkbox');
  // The approval takes effect although its reply is lost. The screen has to find that out by
  // asking who is still waiting.
  await service.next('POST auth/shared-link/approve-join-request', { lose: 'reply' });
  // The first press opens the question, the second answers it. "Deny" below works the same way.
  await press('Approve');
  await press('Approve');
  await waitFor(() => expect(screen.queryByText('Đinh Hải Yến')).not.toBeOnTheScreen());
  expect(screen.queryByText(/not known whether/)).toBeNull();
  await press('Select All', 'checkbox');
  await press('Deny');
  await press('Deny');
  await screen.findByText('Nobody is waiting');
  // Two calls in all: the approval whose reply was lost wasn't sent a second time.
  expect(await fieldsOf('POST auth/shared-link/approve-join-request')).toEqual([
    { user_ids: [7001], is_confirm: 1 },
    { user_ids: [7002], is_confirm: 0 },
  ]);
});

test('whoever approves somebody whom a colleague has refused is told', async () => {
  await start();
  act(() => gotoRoute('APPROVAL_SHARE_LINK_REQUEST'));
  await press(/^Đinh Hải Yến/, 'checkbox');
  // The colleague's refusal reaches the service after the person has been ticked, so the list on
  // screen is out of date when "Approve" is pressed.
  await postRequest('auth/shared-link/approve-join-request', { user_ids: [7001], is_confirm: 0 });
  await press('Approve');
  await press('Approve');
  await screen.findByText('This had already been decided for Đinh Hải Yến.');
  // The one call is the colleague's own; the screen posts nothing for somebody who is no longer
  // waiting.
  expect(await fieldsOf('POST auth/shared-link/approve-join-request')).toHaveLength(1);
});

/**
 * The number is written with signs and spaces on purpose, as the request is expected to carry
 * digits alone.
 */
const contact = (at: number): ContactEntry => ({
  id: `c${at}`,
  name: `Bạn ${at}`,
  infos: [{ key: 'phone', value: `+84 (908) 000-00${at}` }],
  need_select: false,
});

test('ten contacts become employees; who was refused says why, and only they are sent again', async () => {
  await start();
  const data = Array.from({ length: 10 }, (_, at) => contact(at));
  // These answers are used up in order: contact 0 is refused, and contacts 1 and 2 are created but
  // their replies get lost.
  await service.next(CREATE, { body: { error_code: 1, message: 'Number in use' } });
  await service.next(CREATE, { lose: 'reply', times: 2 });
  // Only what has become of the first of these two isn't known at once.
  await service.next('GET employee/list', { status: 500 });
  act(() => gotoRoute('ADD_FROM_CONTACT_SCREEN', { data, tabEmployeeId: 'TAB_EMPLOYEES' }));
  await press('Send');
  await screen.findByRole('button', { name: 'Done' });
  // Contact 0 was refused, and for contact 1 the look into the employee list failed too. Contact 2
  // was found there and counts as added.
  expect(screen.getAllByText('Not added')).toHaveLength(2);
  await press(/^Bạn 0/);
  await screen.findByText('Number in use');
  // One call for each contact, so the lost replies didn't lead to a blind repeat.
  expect(await fieldsOf(CREATE)).toHaveLength(10);

  // Going back with contacts still open raises the warning, and "Keep editing" stays on the
  // screen.
  await press('Back');
  await press('Keep editing');
  await press('Retry');
  await waitFor(() => expect(screen.queryByText('Not added')).not.toBeOnTheScreen());
  const sent = await fieldsOf(CREATE);
  // Ten calls before and one more now: contact 1 turns out to exist already, so contact 0 alone is
  // sent again.
  expect(sent).toHaveLength(11);
  expect(sent.at(-1)).toEqual({ name: 'Bạn 0', phone: '84908000000' });
  await press('Done');
  expect(openedScreen().name).not.toBe('ADD_FROM_CONTACT_SCREEN');
});

// Two ways to leave during a run: entering another workplace, and going back while discarding the
// rest.
test.each([
  ['another workplace', async () => act(() => enterNew(service.tokens('twoWorkplaces').api_token))],
  [
    'another page',
    async () => {
      await press('Back');
      await press('Discard');
    },
  ],
])('contacts that are still to be added do not follow to %s', async (_, leave) => {
  await start();
  const data = [contact(1), contact(2), contact(3)];
  act(() => gotoRoute('ADD_FROM_CONTACT_SCREEN', { data, tabEmployeeId: 'TAB_EMPLOYEES' }));
  // Holds the first creation for 600 ms, so that leaving happens while it is still under way.
  await service.next(CREATE, { delay: 600 });
  await press('Send');
  await waitFor(async () => expect(await fieldsOf(CREATE)).toHaveLength(1));
  await leave();
  // Waits longer than the delay, which gives a run that hadn't stopped the time to send the second
  // contact.
  await new Promise(resolve => setTimeout(resolve, 1000));
  expect(await fieldsOf(CREATE)).toHaveLength(1);
});

test('a contact is found without accents, and picked with its number', async () => {
  await start();
  const data = [contact(1), { ...contact(2), name: 'Đặng Linh' }];
  act(() => gotoRoute('SELECT_CONTACT_SCREEN', { data, tabEmployeeId: 'TAB_EMPLOYEES' }));
  // Typed without accents, this must leave one of the two contacts: 0/1 means none picked and one
  // shown.
  await user.type(await screen.findByPlaceholderText('Search'), 'dang');
  await screen.findByText('0/1');
  await press(/^Đặng Linh/, 'checkbox');
  // OK can be pressed at once, since a contact without need_select opens with its number chosen.
  await press('OK');
  await press('Next');
  expect(openedScreen()).toMatchObject({ name: 'ADD_FROM_CONTACT_SCREEN', props: { data: [{ id: 'c2' }] } });

  // Somebody was forgotten.
  await press('Back');
  // The pick is still there after coming back from the next screen.
  await screen.findByText('1/1');
  await press('Next');
  await press('Send');
  await screen.findByRole('button', { name: 'Done' });
  // This time the contact has been created, so the same way back shows that the picks are cleared.
  await press('Back');
  await screen.findByText('0/1');
});
