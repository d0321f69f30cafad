import { NotSent } from '@/services/notices/failures';
import { toPinForm } from './toPinForm';

// Node reads files as browsers do.
jest.mock('@/platform/files/fileSize', () => jest.requireActual('@/platform/files/fileSize.web'));

const photo = (name: string) => ({
  path: `data:image/jpeg;base64,${btoa(name)}`,
  filename: `${name}.jpg`,
  mime: 'image/jpeg',
});
const fix = { latitude: 10.77, longitude: 106.7, accuracy: 12, timestamp: 0, mocked: false };

test('a pin names each of its photos, and ends with the position', async () => {
  const { parts } = await toPinForm({ id: 7, photos: [photo('a'), photo('b')], note: '', fix });
  expect(
    parts.map(([name, value]) => (typeof value === 'object' ? [name, value.name] : [name, value])),
  ).toEqual([
    ['timekeeper_log_id', 7],
    ['pin_type', 'image'],
    ['note', ''],
    ['image_0', 'a.jpg'],
    ['images[]', 'image_0'],
    ['image_1', 'b.jpg'],
    ['images[]', 'image_1'],
    ['location[latitude]', 10.77],
    ['location[longitude]', 106.7],
    ['location[accuracy]', 12],
    ...['altitude', 'altitudeAccuracy', 'speed', 'speedAccuracy', 'course', 'courseAccuracy'].map(name => [
      `location[${name}]`,
      -1,
    ]),
  ]);
});

test('without its photo a pin is not sent at all, and without photos it is a place', async () => {
  const lost = { ...photo('a'), path: 'blob:nothing' };
  await expect(toPinForm({ id: 7, photos: [lost], note: '' })).rejects.toThrow(NotSent);
  const { parts } = await toPinForm({ id: 7, photos: [], note: 'Kho' });
  expect(parts).toEqual([
    ['timekeeper_log_id', 7],
    ['pin_type', 'location'],
    ['note', 'Kho'],
  ]);
});
