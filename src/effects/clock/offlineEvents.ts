import { call } from 'typed-redux-saga';
import { getIntl, type MessageEntry } from '@/messages/catalogue';
import { Messages } from '@/messages/offlineClock';
import { type Dayjs, dayjs } from '@/services/dates/dayjs';
import { getLocalTimezone } from '@/services/dates/formats';
import { discardPhoto, openCamera, type Photo } from '@/services/device/camera';
import { notify } from '@/services/reporting/crashReporter';
import type { ClockRequest } from '@/state/clocking';
import { attempt } from '../attempt';
import { behindSpinner } from '../behindSpinner';
import { buildPlainClockRequestForm, CLOCK_MS } from './form';
import { createEntry, forget, getOwner, isOwn, keepWithPhoto, update } from './journal';
import { endOffer } from './offeredShifts';
import { type Entry, HOUR } from './rules';
import { outdateStatus, showRecorded, showStoredEvents } from './shown';
import { holdEvent } from './sync';
import type { Tap } from './tap';
import { trace } from './trace';

function refuse(tap: Tap, reason: MessageEntry, error: unknown) {
  trace('offlineFailed', String(error));
  tap.tellWhy(getIntl().formatMessage(reason));
}

/** Users who close the camera know that they haven't clocked, so there is no message. */
const takePhoto = (longestMs: number) =>
  openCamera({ useFrontCamera: true, isOffline: true, longestMs }).catch(error =>
    trace('offlineFailed', String(error)),
  );

/** When clocks are put back, an hour comes twice: only an offset tells which one. In these names, its sign is reversed. */
function findClearZone(now: Dayjs) {
  const timezone = getLocalTimezone();
  const showClock = (ms: number) =>
    dayjs(now.valueOf() + ms)
      .tz(timezone)
      .format('HH:mm');
  const isClear = ![-HOUR, HOUR].map(showClock).includes(now.format('HH:mm'));
  const hours = -now.utcOffset() / 60;
  // There are no names for half hours.
  return isClear || !Number.isInteger(hours) ? timezone : `Etc/GMT${hours < 0 ? '' : '+'}${hours}`;
}

/**
 * Writes the event down before anything else, because many put the phone away after the photo. Resolves when it is
 * stored. Its position is added later, and until then nobody sends it: what was once sent must not change.
 */
const insert = (entry: Entry, photo: Photo, payload: ClockRequest) =>
  new Promise<void>((resolve, reject) => {
    const completing = attempt(() => buildPlainClockRequestForm(payload), undefined, CLOCK_MS);
    holdEvent(entry, async () => {
      await keepWithPhoto(entry, photo.path);
      resolve();
      const data = await completing;
      if (data) await update(entry, { data });
    }).catch(reject);
  });

async function store(payload: ClockRequest, photo: Photo, repeated?: Entry) {
  const entry = createEntry(photo.takenAt, {
    state: repeated ? 'sent' : 'waiting',
    status: payload.clock_type,
    shift: payload.shift?.shift,
    data: await buildPlainClockRequestForm(payload, true),
    last: repeated?.last,
    at: repeated?.at ?? photo.takenAt.getTime(),
  });
  if (!isOwn(entry)) throw new Error('Signed out');
  const name = `${entry.user_id}_${Math.floor(photo.takenAt.getTime() / 1000)}.jpg`;
  const image = {
    name,
    mime: photo.mime,
    timezone: findClearZone(dayjs(photo.takenAt).tz(getLocalTimezone())),
  };
  await insert({ ...entry, image }, photo, payload);
  if (repeated) void forget(repeated);
  if (payload.shift && payload.clock_type === 'clock_in') endOffer(payload.shift.shift);
  trace('offlineStored', entry);
  if (!isOwn(entry)) return;
  showRecorded(entry);
  outdateStatus();
  // As long as people don't see it on the list, they tap again.
  await showStoredEvents();
}

/**
 * Takes a photo, and stores the event on the device until the service can be reached. Tells the user if that
 * fails; never throws. `repeated` is the same event, if it was sent before and may have arrived.
 */
export function* writeOfflineClock(payload: ClockRequest, tap: Tap, repeated?: Entry) {
  trace('offline');
  if (!getOwner()) return refuse(tap, Messages.offline_clock_needs_user, 'No membership');
  const photo = yield* call(() => tap.ask(takePhoto));
  if (!photo) return;
  // Goes on even if the workflow is cancelled, because an event that is stored must also be shown.
  const storing = () =>
    store(payload, photo, repeated)
      .catch(error => {
        notify(error);
        refuse(tap, Messages.offline_clock_not_kept, error);
      })
      // What is stored has a copy. If nothing is, because the device is full, the photo must go all the more.
      .finally(() => discardPhoto(photo));
  yield* behindSpinner(call(storing));
}
