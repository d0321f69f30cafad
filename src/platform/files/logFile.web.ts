import type { LogFile } from './logFile.types';

const MAX_LENGTH = 524_288;

let text = '';
let address = '';

/** Only the newest entries are kept, and only while the page is open. */
export const logFile: LogFile = {
  async append(entry) {
    text = `${text}${new Date().toISOString()} ${entry}\n`.slice(-MAX_LENGTH);
  },
  async list() {
    URL.revokeObjectURL(address);
    if (!text) return [];
    address = URL.createObjectURL(new Blob([text]));
    return [address];
  },
  async removeAll() {
    text = '';
  },
};
