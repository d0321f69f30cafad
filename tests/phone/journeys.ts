import { type SignIn, signIns } from '../../dev/service/signIns';
import { launch, putAway, reopen, wake } from './device';
import { disk, photosLeft } from './device/disk';
import { tasks, unasked } from './device/expo';
import { show } from './device/modules';
import { calls, clocks, next, setNetwork } from './device/network';
import { displayed, leaveTapped, receive, reminders, tap } from './device/notifications';
import { pass, skip } from './device/time';
import { press, see, seeNo, type } from './person';
import { walk } from './walk';

async function enter(who: SignIn) {
  await press('Have an account? Log in', 'link');
  await press('Phone number');
  await type('Phone number', signIns[who]);
  await press('Sign In');
  await press('Confirm');
  await type('Enter the verification code', '12345');
}

async function signInAs(who: SignIn) {
  await enter(who);
  await see('Tools');
}

async function clockOffline(answer: string) {
  await press('Offline');
  await press(answer);
  await press('Take a photo');
  await press('OK');
  await see('Offline Timesheet data');
}

function expectSame(found: unknown, wanted: unknown) {
  const [one, other] = [JSON.stringify(found), JSON.stringify(wanted)];
  if (one !== other) throw new Error(`It is ${one}\n  instead of ${other}`);
}

/** What the service knows, and that nothing of it waits on the phone. */
function expectClocks(...wanted: readonly string[]) {
  const inOrder = [...clocks()].sort((one, other) => (one.time < other.time ? -1 : 1));
  expectSame(
    inOrder.map(({ clock_type }) => clock_type),
    wanted,
  );
  const kept = disk.tables.get('timeSheetData')?.rows ?? [];
  expectSame(
    kept.filter(({ progress }) => !/"state":"recorded"/.test(`${progress}`)),
    [],
  );
  expectSame(photosLeft(), []);
}

/** Up to the form for the identity card. */
async function askForLoan() {
  await signInAs('employee');
  await press('Salary advance');
  await press('Continue');
  await press('Next');
  await press(/^Công ty Tài chính/, 'radio');
  await type('Amount', '1500000');
  await press('Next');
  await press('Agree');
  await press('Next');
  await see('Identity details');
}

async function photograph(side: string) {
  await press(side);
  await press('Got it');
  await press('Take a photo');
  await see('Identity details');
}

const [MINUTE, HOUR] = [60_000, 3_600_000];
const TASK = 'https://app.hoxly.example/task/group/701/list/6015/duyet-bang-hieu';
const toProject = { type: 'task', activity: 'TEAM_TASK_LIST', data: { bundle: { id: 701 } } };

/** People walk on for a minute. The system starts the script for their positions, if the app has asked for that. */
async function walkOn(minutes: number) {
  for (let minute = 0; minute < minutes; minute++) {
    await pass(1000);
    skip(MINUTE);
    const coords = { latitude: 10.8 + (Date.now() % HOUR) / (10 * HOUR), longitude: 106.7, accuracy: 8 };
    if (tasks.has('tracking')) await wake('tracking', { locations: [{ coords, timestamp: Date.now() }] });
  }
}

interface Upload {
  readonly points: readonly { readonly timestamp: string }[];
}

/** The service knows where people were until then, and nothing of later. Nor will it. */
function expectFollowedUntil(end: number) {
  const sent = calls('POST employee/employee-tracker-v3').flatMap(({ fields }) => {
    const { points } = Object.fromEntries(fields) as unknown as Upload;
    return points.map(({ timestamp }) => timestamp);
  });
  expectSame(
    sent.filter(time => Date.parse(time) > end),
    [],
  );
  expectSame([sent.length > 0, tasks.has('tracking')], [true, false]);
}

export const journeys: Readonly<Record<string, () => Promise<void>>> = {
  async 'clocks made offline outlive the end of the app, and arrive with their photos'() {
    await signInAs('employee');
    setNetwork(false);
    await press('Clock in');
    await clockOffline('Clock in');
    await launch();
    await see(/^Clock in at .* not sent yet/);
    await clockOffline('Agree');
    setNetwork(true);
    await seeNo('Offline Timesheet data');
    expectClocks('clock_in', 'clock_out');
    const sent = calls('POST shift/clock-in-out-shift-offline').map(({ fields }) => fields.at(-1)?.[0]);
    expectSame(sent, ['image', 'image']);
  },

  async 'the system wakes the app without a window, and a clock made offline arrives'() {
    await signInAs('employee');
    setNetwork(false);
    await press('Clock in');
    await clockOffline('Clock in');
    setNetwork(true, false);
    await wake('background-sync');
    expectClocks('clock_in');
    await launch();
    await see(/^Clocked in at/);
  },

  async 'a clock with a photo counts once, also if its answer is lost'() {
    await signInAs('photo');
    await press('Clock in');
    await press('Confirm');
    await press('Agree');
    await press('Take a photo');
    next('POST shift/clock-in-out-shift', { lose: 'reply' });
    await press('OK');
    await see(/^Clocked in at/);
    expectClocks('clock_in');
  },

  async 'a full phone speaks of free space when it can’t keep a photo'() {
    await signInAs('employee');
    setNetwork(false);
    await press('Clock in');
    await press('Offline');
    await press('Clock in');
    disk.isFull = true;
    await press('Take a photo');
    await see(/free space/);
  },

  async 'followed home: not after a clock-out, even if the service refuses it'() {
    await signInAs('openShift');
    await walkOn(3);
    await launch();
    setNetwork(false);
    await press('Clock out');
    await clockOffline('Agree');
    const end = Date.now();
    next('POST shift/clock-in-out-shift-offline', { body: { error_code: 1, message: 'No' }, times: 9 });
    setNetwork(true, false);
    await walkOn(3);
    await launch();
    await see(/Clock out/);
    await walkOn(3);
    expectFollowedUntil(end);
  },

  async 'closed elsewhere: nobody is followed after that, whether they open the app or not'() {
    await signInAs('openShift');
    await walkOn(3);
    const [end, time] = [
      Date.now(),
      new Date(Date.now() + 7 * HOUR).toISOString().slice(0, 19).replace('T', ' '),
    ];
    const timekeeper_log = { id: 1, clock_type: 'clock_out', time };
    const body = { error_code: 0, data: { clock_type: 'clock_in', timekeeper_log } };
    next('GET shift/status-clock-in-out-shift', { body, times: 99 });
    await walkOn(3);
    expectFollowedUntil(end);
  },

  async 'who puts the phone away before the answer to their clock-in is followed'() {
    await signInAs('employee');
    await press('Clock in');
    const data = {
      next_clock_type: 'clock_out',
      current_employee_shift: { id: 1 },
      timekeeper_log: { id: 1, clock_type: 'clock_in' },
      clock_setting: { is_location_tracking: 1 },
    };
    next('POST shift/clock-in-out-shift', { delay: 3000, body: { error_code: 0, data } });
    await press('Confirm');
    await pass(1000);
    show(false);
    await pass(10_000);
    expectSame(tasks.has('tracking'), true);
  },

  async 'the first question for a position comes after its reason, and nothing speaks for an answer'() {
    unasked.add('position').add('position at any time');
    await enter('openShift');
    if (PLATFORM === 'android') {
      await see(/even when the app is closed/);
      expectSame(unasked.size, 2);
      await press('Agree');
    }
    await see(/even when the app is closed/);
    expectSame([...unasked], ['position at any time']);
    await press(PLATFORM === 'android' ? /Always allow/ : 'Continue');
    expectSame([...unasked], []);
  },

  async 'reminders come before a shift, and after the clock-in at its end'() {
    await signInAs('employee');
    const times = () => [...reminders.values()].map(({ at }) => at.toISOString().slice(11, 16)).sort();
    expectSame(times(), ['07:05', '07:15']);
    await press('Clock in');
    await press('Confirm');
    await see(/^Clocked in at/);
    expectSame(times(), ['12:15', '12:25']);
  },

  async 'a push message shows once, and opens its screen'() {
    await signInAs('employee');
    receive(toProject);
    expectSame(displayed, ['message 1']);
    leaveTapped(toProject);
    await launch();
    await see('Khai trương chi nhánh Đà Nẵng');
  },

  async 'a link opens its task at a cold start'() {
    await signInAs('employee');
    await launch(TASK);
    await see('Duyệt bảng hiệu mặt tiền');
  },

  async 'a link into a new window, or a push message, opens its screen if the script has outlived the last one'() {
    await signInAs('employee');
    await reopen(null, () => tap(toProject));
    await see('Khai trương chi nhánh Đà Nẵng');
    await reopen(TASK);
    await see('Duyệt bảng hiệu mặt tiền');
  },

  async 'a link opens its task if the system has started the script before, without a window'() {
    await signInAs('employee');
    await wake('background-sync');
    await reopen(TASK);
    await see('Duyệt bảng hiệu mặt tiền');
  },

  async 'who uses the phone next finds no messages of the last one'() {
    await signInAs('employee');
    receive(toProject);
    await press('More', 'tab');
    await press('Log out');
    await press('Agree');
    await see('Sign in to Hoxly');
    expectSame(displayed, []);
  },

  async 'a day begins while the app is open'() {
    await signInAs('employee');
    await see('14:15 - 19:15');
    await putAway(9.9 * HOUR);
    await see('23:54');
    await pass(HOUR / 5);
    await see('No shift now');
    await putAway(8 * HOUR);
    await press('Clock in');
    await press('Agree');
    await press('Confirm');
    await see(/^Clocked in at/);
    expectSame(clocks()[0]?.time.slice(0, 13), '2027-01-06 08');
  },

  async 'a request leaves with its file'() {
    await signInAs('employee');
    await press(/^Requests/);
    await press('New request');
    await press('Thanh toán chi phí', 'radio');
    await type('Cost type', 'Taxi');
    await type('Amount', '180000');
    await press('Add: Documents');
    // iPhones have a sheet of their own, from which people take the first.
    if (PLATFORM === 'android') await press('Documents');
    await press('Send');
    await press(/Taxi/);
    await see('photo-1.jpg');
  },

  async 'photos of identity cards leave with the loan'() {
    await askForLoan();
    for (const label of [/^Current address/, /^ID Card/, /^Place/, /^Account No/, /^Bank account name/])
      await type(label, '079001');
    for (const date of [/^Birthday/, /^Date of issue/]) {
      await press(date);
      if (PLATFORM === 'ios') await press('Done');
    }
    await press(/^Banking/);
    await press('Ngân hàng Đông Đô');
    for (const side of ['Take a portrait photo', 'Front', 'Back']) await photograph(side);
    await press('Confirm');
    await press('OK');
    await see(/^Ứng lương 1,500,000/);
    const [sent] = calls('POST salary-loan/make-loan');
    const names = sent?.fields.slice(-3).map(([name]) => name);
    expectSame(names, ['portrait_picture', 'front_id_card_picture', 'back_id_card_picture']);
    expectSame(photosLeft(), []);
  },

  async 'photos of identity cards go at the next start if the system has ended the app'() {
    await askForLoan();
    await photograph('Front');
    expectSame(photosLeft().length, 1);
    await launch();
    expectSame(photosLeft(), []);
  },

  async 'the photo for a clock goes at the next start too'() {
    await signInAs('photo');
    await press('Clock in');
    await press('Confirm');
    await press('Agree');
    await press('Take a photo');
    expectSame(photosLeft().length, 1);
    await launch();
    expectSame(photosLeft(), []);
  },

  async 'an employee uses whatever there is'() {
    await signInAs('employee');
    await walk(600);
  },

  async 'a manager uses whatever there is'() {
    await signInAs('manager');
    await walk(900);
  },
};
