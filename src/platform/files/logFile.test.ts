/*
 * Runs the log against the file system, through filling, replacing and removing files. The first
 * test expects an empty log, so it must come first.
 */
import { File } from 'expo-file-system';
import { logFile } from './logFile';

const FULL = 524_288;
const sizes = async () => (await logFile.list()).map(path => new File(path).size);
const fill = () => logFile.append('x'.repeat(FULL));

test('a full file is closed, the newest stands last, and the oldest goes', async () => {
  expect(await logFile.list()).toEqual([]);
  await logFile.append('first');
  await logFile.append('second');
  // The current file is still below the limit, so this entry joins it; only the next one starts a
  // new file.
  await fill();
  await logFile.append('after the full one');

  const [full = '', current = ''] = await logFile.list();
  expect(await new File(full).text()).toMatch(/^\S+ first\n\S+ second\n\S+ x+\n$/);
  expect(await new File(current).text()).toMatch(/^\S+ after the full one\n$/);

  // The first round fills the second file and each later one starts another, up to number 13.
  // Numbers 9 to 13 remain, each above the limit because of its time stamp.
  for (let times = 0; times < 12; times++) await fill();
  const kept = await logFile.list();
  expect(kept).toHaveLength(5);
  expect(kept).not.toContain(full);
  expect(Math.min(...(await sizes()))).toBeGreaterThan(FULL);
});

test('after a report was sent the log goes on', async () => {
  await logFile.removeAll();
  expect(await logFile.list()).toEqual([]);
  await logFile.append('anew');
  expect(await logFile.list()).toHaveLength(1);
});
