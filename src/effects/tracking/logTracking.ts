import { logFile } from '@/services/reporting/log';

/** Support gets this log: it says whether somebody was followed, and never where they were. */
export const logTracking = (text: string) => void logFile(`tracking: ${text}`);
