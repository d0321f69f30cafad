/*
 * Wraps the first chosen file in an object URL, which keeps its data reachable until it is revoked
 * or the page closes.
 */
import { chooseFiles } from './chooseFiles';
import type { PickDocument } from './documentPicker.types';

export const pickDocument: PickDocument = async () => {
  const [file] = await chooseFiles({});
  return file && { path: URL.createObjectURL(file), filename: file.name, mime: file.type, size: file.size };
};
