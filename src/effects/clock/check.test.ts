import { renderHook, waitFor } from '@testing-library/react-native';
import { folders } from '@/platform/files/folders';
import { getShown } from '@/platform/navigation';
import { setCurrentLocation } from '@/services/device/position';
import { useNotice } from '@/services/notices';
import type { SystemConfirm } from '@/services/notices/overlays';
import { actions, type EmployeeShift } from '@/state';
import { useStandIn } from '../../../tests/standIn';
import { openedScreen, registerBlank } from '../../../tests/startApp';
import { startSignedIn } from '../../../tests/startSignedIn';
import { readStatus } from './readStatus';
import { startClocking } from './underWay';

jest.mock('@/platform/files/fileSize', () => jest.requireActual('@/platform/files/fileSize.web'));
jest.mock('@/platform/files/formData', () => jest.requireActual('@/platform/files/formData.web'));
jest.mock('@/platform/position', () => require('../../../tests/position'));

const service = useStandIn();
/** Of today. */
async function findShift(): Promise<EmployeeShift> {
  const { data } = await readStatus();
  const [choice] = data?.employee_shifts ?? [];
  if (!choice) throw new Error('There is no shift to clock in to');
  return choice.shift;
}

const path = `data:image/jpeg;base64,${btoa('photo')}`;

test('a check-in is sent for its shift with the missing photo, which is then deleted', async () => {
  const remove = jest.spyOn(folders, 'delete').mockResolvedValue();
  const store = await startSignedIn('photo');
  registerBlank('CAMERA');
  const shift = await findShift();
  store.dispatch(actions.requestEmployeeCheckinShift(shift));
  await waitFor(() => expect(getShown().overlays).toMatchObject([{ name: 'CUSTOM_CONFIRM_MODAL' }]));
  const question = getShown().overlays[0]?.props as SystemConfirm | undefined;
  question?.onPressLeftButton?.();
  await waitFor(() => expect(openedScreen().name).toBe('CAMERA'));
  (openedScreen().props as { onCompleted(photo: object): void }).onCompleted({ path, mime: 'image/jpeg' });

  await waitFor(() => expect(remove).toHaveBeenCalledWith(path));
  const sent = (await service.calls()).filter(({ call }) => call === 'POST shift/check-in-shift');
  expect(sent).toHaveLength(2);
  expect(Object.fromEntries(sent[1]?.fields ?? [])).toMatchObject({
    id: shift.id,
    working_day: shift.working_day,
    image: { name: `REQUEST_EMPLOYEE_CHECKIN_${shift.id}.JPEG` },
  });
  expect(await service.clocks()).toMatchObject([{ clock_type: 'clock_in', employee_shift_id: shift.id }]);
});

test('a check-in is sent even if home still shows the clock that a manager has removed', async () => {
  const store = await startSignedIn('employee');
  const shift = await findShift();
  const timekeeper_log = { id: 1, clock_type: 'clock_in', employee_shift_id: shift.id };
  store.dispatch(
    actions.fetchClockedShiftStatusSuccess({ data: { clock_type: 'clock_out', timekeeper_log } }),
  );
  await new Promise<void>(end => store.dispatch(actions.requestEmployeeCheckinShift(shift, end)));
  expect(await service.clocks()).toMatchObject([{ clock_type: 'clock_in', employee_shift_id: shift.id }]);
});

test('a check-in that was made too far away is sent again on “Retry”, from where they are by then', async () => {
  const store = await startSignedIn('farFromWork');
  registerBlank('GPS_FAILURE');
  setCurrentLocation({ latitude: 10.9, longitude: 106.7, timestamp: Date.now(), mocked: false });
  store.dispatch(actions.requestEmployeeCheckinShift(await findShift()));
  for (const places of [['10.9'], ['10.9', '10.8']]) {
    await waitFor(() => expect(getShown().overlays).toMatchObject([{ name: 'GPS_FAILURE' }]));
    const sent = await service.calls('POST shift/check-in-shift');
    expect(sent.map(({ fields }) => Object.fromEntries(fields)['location[latitude]'])).toEqual(places);
    const map = getShown().overlays[0]?.props as { onAnswer(wantsHelp: boolean): void } | undefined;
    map?.onAnswer(true);
  }
});

test('a check-in whose reply holds no record has failed', async () => {
  const store = await startSignedIn('employee');
  await service.next('POST shift/check-in-shift', { body: { data: [] } });
  store.dispatch(actions.requestEmployeeCheckinShift({ id: 77 }));
  await waitFor(() =>
    expect(getShown().overlays).toMatchObject([{ props: { title: 'Clock in/out failed' } }]),
  );
});

test('who agrees to a check-in while home still asks about another one reads that nothing was sent', async () => {
  const store = await startSignedIn('employee');
  const end = startClocking();
  store.dispatch(actions.requestEmployeeCheckinShift({ id: 77 }));
  await waitFor(() => expect(renderHook(useNotice).result.current?.text).toMatch(/^Not sent/));
  end();
});
