import dayjs from 'dayjs';
import timezone from 'dayjs/plugin/timezone';
import utc from 'dayjs/plugin/utc';

dayjs.extend(utc);
dayjs.extend(timezone);

export const SERVER_ZONE = 'Asia/Ho_Chi_Minh';
export const DAY = 'YYYY-MM-DD';
export const DAY_TIME = 'YYYY-MM-DD HH:mm:ss';

export const serverTime = (now = new Date()) => dayjs(now).tz(SERVER_ZONE);

/** Converts a wall-clock time in another time zone. */
export const fromZone = (time: string, zone: string) => dayjs.tz(time, zone).tz(SERVER_ZONE);
