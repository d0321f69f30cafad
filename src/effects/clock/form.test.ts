import { legacy_createStore as createStore } from 'redux';
import type { FormValue } from '@/platform/files/form';
import { position } from '@/platform/position';
import { setStore } from '@/services/store';
import { actions, type EmployeeShift, type Organization, rootReducer } from '@/state';
import { buildClockRequestForm, buildPlainClockRequestForm, type ClockEvent } from './form';

jest.mock('@/platform/files/fileSize', () => jest.requireActual('@/platform/files/fileSize.web'));
jest.mock('@/platform/position', () => ({ position: { permission: {}, read: jest.fn() } }));
jest.mock('@/platform/network/wifi', () => ({
  wifi: { needsPosition: true, read: async () => ({ ssid: 'Cà phê', bssid: 'a:b:c:d:e:f' }) },
}));

jest.mock('@/services/notices/ask', () => ({ ask: async () => true }));

const membership = { organization_id: 1, shop_id: 1, user_id: 5001, branch_id: 11, user: { _id: '5001' } };
const shift: EmployeeShift = { id: 7, working_day: '2026-03-02' };
const image = { name: 'an.jpg', path: `data:image/jpeg;base64,${btoa('photo')}`, mime: 'image/jpeg' };

function signIn(organization?: Organization) {
  const store = createStore(rootReducer);
  if (organization) store.dispatch(actions.setUserOrganization(organization));
  setStore(store);
}

function allowPosition(answer: 'granted' | 'denied' | 'blocked') {
  let status = answer;
  position.permission.check = async () => status;
  position.permission.request = jest.fn(async () => {
    // The system's own question stays open for a while.
    await new Promise(resolve => setTimeout(resolve, 20));
    status = 'granted';
    return status;
  });
  jest.mocked(position.read).mockResolvedValue({ latitude: 10.77, longitude: 0, timestamp: 0, mocked: true });
}

beforeEach(() => {
  signIn(membership);
  allowPosition('granted');
});

const who = [
  ['branch_id', 11],
  ['user_id', '5001'],
] as const;
const device = [
  ['bssid', '0a:0b:0c:0d:0e:0f'],
  ['ssid', 'Cà phê'],
  ['connection_type', 'unknown'],
  ['timekeeper_device', 'mobile'],
] as const;
const place = [
  ['location[latitude]', 10.77],
  ['location[longitude]', 0],
  ['location[accuracy]', -1],
  ['location[altitude]', -1],
  ['location[altitudeAccuracy]', -1],
  ['location[speed]', -1],
  ['location[speedAccuracy]', -1],
  ['location[course]', -1],
  ['location[courseAccuracy]', -1],
  ['location[mocked]', 'true'],
] as const;
const today = [
  ['id', 7],
  ['working_day', '2026-03-02'],
] as const;

type Parts = readonly (readonly [string, FormValue | object])[];
const clock_type = 'clock_in';
const build = (event: Partial<ClockEvent>) => buildClockRequestForm(event as ClockEvent);

test.each<[string, Partial<ClockEvent>, Parts]>([
  [
    'a shift of one’s own',
    { shift: { shift }, clock_type, note: 'Kẹt xe' },
    [
      ...who,
      ...today,
      ...device,
      ...place,
      ['employee_shift_id', 7],
      ['reason', 'Kẹt xe'],
      ['clock_type', clock_type],
    ],
  ],
  [
    'a recommended shift, with a photo and a code',
    { shift: { shift: { ...shift, is_recommended: 1 } }, clock_type, image, qrcode: 'GATE-1' },
    [
      ...who,
      ...today,
      ...device,
      ['qrcode', 'GATE-1'],
      ['image', expect.objectContaining({ name: 'an.jpg', type: 'image/jpeg' })],
      ...place,
      ['shift_week_id', 7],
      ['is_recommended', 1],
      ['clock_type', clock_type],
    ],
  ],
  [
    'no shift',
    { clock_type },
    [...who, ['working_day', 'today'], ...device, ...place, ['clock_type', clock_type]],
  ],
  ['the older way', { listed: shift }, [...who, ...today, ...device, ...place]],
])('the form for %s', async (_, event, parts) => {
  expect((await build(event)).parts).toEqual(parts);
});

test('the plain form has the same fields in the same order, except the photo and the code', async () => {
  const payload = { shift: { shift }, clock_type } as const;
  const { parts } = await build({ ...payload, image, qrcode: 'GATE-1' });
  const plain = parts.filter(([name]) => name !== 'image' && name !== 'qrcode');
  expect(Object.entries(await buildPlainClockRequestForm(payload))).toEqual(plain);
});

test('permission is asked for once, and then the position is read', async () => {
  allowPosition('denied');
  const form = await build({ clock_type });
  expect(position.permission.request).toHaveBeenCalledTimes(1);
  expect(form.get('location[latitude]')).toBe(10.77);
});

test('values that can’t be read are left out', async () => {
  allowPosition('blocked');
  const lost = { ...image, path: 'file:///gone.jpg' };
  const { parts } = await build({ listed: shift, image: lost });
  expect(parts).toEqual([...who, ...today, ...device.slice(1)]);
});

test('without a user the form is empty, and the plain one is not', async () => {
  signIn();
  expect((await build({ listed: shift })).parts).toEqual([]);
  expect(await buildPlainClockRequestForm()).toMatchObject({ working_day: 'today' });
});
