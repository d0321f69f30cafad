/*
 * Looks the file up and throws if it is missing, so that callers get a rejection instead of a
 * size.
 */
import { File } from 'expo-file-system';
import type { GetFileSize } from './fileSize.types';

export const getFileSize: GetFileSize = async uri => {
  const { exists, size } = new File(uri);
  if (!exists) throw new Error('There is no such file');
  return size;
};
