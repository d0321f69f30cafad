import { logFile } from '@/platform/files/logFile';
import { textFile } from '@/platform/files/textFile';
import { push } from '@/platform/notifications/push';
import { buildFile } from '@/services/files';

/** The newest part of the log of clock events, which also says when positions were tracked. */
const readLog = async (name: string) => {
  const newest = (await logFile.list()).at(-1);
  return newest ? buildFile(name, newest, 'txt') : null;
};

async function readPushState() {
  const state = await push.getState();
  if (!state) return null;
  const address = await textFile.write('logNotification.txt', JSON.stringify(state));
  return buildFile('logNotification', address, 'txt');
}

function chooseDiagnostics(key?: string) {
  if (key === 'no_notification_received') return readPushState();
  return readLog(key === 'time_tracking' ? 'logTimeTracking' : 'log');
}

/** What helps to find the cause of a problem. A log that can't be read doesn't keep anybody from asking for help. */
export const readDiagnostics = (key?: string) => chooseDiagnostics(key).catch(() => null);

export async function readLogText() {
  const newest = (await logFile.list()).at(-1);
  return newest ? textFile.read(newest).catch(() => '') : '';
}
