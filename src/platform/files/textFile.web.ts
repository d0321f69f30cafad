/*
 * Holds each text in memory under a new address; the name isn't used.
 */
import type { TextFile } from './textFile.types';

export const textFile: TextFile = {
  write: async (_, text) => URL.createObjectURL(new Blob([text], { type: 'text/plain' })),
  read: async uri => (await fetch(uri)).text(),
};
