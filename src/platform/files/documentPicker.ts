/*
 * Reduces the system picker's answer to its first file, or undefined if there is none.
 */
import { getDocumentAsync } from 'expo-document-picker';
import type { PickDocument } from './documentPicker.types';
import { getFileSize } from './fileSize';

export const pickDocument: PickDocument = async () => {
  const { assets } = await getDocumentAsync();
  const [picked] = assets ?? [];
  if (!picked) return;
  // The default is evaluated only if the picker gave no size, so the file is looked up just then.
  const { uri, name, mimeType = '', size = await getFileSize(uri) } = picked;
  return { path: uri, filename: name, mime: mimeType, size };
};
