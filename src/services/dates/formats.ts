import { getDeviceTimezone } from '@/platform/device/locale';
import { storage } from '@/platform/storage';
import { StorageKeys } from '../storageKeys';

/** The service stores and expects all times as wall-clock times in this zone. */
const SERVER_TIMEZONE = 'Asia/Ho_Chi_Minh';

export const getServerTimezone = () => SERVER_TIMEZONE;

function readDeviceTimezone() {
  try {
    return getDeviceTimezone();
  } catch {
    return Intl.DateTimeFormat().resolvedOptions().timeZone;
  }
}

/** Many systems still know the zone of the service by its former name. */
export function getLocalTimezone() {
  const zone = readDeviceTimezone();
  return zone && zone !== 'Asia/Saigon' ? zone : SERVER_TIMEZONE;
}

const usual = ['DD/MM/YYYY', 'HH:mm'] as const;
let [dateFormat, timeFormat]: readonly [string, string] = usual;
const keys = [StorageKeys.SHOP_DATE_FORMAT, StorageKeys.SHOP_TIME_FORMAT];

/** The workplace's formats for dates and times, as patterns for dayjs. */
export const getShopDateFormat = () => dateFormat;
export const getShopTimeFormat = () => timeFormat;

/** Restores the formats of the last run, which are used until the service has sent the current ones. */
export async function restoreFormats() {
  const [date, time] = await Promise.all(keys.map(key => storage.getItem(key)));
  dateFormat = date || dateFormat;
  timeFormat = time || timeFormat;
}

/** The new format applies at once, even if it can't be stored. */
export async function setDateFormat(format: string) {
  dateFormat = format;
  await storage.setItem(StorageKeys.SHOP_DATE_FORMAT, format);
  return format;
}

export async function setTimeFormat(format: string) {
  timeFormat = format;
  await storage.setItem(StorageKeys.SHOP_TIME_FORMAT, format);
  return format;
}

/** The next workplace may name none of its own. */
export async function forgetFormats() {
  [dateFormat, timeFormat] = usual;
  await Promise.all(keys.map(key => storage.removeItem(key)));
}
