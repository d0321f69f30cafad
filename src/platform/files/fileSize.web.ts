import type { GetFileSize } from './fileSize.types';

/** In a browser, the address is that of data in memory. */
export const getFileSize: GetFileSize = async uri => (await (await fetch(uri)).blob()).size;
