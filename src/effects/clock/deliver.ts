import { inTurn } from '@/platform/app/inTurn';
import { Form, type FormValue } from '@/platform/files/form';
import { storage } from '@/platform/storage';
import { records } from '@/platform/storage/records';
import { readServerTime } from '@/services/dates';
import { dayjs } from '@/services/dates/dayjs';
import { getLocalTimezone } from '@/services/dates/formats';
import { buildFile } from '@/services/files';
import { notify } from '@/services/reporting/crashReporter';
import { postRequest } from '@/services/rest/restClient';
import { getApiToken } from '@/services/session';
import type { TimeSheetData } from '@/state';
import { attempt } from '../attempt';
import { CLOCK_MS } from './form';
import { isOwn } from './ownEvents';
import { readStatus } from './readStatus';

const PATTERN = 'DD/MM/YYYY HH:mm:ss';

/** The time zone in which the event's time was written. The device may be in another one by now. */
const timezoneOf = ({ image }: TimeSheetData) => image.timezone ?? getLocalTimezone();

/** The same each time an event is sent: that is how the service recognises one whose reply was lost. */
async function buildForm({ data = {}, date, time, image }: TimeSheetData, photo?: string) {
  const file = photo ? await buildFile(image.name, photo, image.mime) : null;
  return new Form([
    // These fields were made by `buildPlainClockRequestForm`.
    ...(Object.entries(data) as [string, FormValue][]),
    ['time', dayjs.utc(`${date} ${time}`, PATTERN).format('YYYY-MM-DD HH:mm:ss')],
    ['image', file ?? ''],
  ]);
}

/** How far the device's clock may differ from the service's. */
const TOLERANCE_MS = 5_000;

/** Whether the service's last event is this one, which was sent once before it was stored on the device. */
async function hasArrived(event: TimeSheetData) {
  const { triedAt = 0, status, date, time } = event;
  const { data } = await readStatus();
  if (!data) throw new Error('The status had no data');
  const { clock_type, time: lastTime = '' } = data.timekeeper_log ?? {};
  const last = readServerTime(lastTime).valueOf();
  const keptAt = dayjs.tz(`${date} ${time}`, PATTERN, timezoneOf(event)).valueOf();
  return clock_type === status && last > triedAt - TOLERANCE_MS && last < keptAt + TOLERANCE_MS;
}

/** Sends the event, unless the service has it already. Returns whether the service has it now. */
async function post(event: TimeSheetData, photo?: string) {
  const isThere = !!event.triedAt && (await hasArrived(event));
  const form = await buildForm(event, photo);
  // Renews an expired token. Until then, somebody else may have signed in.
  await getApiToken();
  if (!isOwn(event)) return false;
  if (isThere) return true;
  const { data } = await postRequest('shift/clock-in-out-shift-offline', form, {
    quiet: true,
    timezone: timezoneOf(event),
    timeoutMs: CLOCK_MS,
  });
  return !!data;
}

async function settle(event: TimeSheetData) {
  const record = await records.read(event.id);
  const isSentAlready = !record;
  if (isSentAlready) return true;
  // Not a mark in the table, because whatever prevents the deletion would prevent that as well.
  const accepted = `ACCEPTED_CLOCK_${event.id}`;
  if (!(await attempt(() => storage.getItem(accepted)))) {
    if (!(await post(event, record.photo))) return false;
    await attempt(() => storage.setItem(accepted, '1'));
  }
  await attempt(async () => {
    await records.deleteForever(event.id);
    await storage.removeItem(accepted);
  });
  return true;
}

/**
 * Sends an event that is stored on the device, then deletes it. Returns whether the service has it, and never
 * rejects. This is a promise, not a workflow, because nothing may interrupt it between the two.
 */
export const deliver = (event: TimeSheetData) =>
  inTurn(`clock ${event.id}`, () => settle(event)).catch(error => {
    notify(error);
    return false;
  });
