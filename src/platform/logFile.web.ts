import type { LogFile } from './logFile.types';

const MOST = 524_288;

let text = '';
let address = '';

/** Browsers keep the newest entries for as long as the page is open. */
export const logFile: LogFile = {
  async append(entry) {
    text = `${text}${new Date().toISOString()} ${entry}\n`.slice(-MOST);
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
