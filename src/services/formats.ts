import { getDeviceTimezone } from '@/platform/locale';
import { storage } from '@/platform/storage';
import { StorageKeys } from './storageKeys';

/** Every time that the service stores or takes is a wall clock's in this zone. */
const SERVER_TIMEZONE = 'Asia/Ho_Chi_Minh';

export const getServerTimezone = () => SERVER_TIMEZONE;

export function getLocalTimezone() {
  try {
    return getDeviceTimezone() || SERVER_TIMEZONE;
  } catch {
    return Intl.DateTimeFormat().resolvedOptions().timeZone || SERVER_TIMEZONE;
  }
}

let dateFormat = 'DD/MM/YYYY';
let timeFormat = 'HH:mm';

/** How the workplace writes days and times, as patterns of the date library. */
export const getShopDateFormat = () => dateFormat;
export const getShopTimeFormat = () => timeFormat;

/** Those of the last run hold until the service tells of the workplace again. */
export async function restoreFormats() {
  const keys = [StorageKeys.SHOP_DATE_FORMAT, StorageKeys.SHOP_TIME_FORMAT];
  const [date, time] = await Promise.all(keys.map(key => storage.getItem(key)));
  dateFormat = date || dateFormat;
  timeFormat = time || timeFormat;
}

/** The format holds at once, also when it can't be stored. */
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
