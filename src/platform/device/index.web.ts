import { config } from '../config';
import type { Device } from './types';

type Names = readonly (readonly [name: string, mark: RegExp])[];

// The order matters: browsers also contain the names of those further down.
const browsers: Names = [
  ['Edge', /Edg/],
  ['Firefox', /Firefox|FxiOS/],
  ['Chrome', /Chrome|CriOS/],
  ['Safari', /Safari/],
];
const systems: Names = [
  ['Android', /Android/],
  ['iOS', /iPhone|iPad/],
  ['Windows', /Windows/],
  ['macOS', /Mac OS/],
  ['Linux', /Linux|CrOS/],
];
const find = (names: Names) => names.find(([, mark]) => mark.test(navigator.userAgent))?.[0] ?? '';

/** The build inserts the app's configuration here, as JSON. */
const { version = '' }: { version?: string } = JSON.parse(process.env.APP_MANIFEST ?? '{}');

const createId = () =>
  Array.from(crypto.getRandomValues(new Uint8Array(16)), byte => byte.toString(16).padStart(2, '0')).join('');

let id = '';

/** A browser that stores nothing counts as a new device after each start. */
function getDeviceId() {
  if (id) return id;
  id = createId();
  try {
    id = localStorage.getItem('DEVICE_ID') || id;
    localStorage.setItem('DEVICE_ID', id);
  } catch {}
  return id;
}

const getBundleId = () => config.APP_ID;
const getAppVersion = () => version;
/** Not a number, so that no comparison finds it too old: a page is always the newest build. */
const getBuildVersion = () => 'web';

export const device: Device = {
  getDeviceId,
  getBundleId,
  getBuildVersion,
  getAppVersion,
  getDeviceInfo: async () => ({
    imei: getDeviceId(),
    name: find(browsers),
    id: 'web',
    os: find(systems),
    osVersion: '',
    packageName: getBundleId(),
    appVersion: getAppVersion(),
    mockLocation: false,
    buildVersion: getBuildVersion(),
  }),
};
