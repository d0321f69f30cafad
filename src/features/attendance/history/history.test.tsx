/*
 * Runs the time tracking page in the whole app against a simulated service. The tests open the
 * page by its route, press what a user would press, and then check the texts on the screen and the
 * calls that the service has received. Replies set up with service.next are used up by later
 * requests, so they have to be arranged before the step that sends them.
 */
import { act, screen, waitFor } from '@testing-library/react-native';
import { getShown } from '@/platform/navigation';
import { gotoRoute } from '@/services/navigation';
import { prepareApp } from '../../../../tests/prepareApp';
import { press } from '../../../../tests/press';
import { returnToApp } from '../../../../tests/returnToApp';
import { registerBlank } from '../../../../tests/startApp';
import { setWallClock } from '../../../../tests/wallClock';

const CONFIRM = 'POST /timesheet/api/v1/timesheet/approve-timesheet';
const LIST = 'GET time-keeper/list-timekeeper-log';
const REPORT = 'GET report/get-employee-report';

const { service, start } = prepareApp('TAB_IN_OUT_HISTORY', 'HISTORY_CONFIRM_IN_OUT');
// The page for choosing a period is only a blank here; choosePeriod answers in its place.
beforeAll(() => registerBlank('PERIOD'));

/**
 * Presses the button that shows the current period, such as "01.02 - 28.02", and answers through
 * the onAnswer of the topmost overlay. act makes React apply the new period before the test goes
 * on.
 */
async function choosePeriod(from: string, to: string) {
  await press(/^\d\d\.\d\d - /);
  const props = getShown().overlays.at(-1)?.props as
    | { onAnswer(period: readonly string[]): void }
    | undefined;
  act(() => props?.onAnswer([from, to]));
}

interface Node {
  readonly type: unknown;
  readonly children: readonly unknown[];
}

/**
 * The flag is the number 0 and not false, so that a row which drew it bare would be noticed. An
 * 'admin' device has a label of its own, so no shift is needed.
 */
const record = (id: number, time: string) => ({
  id,
  name: `An ${id}`,
  time,
  device: 'admin',
  connection_info: { is_fake_bssid: 0 },
});

test('records stand below their days, the latest first, and a single day is asked for by its end alone', async () => {
  await start();
  // The days arrive mixed. Records 1 and 3 share 3 May and keep the order in which they came,
  // although 3 is the earlier one.
  const items = [
    record(1, '2024-05-03 08:00:00'),
    record(2, '2024-05-05 23:30:00'),
    record(3, '2024-05-03 07:00:00'),
  ];
  // The first request is lost, which brings up the Retry button pressed below; the next three
  // requests get the records.
  await service.next(LIST, { lose: 'request' });
  await service.next(LIST, { body: { data: { items } }, times: 3 });
  act(() => gotoRoute('TAB_IN_OUT_HISTORY'));
  await press('Retry');
  await screen.findByText('An 2');
  // Names and headings are matched by one pattern, so that their order among each other is checked
  // as well. Children may be a string or an array, and joining makes them alike.
  const shown = screen
    .getAllByText(/^(An \d|\w+day, \d\d\/05)$/)
    .map(({ props }) => [props.children].flat().join(''));
  expect(shown).toEqual(['Sunday, 05/05', 'An 2', 'Friday, 03/05', 'An 1', 'An 3']);
  // Phones end the app where a bare 0 is drawn.
  const isBare = ({ type, children }: Node) => type === 'View' && children.includes('0');
  expect(screen.root.findAll(isBare)).toEqual([]);

  await choosePeriod('2024-05-05', '2024-05-05');
  await waitFor(async () => {
    // The last call counts, since earlier ones asked for the period shown before.
    const last = (await service.calls(LIST)).at(-1);
    expect(last?.query).toMatchObject({ from_date: '', to_date: '2024-05-05' });
  });
});

test('a confirmed day is named twice, and stands among the confirmations', async () => {
  await start();
  act(() => gotoRoute('TAB_IN_OUT_HISTORY'));
  await choosePeriod('2024-05-05', '2024-05-05');
  await press('Timesheet', 'tab');
  await press('Confirm');
  await screen.findByText(/from 05\/05\/2024 to 05\/05\/2024/);
  await press('Yes');
  await screen.findByText('The timesheet is confirmed.');
  const sent = await service.calls(CONFIRM);
  // Exactly one call is expected, and the same day at noon stands for both its start and its end.
  expect(sent.map(({ fields }) => Object.fromEntries(fields))).toEqual([
    { start_date: '2024-05-05 12:00:00', end_date: '2024-05-05 12:00:00' },
  ]);
  await press('Timesheet confirmations');
  await screen.findByText('05/05/2024 - 05/05/2024');
});

test('who looks through a month on its last evening confirms that month, also in the morning', async () => {
  // One minute before midnight, and before the month changes.
  const evening = Date.parse('2027-01-31T23:59:00+07:00');
  setWallClock(evening);
  await start();
  act(() => gotoRoute('TAB_IN_OUT_HISTORY'));
  await press('Timesheet', 'tab');
  await screen.findByRole('button', { name: 'Confirm', disabled: false });
  // 0.1 hours later it is 00:05 on 1 February, and 9 hours later 08:59. Both times January must
  // still be offered, and "No" leaves it unconfirmed for the next round.
  for (const hours of [0.1, 9]) {
    setWallClock(evening + hours * 3_600_000);
    act(() => returnToApp(hours * 3_600_000));
    await press('Confirm');
    await screen.findByText(/from 01\/01\/2027 to 31\/01\/2027/);
    await press('No');
  }
  // Leaving the timesheet ends the hold on the period, so the next return to the app moves it on
  // to February.
  await press('Attendance', 'tab');
  act(returnToApp);
  await screen.findByRole('button', { name: '01.02 - 28.02' });
});

// In both cases an earlier confirmation of the same period already exists, so finding one is no
// proof that the second has arrived. If only the reply was lost, the second was received and can
// be reported; if the request was lost, the page must say that it does not know.
test.each([
  ['reply', 'The timesheet is confirmed.'],
  ['request', /not known whether/],
] as const)('a second confirmation whose %s was lost is not taken for the first one', async (lose, told) => {
  await start();
  act(() => gotoRoute('TAB_IN_OUT_HISTORY'));
  await press('Timesheet', 'tab');
  await press('Confirm');
  await press('Yes');
  // Waits until the first confirmation has arrived, as the loss arranged next would otherwise
  // strike that one.
  await waitFor(async () => expect(await service.calls(CONFIRM)).toHaveLength(1));
  await service.next(CONFIRM, { lose });
  await press('Confirm');
  await press('Yes');
  await waitFor(async () => expect(await service.calls(CONFIRM)).toHaveLength(2));
  await screen.findByText(told);
});

/**
 * A report with a single counter, whose value is then looked for on the screen.
 */
const days = (value: number) => ({
  body: { data: { info: [{ NGAYCONG_THUCTE: { name: 'Ngày công', value } }] } },
});

test('nobody confirms a timesheet that has changed since they have read it', async () => {
  await start();
  await service.next(REPORT, days(20));
  act(() => gotoRoute('TAB_IN_OUT_HISTORY'));
  await press('Timesheet', 'tab');
  await screen.findByText('20');
  // The user has read 20, and from here on the service answers 19, often enough to cover repeated
  // requests.
  await service.next(REPORT, { ...days(19), times: 9 });
  await press('Confirm');
  await press('Yes');
  await screen.findByText(/has just been changed/);
  // The change must be noticed before anything is sent. Once 19 is on the screen, the same steps
  // go through.
  expect(await service.calls(CONFIRM)).toEqual([]);
  await press('OK');
  await screen.findByText('19');
  await press('Confirm');
  await press('Yes');
  await screen.findByText('The timesheet is confirmed.');
});
