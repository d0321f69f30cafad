import { Form, type FormValue } from '@/platform/files/form';
import { records } from '@/platform/storage/records';
import { dayjs } from '@/services/dates/dayjs';
import { getLocalTimezone } from '@/services/dates/formats';
import { buildFile } from '@/services/files';
import { notify } from '@/services/reporting/crashReporter';
import { postRequest, RestError } from '@/services/rest/restClient';
import { getApiToken } from '@/services/session';
import type { TimeSheetData } from '@/state';
import { CLOCK_MS, type ClockFields } from './form';
import { discard, holdEvent, isAccepted, isOwn } from './ownEvents';
import { isRefusal, wordsOf } from './refusal';
import { findRefusal, noteFailure } from './refusedEvents';
import { closeClock, findLastClock } from './sentClock';

const PATTERN = 'DD/MM/YYYY HH:mm:ss';

/** The same each time an event is sent: that is how the service recognises one whose reply was lost. */
async function buildForm({ data = {}, date, time, image }: TimeSheetData, photo?: string) {
  const file = photo ? await buildFile(image.name, photo, image.mime) : null;
  return new Form([
    // These fields were made by `buildPlainClockRequestForm`.
    ...(Object.entries(data) as [keyof ClockFields, FormValue][]),
    ['time', dayjs.utc(`${date} ${time}`, PATTERN).format('YYYY-MM-DD HH:mm:ss')],
    ['image', file ?? ''],
  ]);
}

async function post(event: TimeSheetData, photo?: string) {
  const form = await buildForm(event, photo);
  // Renews an expired token. Until then, somebody else may have signed in.
  await getApiToken();
  if (!isOwn(event)) throw new Error('Somebody else has signed in');
  const { data } = await postRequest('shift/clock-in-out-shift-offline', form, {
    quiet: true,
    // The device may be in another time zone by now than when the event's time was written.
    timezone: event.image.timezone ?? getLocalTimezone(),
    timeoutMs: CLOCK_MS,
  });
  if (!data) throw new RestError(wordsOf({}), {});
  if (isRefusal(data)) throw new RestError(wordsOf(data), { error_code: Number(data.error_code) || 1 });
}

async function send(event: TimeSheetData) {
  const record = await records.read(event.id);
  const isSentAlready = !record;
  if (isSentAlready) return;
  const last = await findLastClock();
  const isTried = event.triedAt !== undefined && last?.triedAt === event.triedAt;
  // After this one, the service's last record could no longer tell whether another clock has arrived.
  if (last && !isTried && last.isThere === undefined) await closeClock(last, false);
  if (!isAccepted(event.id) && !(isTried && last?.isThere))
    await post({ ...event, data: record.data as TimeSheetData['data'] }, record.photo);
  if (last && isTried) await closeClock(last, true);
  await discard(event.id);
}

/**
 * Sends an event that is stored on the device, then deletes it. Never rejects: "lost" means that nothing else may
 * be sent. This is a promise, not a workflow, because nothing may interrupt it between the two.
 */
export const deliver = (event: TimeSheetData): Promise<'sent' | 'refused' | 'lost'> =>
  holdEvent(event, () => send(event)).then(
    () => 'sent',
    error => {
      notify(error);
      if (!noteFailure(event, error)) return 'lost';
      // After another event, the service's last record could no longer tell whether this one had arrived.
      return event.triedAt && !findRefusal(event) ? 'lost' : 'refused';
    },
  );
