/*
 * Tests the booking of a consultation from the open screen to the call that the service receives.
 * The tests cover which contact details are sent, that the list of first steps gives way to the
 * form, and how a step started in the guide goes along with the booking. Each test starts the app,
 * opens a screen by its route and then reads the recorded calls.
 */
import { act, screen, userEvent, waitFor } from '@testing-library/react-native';
import { storage } from '@/platform/storage';
import { startStep } from '@/services/getStarted';
import { gotoRoute } from '@/services/navigation';
import { actions } from '@/state';
import { prepareApp } from '../../../tests/prepareApp';
import { press } from '../../../tests/press';
import { openedScreen, shownScreens } from '../../../tests/startApp';

const { service, start } = prepareApp('BOOK_A_CONSULTATION', 'MODAL_ONBOARDING_STEP');
const user = userEvent.setup();
/**
 * Turns the form entries of each recorded call into an object, so that a test can compare whole
 * bodies.
 */
const sent = async () =>
  (await service.calls('POST shop/register-demo')).map(({ fields }) => Object.fromEntries(fields));

test('a made-up number and address are not sent, as nobody could answer', async () => {
  const store = await start();
  const phone = '+84110000000001';
  const lan = { organization_id: 1, user_id: 1, shop_id: 1, name: 'Lan', phone, email: '' };
  act(() => void store.dispatch(actions.setUserOrganization(lan)));
  act(() => gotoRoute('BOOK_A_CONSULTATION'));
  // With the made-up number and no email, this press may bring up nothing but the message. The
  // single call expected at the end proves that it sent nothing.
  await press('Submit');
  await screen.findByText('Please fill in your phone number or email.');
  await user.type(screen.getByLabelText('Email'), 'lan@example.com');
  await press('Submit');
  await press('Close');
  expect(await sent()).toEqual([
    { name: 'Lan', phone: '', phone_code: '84', email: 'lan@example.com', contact_time: '' },
  ]);
});

test('the first steps make way for the screen on which one is taken', async () => {
  await start();
  act(() => gotoRoute('MODAL_ONBOARDING_STEP'));
  await press('Đặt lịch tư vấn');
  await screen.findByRole('button', { name: 'Submit' });
  expect(shownScreens()).not.toContain('MODAL_ONBOARDING_STEP');
});

test('a booking from the guide completes its step, but not for whoever signs in next', async () => {
  const store = await start();
  // The started step is what makes the booking below carry an `onboarding_code`.
  await startStep('SCHEDULE_DEMO');
  act(() => gotoRoute('BOOK_A_CONSULTATION'));
  await press('Submit');
  await press('Close');
  expect(await sent()).toMatchObject([{ onboarding_code: 'SCHEDULE_DEMO' }]);
  expect(openedScreen().name).toBe('TAB_INOUT_SHIFT');

  // Started again and left open this time, so that signing out has something to clear.
  await startStep('SCHEDULE_DEMO');
  act(() => void store.dispatch(actions.logout()));
  // The dispatch doesn't wait for the storage to be cleared, hence the repeated look.
  await waitFor(async () => expect(await storage.getItem('SCHEDULE_DEMO')).toBeNull());
});

test('a foreign number is sent with its own dial code', async () => {
  // The account holds the number with its dial code in front. '+15551234567' with the code '1' has
  // to go out as '5551234567', with the code in a field of its own.
  await start({ phone: '+15551234567', phone_code: '1' });
  act(() => gotoRoute('BOOK_A_CONSULTATION'));
  await screen.findByText('+1');
  await press('Submit');
  await press('Close');
  expect(await sent()).toMatchObject([{ phone: '5551234567', phone_code: '1' }]);
});
