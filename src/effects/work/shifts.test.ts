import { waitFor } from '@testing-library/react-native';
import { getShown } from '@/platform/navigation';
import { enumerateDaysOfWeek } from '@/services/dates';
import type { AppStore } from '@/services/store';
import { actions, selectors } from '@/state';
import { useStandIn } from '../../../tests/standIn';
import { startSignedIn } from '../../../tests/startSignedIn';

const service = useStandIn();
let store: AppStore;
beforeEach(async () => {
  store = await startSignedIn('manager');
});

const branch_id = 12;
const branch = { id: branch_id };
const shift = 'CA_SANG';
const wednesday = '2024-02-14';

/**
 * An overlay without a text gives undefined, so comparing the whole list also shows that nothing
 * else is open.
 */
const alerts = () => getShown().overlays.map(({ props }) => (props as { content?: string }).content);

/** Waits until the call has been made and the spinner is gone. */
const settled = (call: string) =>
  waitFor(async () => {
    // Both conditions must hold in the same attempt. Before the call there may be no overlay
    // either, so an empty list alone wouldn't show that anything has happened.
    expect((await service.calls()).map(sent => sent.call)).toContain(call);
    expect(getShown().overlays).toEqual([]);
  });

test.each(['2024-01-01', '2024-12-30'])(
  'the week of %s, one of two with the same number and year, shows its own days',
  async first_day => {
    // Both Mondays ask for '1-2024', and only `first_day` tells them apart. Each of the three
    // loads has to use it to drop the other week's days.
    const week = { week: '1-2024', first_day, branch };
    store.dispatch(actions.fetchShiftListRequest({ ...week, type: 'register-shift' }));
    store.dispatch(actions.fetchWeeklyShiftListRequest({ ...week, shift }));
    store.dispatch(
      actions.fetchDataShiftRegisterRequest({ region_id: 1, week_of_year: 1, year: 2024, first_day }),
    );
    await waitFor(() => {
      const { shift_management, shiftRegister } = store.getState();
      const offered = shift_management.shiftList?.[shift];
      const staffed = shift_management.weeklyShiftList?.['1-2024']?.[shift];
      const own = enumerateDaysOfWeek(first_day);
      expect(offered?.map(({ working_day }) => working_day)).toEqual(own);
      expect(staffed?.map(({ working_day }) => working_day)).toEqual(own);
      // This offer is grouped by day, and days without slots are removed, so its keys are the days
      // that were kept.
      expect(Object.keys(shiftRegister.listShifts)).toEqual(own);
    });
  },
);

describe('the staff of a day', () => {
  const getDay = () =>
    selectors
      .getWeeklyShiftList(store.getState())
      ?.['7-2024']?.[shift]?.find(({ working_day }) => working_day === wednesday);
  const staff = () => getDay()?.data.map(({ user_id }) => user_id);

  async function openWeek() {
    store.dispatch(
      actions.fetchWeeklyShiftListRequest({ week: '7-2024', first_day: '2024-02-12', branch, shift }),
    );
    // Waits for the Wednesday itself, since the loading of a week ends with its days in the store.
    await waitFor(() => expect(getDay()).toBeDefined());
  }

  function place(...ids: readonly number[]) {
    const successCalback = jest.fn();
    store.dispatch(
      actions.createShiftForEmployeeRequest({
        users: ids.map(id => ({ id })),
        branch_id,
        shift_week_id: getDay()?.id ?? '',
        shift,
        working_day: wednesday,
        week: '7-2024',
        successCalback,
      }),
    );
    // The mock is returned so that a test can wait for the success, or show that there was none.
    return successCalback;
  }

  test('follows who is placed and removed, also when the rows have moved since', async () => {
    await openWeek();
    const successCalback = place(5003, 5006, 5009);
    // The worker calls back after it has updated the store, so the staff can be read without
    // another wait.
    await waitFor(() => expect(successCalback).toHaveBeenCalledTimes(1));
    expect(staff()).toEqual([5003, 5006, 5009]);

    const second = getDay()?.employees[1];
    // Index 0 is the row of 5003, while 5006 has to go. Removing by position would leave 5006 and
    // 5009.
    store.dispatch(
      actions.rejectShiftInWorkingDayRequest({
        shift_id: second?.id ?? '',
        user_id: 5006,
        branch_id,
        working_day: wednesday,
        shiftIndex: 0,
        shift,
        week: '7-2024',
      }),
    );
    await waitFor(() => expect(staff()).toEqual([5003, 5009]));
    // The week is requested again, and the staff must still be the same two.
    await openWeek();
    expect(staff()).toEqual([5003, 5009]);
  });

  // Part of the text for a change that may or may not have been made: the reply was lost, or it
  // had no code to confirm it.
  const unknown = expect.stringContaining('not known whether');

  test.each([
    ['a refusal', { body: { error_code: 5, message: 'Ca đã đủ người' } }, 'Ca đã đủ người'],
    ['a reply without a code', { body: { data: [{ id: 1, user_id: 5003 }] } }, unknown],
    ['a lost reply', { lose: 'reply' } as const, unknown],
  ])('stays after %s, which is told', async (_, reply, told) => {
    await openWeek();
    await service.next('POST shift/register-shift', reply);
    const successCalback = place(5003);
    await waitFor(() => expect(alerts()).toEqual([told]));
    // Nobody is shown as placed before the service confirms it, so the day is as empty as when it
    // was opened.
    expect(staff()).toEqual([]);
    expect(successCalback).not.toHaveBeenCalled();
  });
});

test('a week’s staff is confirmed, and withdrawn again', async () => {
  const week = { week: '7-2024', first_day: '2024-02-12', branch };
  store.dispatch(actions.fetchShiftListRequest({ ...week, type: 'register-shift' }));
  // The first day stands for the whole week here.
  const isConfirmed = () => selectors.getShiftList(store.getState())?.[shift]?.[0]?.is_confirm;
  await waitFor(() => expect(isConfirmed()).toBe(0));

  const showToast = jest.fn();
  // The second round takes back what the first has confirmed, so the order matters: the flag goes
  // from 0 to 1 and back to 0.
  for (const is_confirm of [1, 0] as const) {
    const confirmation = {
      week: '7-2024',
      week_of_year: 7,
      shift_key: shift,
      branch_id,
      is_confirm,
      showToast,
    };
    store.dispatch(actions.shiftListConfirmRequest(confirmation));
    // Both rounds share one mock, so only its last call counts: false after the confirmation, true
    // after the withdrawal. The store is updated before the toast, which is why the flag can be
    // read right after.
    await waitFor(() => expect(showToast).toHaveBeenLastCalledWith(is_confirm === 0));
    expect(isConfirmed()).toBe(is_confirm);
  }
});

describe('a new shift', () => {
  const params = { shift: { name: 'Ca đêm', shift_key: 'CA_DEM', start_hour_id: 322, end_hour_id: 330 } };

  test('counts as made although the guide can’t be told', async () => {
    // Only the call for the guide fails. The shift has already been made by then.
    await service.next('POST shop/update-tutorial', { status: 500 });
    const success = jest.fn();
    store.dispatch(actions.addShiftRequest({ params, success, from_started_step: true }));
    await waitFor(() => expect(success).toHaveBeenCalledWith(expect.objectContaining({ title: 'Ca đêm' })));
    // No overlay may be left at the end, so this also shows that the guide's failure isn't put
    // before the user.
    await settled('POST shop/update-tutorial');
  });

  test('that is refused leaves the form open', async () => {
    const refusal = { error_code: 5, message: 'Mã ca đã có' };
    await service.next('POST shift/create-shift-and-assign-shift', { body: refusal });
    const success = jest.fn();
    store.dispatch(actions.addShiftRequest({ params, success }));
    await waitFor(() => expect(alerts()).toEqual(['Mã ca đã có']));
    // No form is shown in this test. That `success` isn't called stands for the form staying open.
    expect(success).not.toHaveBeenCalled();
  });
});

test('the number of a slot follows the employee’s own registration', async () => {
  const first_day = '2024-02-12';
  store.dispatch(
    actions.fetchDataShiftRegisterRequest({
      region_id: 1,
      branch_id,
      week_of_year: 7,
      year: 2024,
      first_day,
    }),
  );
  const getSlot = () => selectors.getListShifts(store.getState())[wednesday]?.[0];
  // Starting from 0, a change of either number can only come from the registration below.
  await waitFor(() => expect(getSlot()).toMatchObject({ total_register: 0, is_registered: 0 }));

  // The two ids have different uses: `id` goes to the store with the outcome, and `shift_id` is
  // part of what is sent to the service.
  const { id = '', shift_id = '' } = getSlot() ?? {};
  const registration = {
    date: wednesday,
    id,
    data: { user_id: 5002, branch_id, shift_id, working_day: wednesday },
  };
  store.dispatch(actions.registerShiftRequest(registration));
  await waitFor(() => expect(getSlot()).toMatchObject({ total_register: 1, is_registered: 1 }));
  // The withdrawal takes the same registration, and both numbers have to return to 0.
  store.dispatch(actions.rejectShiftRequest(registration));
  await waitFor(() => expect(getSlot()).toMatchObject({ total_register: 0, is_registered: 0 }));
});
