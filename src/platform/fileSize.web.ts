import type { GetFileSize } from './fileSize.types';

/** Pages know no files, only addresses of what they hold in memory. */
export const getFileSize: GetFileSize = async uri => (await (await fetch(uri)).blob()).size;
