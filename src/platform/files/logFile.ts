/*
 * Appends entries to the newest of a few numbered files, and starts the next one when that is
 * full. Nothing is remembered between calls: the folder is read each time, so the log goes on
 * after a restart.
 */
import { Directory, File, Paths } from 'expo-file-system';
import type { LogFile } from './logFile.types';

const FULL_BYTES = 524_288;
const MAX_FILES = 5;

const folder = new Directory(Paths.document, 'log');

/** From the oldest to the newest, since their names are increasing numbers. */
function files() {
  if (!folder.exists) return [];
  const found = folder.list().filter(one => one instanceof File);
  return found.sort((one, other) => one.uri.localeCompare(other.uri));
}

function startFile(after?: File) {
  const number = after ? Number.parseInt(after.name, 10) + 1 : 1;
  // After `000009.log` comes `000010.log`. Without the zeros, 10 would sort before 9 and the wrong
  // file would count as the newest.
  const file = new File(folder, `${String(number).padStart(6, '0')}.log`);
  file.create({ intermediates: true });
  return file;
}

export const logFile: LogFile = {
  async append(entry) {
    const written = files();
    const last = written.at(-1);
    // The size is checked before writing, so a file may exceed the limit by its last entry.
    const current = last && last.size < FULL_BYTES ? last : startFile(last);
    current.writeSync(`${new Date().toISOString()} ${entry}\n`, { append: true });
    if (current === last) return;
    // The new file counts too.
    for (const old of written.slice(0, 1 - MAX_FILES)) old.delete();
  },
  list: async () => files().map(({ uri }) => uri),
  async removeAll() {
    for (const file of files()) file.delete();
  },
};
