import * as fileSystem from 'expo-file-system';
import { openDatabaseAsync } from 'expo-sqlite';
import type { ClockRecords } from './records.types';

const { File, Directory, Paths } = fileSystem;

function restart(): ClockRecords {
  jest.resetModules();
  jest.doMock('expo-file-system', () => fileSystem);
  return require('./records').records;
}

function takePhoto(content: string) {
  const photo = new File(Paths.cache, 'photo.jpg');
  photo.write(content);
  return photo.uri;
}

const clock = (user_id: string, time: string) => ({
  id: `${user_id} ${time}`,
  user_id,
  shop_id: '1',
  date: '01/02/2027',
  time,
  image: { name: `${user_id}_${time}.jpg`, mime: 'image/jpeg' },
  progress: { state: 'waiting' },
});

const countPhotos = () => new Directory(Paths.document, 'offline_image').list().length;

test('a table of an earlier shape makes way', async () => {
  const database = await openDatabaseAsync('timeSheet');
  await database.execAsync('CREATE TABLE timeSheetData (id INTEGER PRIMARY KEY, tried_at INTEGER)');
  const records = restart();
  await records.put(clock('5004', '08:00:00'));
  expect(await records.listByUser('5004')).toHaveLength(1);
});

test('clocks and their photos outlive a restart', async () => {
  const shift = { id: '7', name: "Ca 'sáng'" };
  const data = { user_id: '5001', 'location[latitude]': 10.7, clock_type: 'clock_in' };
  const first = { ...clock('5001', '09:00:00'), status: 'clock_in', shift, data };
  const before = restart();
  await before.put(first, takePhoto('first'));
  await before.put(clock('5002', '08:00:00'), takePhoto('of somebody else'));
  await before.put(clock('5001', '08:00:00'), takePhoto('second'));

  const records = restart();
  const [one, two, ...more] = await records.listByUser('5001');
  expect([one, two, more]).toMatchObject([first, clock('5001', '08:00:00'), []]);
  expect(Object.keys(one?.data ?? {})).toEqual(Object.keys(data));
  const { id = '' } = one ?? {};
  expect(await new File((await records.read(id))?.photo ?? '').text()).toBe('first');

  await records.deleteForever(id);
  expect(await records.read(id)).toBeUndefined();
  expect(await records.listByUser('5001')).toEqual([two]);
  expect(countPhotos()).toBe(2);
});

test('a record that cannot be stored leaves nothing behind, and no photo replaces another', async () => {
  const records = restart();
  const before = countPhotos();
  const broken = { ...clock('5003', '08:00:00'), date: null as never };
  await expect(records.put(broken, takePhoto('first'))).rejects.toThrow('NOT NULL');
  expect(countPhotos()).toBe(before);

  await records.put(clock('5003', '08:00:00'), takePhoto('first'));
  await expect(records.put(clock('5003', '08:00:00'), takePhoto('second'))).rejects.toThrow();
  const [kept, ...more] = await records.listByUser('5003');
  expect(more).toEqual([]);
  expect(await new File((await records.read(kept?.id ?? ''))?.photo ?? '').text()).toBe('first');
});
