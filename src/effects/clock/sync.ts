import { call, put, select } from 'typed-redux-saga';
import { getIntl } from '@/messages/catalogue';
import { Messages } from '@/messages/offlineClock';
import { inTurn } from '@/platform/app/inTurn';
import { Form, type FormValue } from '@/platform/files/form';
import { records } from '@/platform/storage/records';
import { dayjs } from '@/services/dates/dayjs';
import { getLocalTimezone } from '@/services/dates/formats';
import { buildFile } from '@/services/files';
import { showBriefMessage } from '@/services/notices';
import { notify } from '@/services/reporting/crashReporter';
import { postRequest, RestError } from '@/services/rest/restClient';
import { getApiToken, getSession } from '@/services/session';
import { getStore } from '@/services/store';
import { actions, type ClockStatus, selectors, type Taken, type TimeSheetData } from '@/state';
import { CLOCK_MS, type ClockFields } from './form';
import { forget, forgetTries, isOwn, listEntries, settle, update } from './journal';
import { askStatus, closeEarlierDay, passOver } from './readStatus';
import { isRefusal, wordsOf } from './refusal';
import { decide, type Entry, isWaiting } from './rules';
import { isAnyShown, outdateStatus, showStatus, showStoredEvents, takeOffList, takePlace } from './shown';
import { afterSending } from './underWay';

/** While the work goes on, nobody sends this event: what was once sent must not change. */
export const holdEvent = <T>({ id }: Pick<Entry, 'id'>, work: () => Promise<T>) =>
  inTurn(`clock ${id}`, work);

const PATTERN = 'DD/MM/YYYY HH:mm:ss';

/** The same each time an event is sent: that is how the service recognises one whose reply was lost. */
async function buildForm({ id, date, time, image }: Entry) {
  const { data = {}, photo } = (await records.read(id)) ?? {};
  const file = photo && image ? await buildFile(image.name, photo, image.mime) : null;
  return new Form([
    // These fields were made by `buildPlainClockRequestForm`.
    ...(Object.entries(data) as [keyof ClockFields, FormValue][]),
    ['time', dayjs.utc(`${date} ${time}`, PATTERN).format('YYYY-MM-DD HH:mm:ss')],
    ['image', file ?? ''],
  ]);
}

async function post(entry: Entry) {
  const form = await buildForm(entry);
  // Renews an expired token. Until then, somebody else may have signed in.
  await getApiToken();
  if (!isOwn(entry)) throw new Error('Somebody else has signed in');
  const { data } = await postRequest('shift/clock-in-out-shift-offline', form, {
    quiet: true,
    // The device may be in another time zone by now than when the event's time was written.
    timezone: entry.image?.timezone ?? getLocalTimezone(),
    timeoutMs: CLOCK_MS,
  });
  if (!data) throw new RestError(wordsOf({}), {});
  if (isRefusal(data)) throw new RestError(wordsOf(data), { error_code: Number(data.error_code) || 1 });
}

/** Returns whether the service has taken the event. Rejects if nothing else may be sent now. */
async function deliver(entry: Entry) {
  try {
    await holdEvent(entry, () => post(entry));
  } catch (error) {
    // Without an answer, the error says nothing about the event. If it may be there already, only the status can tell.
    if (!(error instanceof RestError) || error.response?.status === 401) throw error;
    // A photo that is too large stays so. Any other status may come from a proxy in between.
    const isFinal = !!error.error_code || error.response?.status === 413;
    const count = (entry.failure?.count ?? 0) + 1;
    await update(entry, { failure: { count, isFinal, at: Date.now(), words: error.message } });
    if (entry.state === 'sent' && !isFinal) throw error;
    notify(error);
    return false;
  }
  // The app may have ended right after the photo, before it could forget the tap.
  await forgetTries(entry, entry.at);
  await forget(entry);
  return true;
}

/**
 * Sends all events that are stored on the device, except those that the service has refused: one at a time, as the rules
 * say. `only` is the one that the user wants to send. If this is already running, what is left then is tried again,
 * because the network may only have come back since.
 */
export async function deliverAll(only?: TimeSheetData) {
  const { dispatch } = getStore();
  const session = getSession();
  const waiting = (await listEntries()).filter(entry => isWaiting(entry, Date.now()));
  const total = only ? 1 : waiting.length;
  const tried = new Set<string>();
  let status: ClockStatus | null | undefined;
  let place = 0;
  let sent = 0;

  /** Returns whether there is more to do. Rejects without an answer. */
  async function goOn() {
    const entries = await listEntries();
    if (session !== getSession()) throw new Error('Somebody else has signed in');
    const step = decide(entries, status, Date.now());
    switch (step.is) {
      case 'rest':
        return false;
      case 'ask for the status':
        place = takePlace();
        // Most errors pass at once, and without the status an event may count twice.
        status = (await askStatus().catch(passOver)) ?? (await askStatus().catch(passOver)) ?? null;
        return true;
      case 'settle':
        // Shown at once, because the next load may fail, and people would tap again.
        if (status && entries.every(({ image }) => !image)) showStatus(place, { data: status });
        await settle(step);
        return true;
      case 'close a forgotten shift':
        await closeEarlierDay(step.id);
        status = null;
        return true;
      case 'send one of':
        return send(step.entries.find(({ id }) => !tried.has(id) && (!only || id === only.id)));
    }
  }
  async function send(entry?: Entry) {
    if (!entry?.image) return false;
    tried.add(entry.id);
    const record = { ...entry, image: entry.image };
    dispatch(actions.changeSyncStatus({ record, isSyncing: true }));
    const isTaken = await deliver(entry).finally(() =>
      // All changes from here to the next `await` are drawn at once.
      dispatch(actions.changeSyncStatus({ record, isSyncing: false })),
    );
    if (!isTaken) return true;
    outdateStatus();
    takeOffList(entry);
    dispatch(actions.changeSyncAll({ count: -1 }));
    sent += 1;
    return true;
  }

  if (!only && total > 0) dispatch(actions.changeSyncAll({ total, current: total, isSyncing: true }));
  let isDone = true;
  try {
    await afterSending(async () => {
      while (await goOn());
    });
  } catch (error) {
    notify(error);
    isDone = false;
  }
  // Another tab may have sent what is still shown here.
  if (total > 0 || isAnyShown()) await showStoredEvents();
  if (total > 0) dispatch(actions.changeSyncAll({ isSyncing: false }));
  const left = (await listEntries()).filter(entry => isWaiting(entry, Date.now()));
  return { total, sent, left, isDone: isDone && left.length === 0 };
}

export function* syncOfflineEvents({ payload }: Taken<'SYNC_OFFLINE_TIMESHEET'>) {
  // The user may know that the network is back, and the button must not seem dead.
  const asked = 'record' in payload ? payload.record : undefined;
  const isAsked = asked || !('isBackgroundTask' in payload && payload.isBackgroundTask);
  if (!isAsked && (yield* select(selectors.getOfflineMode))) return;
  if (isAsked)
    for (const entry of yield* call(listEntries))
      if (entry.failure && (!asked || asked.id === entry.id))
        yield* call(update, entry, { failure: undefined });
  const { total, sent, left, isDone } = yield* call(deliverAll, asked);
  // What the service refuses says so in the list. Anything else that stays there would leave the button seem dead.
  const isLeft = asked ? left.some(({ id }) => id === asked.id) : left.length > 0;
  if (isAsked && (isLeft || total === 0))
    showBriefMessage(
      getIntl().formatMessage(isLeft ? Messages.still_waiting : Messages.have_no_offline_data),
    );
  // The shown status doesn't include what was sent. As long as more is left, it can't be loaded.
  if (sent > 0 && isDone) yield* put(actions.fetchClockedShiftStatusRequest({ isInitial: true }));
}
