import { Form, type FormValue } from '@/platform/files/form';
import type { Fix } from '@/platform/position/types';
import { getConnectionType } from '@/services/device/connection';
import { executeGetUserLocation, isLocationGranted } from '@/services/device/position';
import { getBssid, getSSIDPromise } from '@/services/device/wifi';
import { buildFile } from '@/services/files';
import { getStore } from '@/services/store';
import { type ClockType, type EmployeeShift, type Id, selectors } from '@/state';
import type { ClockRequest } from '@/state/clocking';
import type { Tap } from './tap';

/** A clock event to send. The photo or the code is only added if the service has asked for it. */
export interface ClockEvent extends ClockRequest {
  /** The action that has asked for it. */
  readonly type: string;
  readonly tap: Tap;
  /** Chosen in the list of today's shifts, which has calls of its own. They are told nothing else. */
  readonly listed?: EmployeeShift;
  readonly image?: { readonly name: string; readonly path: string; readonly mime: string };
  readonly qrcode?: string;
}

export type PositionFields = {
  readonly [Name in ReturnType<typeof toPositionFields>[number][0]]?: number;
};

/** What is said of a clock event. */
export interface ClockFields extends PositionFields {
  readonly branch_id?: Id;
  readonly user_id?: Id;
  readonly id?: Id;
  readonly working_day?: string;
  readonly bssid?: string;
  readonly ssid?: string;
  readonly connection_type?: string;
  readonly timekeeper_device?: string;
  readonly 'location[mocked]'?: string;
  readonly employee_shift_id?: Id;
  readonly shift_week_id?: Id;
  readonly is_recommended?: number;
  readonly reason?: string;
  readonly clock_type?: ClockType;
  readonly qrcode?: string;
  readonly image?: FormValue;
}

type Field<V = string | number> = readonly [name: keyof ClockFields, value: V];

/** Leaves out fields without a value. */
const given = <V>(fields: readonly Field<V | null | undefined | ''>[]) =>
  fields.filter((field): field is Field<V> => !!field[1] || field[1] === 0);

/**
 * Reads everything at once, because the user is waiting. Only the first call may ask for the permission that
 * the others need too.
 */
async function readDevice() {
  const bssid = getBssid();
  if (!(await isLocationGranted().catch(() => false))) await bssid;
  return Promise.all([bssid, getSSIDPromise().catch(() => null), executeGetUserLocation()]);
}

/** What the platforms themselves return for an unknown value. */
const UNKNOWN = -1;

/** Where the device is, in the order that the service expects. */
export const toPositionFields = (fix: Fix) =>
  [
    ['location[latitude]', fix.latitude],
    ['location[longitude]', fix.longitude],
    ['location[accuracy]', fix.accuracy ?? UNKNOWN],
    ['location[altitude]', fix.altitude ?? UNKNOWN],
    ['location[altitudeAccuracy]', fix.altitudeAccuracy ?? UNKNOWN],
    ['location[speed]', fix.speed ?? UNKNOWN],
    ['location[speedAccuracy]', fix.speedAccuracy ?? UNKNOWN],
    ['location[course]', fix.course ?? UNKNOWN],
    ['location[courseAccuracy]', fix.courseAccuracy ?? UNKNOWN],
  ] as const;

async function readFields(
  { shift: choice, note, clock_type }: ClockRequest,
  device: Promise<Partial<Awaited<ReturnType<typeof readDevice>>>> = readDevice(),
) {
  const shift = choice?.shift;
  const state = getStore().getState();
  const [bssid, ssid, fix] = await device;
  return {
    who: given([
      ['branch_id', selectors.getUserOrganization(state)?.branch_id],
      ['user_id', selectors.getUser(state)?._id],
      ['id', shift?.id],
      ['working_day', shift?.working_day || 'today'],
      ['bssid', bssid],
      ['ssid', ssid],
      ['connection_type', getConnectionType()],
      ['timekeeper_device', 'mobile'],
    ]),
    where: fix ? ([...toPositionFields(fix), ['location[mocked]', String(fix.mocked)]] as const) : [],
    what: given([...nameShift(shift), ['reason', note], ['clock_type', clock_type]]),
  };
}

/** A shift that is only recommended is not the employee's yet, so its id has another name. */
function nameShift(shift?: EmployeeShift): readonly Field[] {
  if (!shift) return [];
  if (!shift.is_recommended) return [['employee_shift_id', shift.id]];
  return [
    ['shift_week_id', shift.id],
    ['is_recommended', 1],
  ];
}

/** The same for all clocks, with or without a photo: after that, the status tells whether one has arrived. */
export const CLOCK_MS = 15_000;

/** Empty if nobody is signed in. The service then says what is wrong. */
export async function buildClockRequestForm(event: ClockEvent) {
  const state = getStore().getState();
  if (!selectors.getUser(state) || !selectors.getUserOrganization(state)) return new Form<never>();
  const { listed, image, qrcode } = event;
  const [{ who, where, what }, photo] = await Promise.all([
    readFields(listed ? { shift: { shift: listed } } : event),
    image && buildFile(image.name, image.path, image.mime),
  ]);
  const evidence = given<FormValue>([
    ['qrcode', qrcode],
    ['image', photo],
  ]);
  return new Form([...who, ...evidence, ...where, ...(listed ? [] : what)]);
}

/** The same for an event that is stored on the device. Its fields are later sent in this order. */
export async function buildPlainClockRequestForm(
  payload: ClockRequest = {},
  isWithoutPlace = false,
): Promise<Readonly<Record<string, string | number>>> {
  const { who, where, what } = await readFields(payload, isWithoutPlace ? Promise.resolve([]) : undefined);
  return Object.fromEntries([...who, ...where, ...what]);
}
