/*
 * Opens the reminder settings with replies queued on `service`, then checks both the requests sent
 * and what the screen shows. Each test calls `open` first, as it queues the stored frames, starts
 * the app and goes to the screen.
 */
import { act, screen, userEvent, waitFor } from '@testing-library/react-native';
import { gotoRoute } from '@/services/navigation';
import { prepareApp } from '../../../../tests/prepareApp';
import { press } from '../../../../tests/press';

const { service, start } = prepareApp('SHIFT_NOTIFICATION_SETTING');
const user = userEvent.setup();
const SAVE = 'POST camera-ai/update-employee-option';
const saved = async () => (await service.calls(SAVE)).map(({ fields }) => Object.fromEntries(fields));

async function open(frames: readonly unknown[]) {
  // Queued before the screen is drawn, because drawing it loads the options. The 1 turns the
  // switch on; without it no frames would show.
  await service.next('GET camera-ai/employee-option', {
    body: { error_code: 0, data: { is_notification_by_time_ranges: 1, notification_time_ranges: frames } },
  });
  await start();
  act(() => gotoRoute('SHIFT_NOTIFICATION_SETTING'));
}

test('time frames are gone for good once removed, and show as stored after a failed change', async () => {
  const frames = [
    ['08:00', '09:00'],
    ['12:00', '13:00'],
  ];
  await open(frames);
  await press('Delete: 08:00 - 09:00');
  await press('OK');
  await waitFor(async () => expect(await saved()).toMatchObject([{ notification_time_ranges: [frames[1]] }]));

  // A refused change puts the switch back to on. The removed frame stays away, since the earlier
  // save was put into the loaded record.
  await service.next(SAVE, { body: { error_code: 5, message: 'Không lưu được' } });
  await press(/^AI Camera/, 'switch');
  await press('OK');
  expect(await screen.findByRole('switch', { name: /^AI Camera/ })).toBeChecked();
  expect(screen.queryByRole('button', { name: /08:00/ })).toBeNull();

  // With the reply lost the outcome is unclear, so the options are loaded again and the switch
  // ends as off.
  await service.next(SAVE, { lose: 'reply' });
  await press(/^AI Camera/, 'switch');
  await screen.findByText(/connection/);
  await waitFor(() => expect(screen.getByRole('switch', { name: /^AI Camera/ })).not.toBeChecked());
});

test('a change that waits for the one before it is sent, also if a time frame is added meanwhile', async () => {
  await open([]);
  // The delay keeps the first save under way while the second waits in the queue.
  await service.next(SAVE, { delay: 600 });
  const camera = await screen.findByRole('switch', { name: /^AI Camera/ });
  await user.press(camera);
  await user.press(camera);
  await user.press(screen.getByRole('button', { name: 'Add time frame' }));
  await waitFor(async () =>
    expect((await saved()).map(body => body.is_notification_by_time_ranges)).toEqual([false, true]),
  );
  // The frame was only shown, so the second save stayed the latest and its success leaves the
  // frame in place.
  expect(screen.getByRole('button', { name: 'Delete: 00:00 - 00:00' })).toBeVisible();
});
