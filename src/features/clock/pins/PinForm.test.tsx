import { act, screen } from '@testing-library/react-native';
import { gotoRoute } from '@/services/navigation';
import { actions, type ClockStatus } from '@/state';
import { prepareApp } from '../../../../tests/prepareApp';
import { press } from '../../../../tests/press';

jest.mock('../LocationMapCard', () => ({ LocationMapCard: () => null }));
jest.mock('@/platform/files/formData', () => jest.requireActual('@/platform/files/formData.web'));

const { service, start } = prepareApp('PIN_CLOCK_MODAL');

test('a pin is not left on a clock-out that somebody else has made meanwhile', async () => {
  const { dispatch } = await start();
  const show = (data: ClockStatus) =>
    act(() => void dispatch(actions.fetchClockedShiftStatusSuccess({ data })));
  const open: ClockStatus = { clock_type: 'clock_out', timekeeper_log: { id: 1, clock_type: 'clock_in' } };
  show(open);
  act(() => gotoRoute('PIN_CLOCK_MODAL', { clockInOutStatus: open }));
  await screen.findByRole('button', { name: 'Send' });
  show({ clock_type: 'clock_in', timekeeper_log: { id: 2, clock_type: 'clock_out' } });
  await press('Send');
  await screen.findByText('You are not clocked in any more.');
  expect(await service.calls('POST shift/pin-shift')).toEqual([]);
});
