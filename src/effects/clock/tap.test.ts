import { waitFor } from '@testing-library/react-native';
import { getShown, navigation } from '@/platform/navigation';
import { records } from '@/platform/storage/records';
import { isSignedIn } from '@/services/session';
import { actions } from '@/state';
import { useStandIn } from '../../../tests/standIn';
import { startSignedIn } from '../../../tests/startSignedIn';
import { forget, listEntries, settle } from './journal';
import { sendClock } from './send';
import { Tap, tellLeft } from './tap';

const service = useStandIn();

test('who tries again is told of the second failure too', async () => {
  await startSignedIn('employee');
  const failed = [{ props: { title: 'Clock in/out failed' } }];
  const tap = new Tap('clock_in');
  await tap.tellOver();
  expect(getShown().overlays).toMatchObject(failed);
  void tap.become({ state: 'sent' });
  // The first message must not make the journal forget what is under way.
  navigation.back();
  await tap.become({ state: 'failed', at: Date.now() - 300_000 });
  await tellLeft({ clock_type: 'clock_in' });
  expect(getShown().overlays).toMatchObject(failed);
});

test('who logs out without having read that a clock has failed is told again', async () => {
  const failed = [{ props: { title: 'Clock in/out failed' } }];
  const store = await startSignedIn('employee');
  for (const entry of await listEntries()) await forget(entry);
  const tap = new Tap('clock_in');
  await tap.tellOver();
  await tap.become({ state: 'failed', at: Date.now() - 300_000 });
  expect(getShown().overlays).toMatchObject(failed);
  store.dispatch(actions.logout());
  await waitFor(() => expect(isSignedIn()).toBe(false));
  expect(getShown().overlays.filter(({ name }) => name === 'CUSTOM_ALERT_MODAL')).toEqual([]);
  await startSignedIn('employee');
  await tellLeft({ clock_type: 'clock_in' });
  expect(getShown().overlays).toMatchObject(failed);
  navigation.back();
});

test('who taps again has not failed once the first tap has arrived', async () => {
  await startSignedIn('employee');
  for (const entry of await listEntries()) await forget(entry);
  const first = new Tap('clock_in');
  await first.become({ state: 'sent' });
  await new Promise(resolve => setTimeout(resolve, 2));
  const second = new Tap('clock_in');
  await settle({ entry: first.entry, state: 'recorded' });
  await second.tellOver();
  expect(getShown().overlays).toEqual([]);
  expect(await listEntries()).toMatchObject([{ id: first.entry.id, state: 'recorded' }]);
});

test('who taps once more while storing takes long is still told that it failed', async () => {
  await startSignedIn('employee');
  for (const entry of await listEntries()) await forget(entry);
  const first = new Tap('clock_in');
  await first.become({ state: 'sent' });
  const { listByUser } = records;
  const reading = jest.spyOn(records, 'listByUser').mockImplementationOnce(async user => {
    await new Promise(resolve => setTimeout(resolve, 50));
    return listByUser(user);
  });
  void settle({ entry: first.entry, state: 'recorded' });
  await new Promise(resolve => setTimeout(resolve, 2));
  const second = new Tap('clock_in');
  await reading.mock.results[0]?.value;
  await second.become({ state: 'failed' });
  const failed = (await listEntries()).filter(({ state }) => state === 'failed');
  expect(failed).toMatchObject([{ id: second.entry.id }]);
});

test('what has arrived after it was taken for failed is not told as that', async () => {
  await startSignedIn('openShift');
  const timekeeper_log = { id: 9, clock_type: 'clock_in', device: 'mobile' } as const;
  const body = { data: { clock_type: 'clock_out', timekeeper_log } } as const;
  await service.next('GET shift/status-clock-in-out-shift', { body });
  const tap = new Tap('clock_in');
  await tap.become({ state: 'sent' });
  await settle({ entry: tap.entry, state: 'failed' });
  const outcome = await sendClock({ type: 'CLOCK_SHIFT_REQUEST', clock_type: 'clock_in', tap });
  expect(outcome).toMatchObject({ reply: { next_clock_type: 'clock_out' } });
  expect(await listEntries()).toEqual([]);
});

test('what is forgotten while the journal is read is not in it', async () => {
  await startSignedIn('employee');
  const tap = new Tap('clock_in');
  await tap.become({ state: 'sent' });
  const { listByUser } = records;
  jest.spyOn(records, 'listByUser').mockImplementationOnce(async user => {
    const rows = await listByUser(user);
    await forget(tap.entry);
    return rows;
  });
  expect((await listEntries()).map(({ id }) => id)).not.toContain(tap.entry.id);
});
