import { dayjs } from '../dates/dayjs';

export const getFileNameFromPath = (path = '') => path.slice(path.lastIndexOf('/') + 1);

/** The name under which a photo from the camera is sent. */
export const createFileNameFromPath = (path: string, now = new Date()) =>
  `file_${dayjs(now).format('DD-MM-atYYYY')}.${path.slice(path.lastIndexOf('.') + 1)}`;
