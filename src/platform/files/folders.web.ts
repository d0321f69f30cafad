/*
 * Keeps callers working without a file system: nothing is ever found, and changes do nothing.
 */
import type { Folders } from './folders.types';

export const folders: Folders = {
  documents: '',
  cache: '',
  async make() {},
  stat: async () => null,
  list: async () => [],
  async delete() {},
};
