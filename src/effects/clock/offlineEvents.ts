import { call } from 'typed-redux-saga';
import { getIntl, type MessageEntry } from '@/messages/catalogue';
import { Messages } from '@/messages/offlineClock';
import { records } from '@/platform/storage/records';
import { dayjs } from '@/services/dates/dayjs';
import { getLocalTimezone } from '@/services/dates/formats';
import { discardPhoto, openCamera, type Photo } from '@/services/device/camera';
import { announce } from '@/services/notices/announce';
import { notify } from '@/services/reporting/crashReporter';
import { getStore } from '@/services/store';
import { actions, selectors, type TimeSheetData } from '@/state';
import { type ClockRequest, opposite } from '@/state/clocking';
import { behindSpinner } from '../behindSpinner';
import { buildPlainClockRequestForm } from './form';
import { getOwner, isOwn } from './ownEvents';
import { findOutcome, type SentClock } from './sentClock';
import { showStoredEvents } from './shownEvents';
import { expectRepetition, outdateStatus, showRecorded } from './shownStatus';
import { trace } from './trace';
import { whileSending } from './underWay';

function refuse(reason: MessageEntry, error: unknown) {
  trace('offlineFailed', String(error));
  announce(getIntl().formatMessage(reason));
}

/** Users who close the camera know that they haven't clocked, so there is no message. */
const takePhoto = () =>
  openCamera({ useFrontCamera: true, isOffline: true }).catch(error => trace('offlineFailed', String(error)));

/** The status may have come while the user was busy with the photo. Nobody clocks in twice in a row. */
function isShownAsRecorded({ clock_type }: ClockRequest) {
  const state = getStore().getState();
  const isCertain =
    !selectors.isClockStatusOutdated(state) &&
    Object.keys(selectors.getOfflineTimeSheetData(state)).length === 0;
  return (
    isCertain && !!clock_type && selectors.getClockInOutStatus(state)?.clock_type === opposite[clock_type]
  );
}

async function store(payload: ClockRequest, photo: Photo, repeated?: SentClock) {
  const owner = getOwner();
  if (!owner) throw new Error('Signed out');
  // Taken now, like the time on the photo, because finding the position may take a while.
  const timezone = getLocalTimezone();
  const now = dayjs().tz(timezone);
  const data = await buildPlainClockRequestForm(payload);
  const event = {
    ...owner,
    date: now.format('DD/MM/YYYY'),
    time: now.format('HH:mm:ss'),
    status: payload.clock_type,
    shift: payload.shift?.shift,
    data,
    image: { name: `${owner.user_id}_${now.unix()}.jpg`, mime: photo.mime, timezone },
    triedAt: repeated?.triedAt,
  };
  if (repeated && (await findOutcome(repeated))) return showRecorded(repeated);
  if (isShownAsRecorded(payload)) return;
  await records.insert(event, photo.path);
  expectRepetition();
  trace('offlineStored', event);
  if (isOwn(event)) await show(event);
}

/** What is stored has a copy of the photo. If nothing is, because the device is full, the photo must go all the more. */
const keep = (payload: ClockRequest, photo: Photo, repeated?: SentClock) =>
  store(payload, photo, repeated).finally(() => discardPhoto(photo));

/**
 * Until the service can be asked again, the opposite event is taken to be the next one. Resolves when the event is
 * on the list: as long as people don't see it, they tap again.
 */
async function show({ status, shift }: Pick<TimeSheetData, 'status' | 'shift'>) {
  const { dispatch } = getStore();
  const clock_type = status && opposite[status];
  if (clock_type)
    dispatch(actions.fetchClockedShiftStatusSuccess({ data: { current_employee_shift: shift, clock_type } }));
  outdateStatus();
  await showStoredEvents();
}

/**
 * Takes a photo, and stores the event on the device until the service can be reached. Tells the user if that
 * fails; never throws. Returns whether it is done. `repeated` is the same event, if it was sent before and may have arrived.
 */
export function* writeOfflineClock(payload: ClockRequest, repeated?: SentClock) {
  trace('offline');
  if (!getOwner()) return refuse(Messages.offline_clock_needs_user, 'No membership');
  const photo = yield* call(takePhoto);
  if (!photo) return;
  // Goes on even if the workflow is cancelled, because an event that is stored must also be shown.
  const keeping = () =>
    whileSending(() => keep(payload, photo, repeated)).then(
      () => true,
      error => {
        notify(error);
        refuse(Messages.offline_clock_not_kept, error);
      },
    );
  return yield* behindSpinner(call(keeping));
}
