import { Platform } from 'react-native';
import { call, put, select } from 'typed-redux-saga';
import { getIntl } from '@/messages/catalogue';
import { Messages } from '@/messages/reminders';
import { localNotifications } from '@/platform/notifications/localNotifications';
import { storage } from '@/platform/storage';
import { readServerTime } from '@/services/dates';
import { getLocalTimezone } from '@/services/dates/formats';
import { notify } from '@/services/reporting/crashReporter';
import { getRequest } from '@/services/rest/restClient';
import { isSignedIn } from '@/services/session';
import { StorageKeys } from '@/services/storageKeys';
import { getStore } from '@/services/store';
import { actions, type ClockType, type EmployeeShift, type Id, type RootState, selectors } from '@/state';
import { opposite } from '@/state/clocking';
import { isSameId } from '@/state/rows';
import { askForExactReminders } from './exactReminders';

const MINUTE_MS = 60_000;

const clockIn = {
  next: 'clock_in',
  time: 'start_time',
  title: Messages.remind_checkin_title,
  text: Messages.remind_checkin,
} as const;
const clockOut = {
  next: 'clock_out',
  time: 'end_time',
  title: Messages.remind_checkout_title,
  text: Messages.remind_checkout,
} as const;

/** Keyed by the setting that turns each reminder on. */
const reminders = {
  clock_in_notification: { ...clockIn, prefix: '00', afterMs: 0 },
  late_clock_in_notification: { ...clockIn, prefix: '01', afterMs: -10 * MINUTE_MS },
  clock_out_notification: { ...clockOut, prefix: '10', afterMs: 0 },
  over_clock_out_notification: { ...clockOut, prefix: '11', afterMs: 10 * MINUTE_MS },
};

type ReminderKind = keyof typeof reminders;
const kinds = Object.keys(reminders) as readonly ReminderKind[];

/** These ids must not change, or reminders that an earlier version has scheduled would appear as well. */
function reminderId({ id }: EmployeeShift, kind: ReminderKind) {
  const key = String(id)
    .slice(-4)
    .replace(/\D/g, sign => String(sign.charCodeAt(0)));
  return Number(reminders[kind].prefix + key.slice(-7));
}

const readTime = (shift: EmployeeShift, time: 'start_time' | 'end_time', zone?: string) =>
  readServerTime(shift[time] ?? '', zone);

const hoursIn = (zone: string | undefined, shift: EmployeeShift) => ({
  start_hour: readTime(shift, 'start_time', zone).format('HH:mm'),
  end_hour: readTime(shift, 'end_time', zone).format('HH:mm'),
});

const nextIn = ({ clock_status, checkin_time, checkout_time }: EmployeeShift) =>
  clock_status || (checkin_time && !checkout_time ? 'clock_out' : 'clock_in');

/** Undefined if another event comes next in this shift, or if the time has passed. */
function findTime(shift: EmployeeShift, kind: ReminderKind, now: number) {
  const { next, time, afterMs } = reminders[kind];
  if (shift.is_overtime_shift || next !== nextIn(shift)) return;
  const at = readTime(shift, time).valueOf() + afterMs;
  return at > now ? new Date(at) : undefined;
}

async function schedule(shift: EmployeeShift, kind: ReminderKind) {
  const id = reminderId(shift, kind);
  const { setting } = selectors.getUserOrganization(getStore().getState()) ?? {};
  const at = setting?.[kind] ? findTime(shift, kind, Date.now()) : undefined;
  if (!at) return localNotifications.cancel(id);
  const { title, text } = reminders[kind];
  const { formatMessage } = getIntl();
  await localNotifications.schedule({
    id,
    at,
    title: formatMessage(title, { name: shift.name ?? '', ...hoursIn(shift.timezone, shift) }),
    body: formatMessage(text, hoursIn(getLocalTimezone(), shift)),
  });
}

const forEach = (which: readonly ReminderKind[], step: (kind: ReminderKind) => Promise<unknown>) =>
  Promise.all(which.map(kind => step(kind).catch(notify)));

const scheduleAll = (shift: EmployeeShift) => forEach(kinds, kind => schedule(shift, kind));

let renewals = 0;

/**
 * For a shift whose `clock_status` has just changed. Schedules its reminders in place of all earlier ones. Never
 * rejects.
 */
export function scheduleReminders(shift: EmployeeShift) {
  renewals += 1;
  return scheduleAll(shift);
}

/** Cancels reminders, by default all of the shift, and removes those that were already shown. Never rejects. */
const cancelReminders = (shift: EmployeeShift, which = kinds) =>
  forEach(which, async kind => {
    const id = reminderId(shift, kind);
    await Promise.all([localNotifications.cancel(id), localNotifications.dismiss(id)]);
  });

/** After a clock event in this shift. One that was only suggested has got another id by a clock-in: that of `open`. */
export async function renewReminders(shift: EmployeeShift, clocked: ClockType, open?: EmployeeShift) {
  await cancelReminders(shift);
  const current = (clocked === 'clock_in' && shift.is_recommended && open) || shift;
  await scheduleReminders({ ...current, clock_status: opposite[clocked] });
}

/** Undefined if they can't be loaded: the reminders that are scheduled stay. */
function fetchShifts(state: RootState) {
  const organization = selectors.getUserOrganization(state);
  return getRequest(
    'shift/list-employee-shift',
    {
      branch_id: organization?.branch_id,
      user_id: selectors.getUser(state)?._id ?? organization?.id,
      working_day: 'today,tomorrow',
    },
    { quiet: true },
  ).then(
    ({ data }) => data,
    () => undefined,
  );
}

/**
 * Nothing else tells which shifts have been taken away since. A begun one that is not listed any more may be that of
 * last night, and still has to be ended.
 */
async function forgetRemoved(shifts: readonly EmployeeShift[]) {
  const earlier: readonly Id[] = JSON.parse((await storage.getItem(StorageKeys.REMINDED_SHIFTS)) ?? '[]');
  const removed = earlier.filter(id => !shifts.some(shift => isSameId(shift.id, id)));
  for (const id of removed)
    await cancelReminders(
      { id },
      kinds.filter(kind => reminders[kind].next === 'clock_in'),
    );
  await storage.setItem(StorageKeys.REMINDED_SHIFTS, JSON.stringify(shifts.map(({ id }) => id)));
}

/**
 * Runs at each start, sign-in and return to the app, and now and then in the background, because the shifts may have
 * changed meanwhile, and those of the next day come in reach. After clocks that had waited on the device, it goes by
 * them, and after a change of the settings, it cancels what is no longer wanted.
 */
export function* remindOfShifts() {
  // A page can't schedule any.
  if (Platform.OS === 'web' || !isSignedIn()) return;
  const state = yield* select((now: RootState) => now);
  const before = renewals;
  const shifts = yield* call(fetchShifts, state);
  if (!shifts) return;
  yield* call(() => forgetRemoved(shifts).catch(notify));
  // The reply may not know of a clock event that was made meanwhile.
  if (before !== renewals) return yield* put(actions.fetchCurrentEmployeeShift());
  yield* call(() => Promise.all(shifts.map(scheduleAll)));
  const { setting } = selectors.getUserOrganization(state) ?? {};
  // What was scheduled before the permission would still be late. People may have clocked since.
  if (kinds.some(kind => setting?.[kind]) && (yield* call(askForExactReminders)))
    yield* put(actions.fetchCurrentEmployeeShift());
}
