import { logFile } from '@/platform/files/logFile';
import { textFile } from '@/platform/files/textFile';
import { push } from '@/platform/notifications/push';
import { buildFile } from '@/services/files';

/** The newest part of the log of clock events. */
const readClockLog = async () => {
  const newest = (await logFile.list()).at(-1);
  return newest ? buildFile('log', newest, 'txt') : null;
};

async function readPushState() {
  const state = await push.getState();
  if (!state) return null;
  const address = await textFile.write('logNotification.txt', JSON.stringify(state));
  return buildFile('logNotification', address, 'txt');
}

/** What helps to find the cause of a problem. A log that can't be read doesn't keep anybody from asking for help. */
export const readDiagnostics = (key?: string) =>
  (key === 'no_notification_received' ? readPushState() : readClockLog()).catch(() => null);

export async function readLogText() {
  const newest = (await logFile.list()).at(-1);
  return newest ? textFile.read(newest).catch(() => '') : '';
}
