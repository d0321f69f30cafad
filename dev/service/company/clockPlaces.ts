import type { MemberCall } from '../route';
import { shopOf } from '../shop';
import { profileOf } from '../staff';
import { createPart } from './part';

export interface ClockPlace extends Readonly<Record<string, unknown>> {
  readonly id: number;
}

/** Where clocking is allowed. While there is no place for somebody, they may clock everywhere. */
export const placesOf = createPart((): ClockPlace[] => []);

/** What every caller's address looks like from outside. */
export const PUBLIC_IP = '203.0.113.7';

const METRES_PER_DEGREE = 111_320;

export function isWithin(
  call: MemberCall,
  { latitude, longitude, radius }: Readonly<Record<string, unknown>>,
) {
  const north = Number(call.body['location[latitude]']) - Number(latitude);
  const across = Number(call.body['location[longitude]']) - Number(longitude);
  const east = across * Math.cos((Number(latitude) * Math.PI) / 180);
  return Math.hypot(north, east) * METRES_PER_DEGREE <= Number(radius);
}

function matches(call: MemberCall, place: ClockPlace) {
  const { body } = call;
  const { type, name, bssid, ip, qrcode_data } = place;
  if (type === 'location') return isWithin(call, place);
  if (type === 'wan-ip') return ip === PUBLIC_IP;
  if (type === 'qrcode')
    return body.qrcode === (qrcode_data as { qrcode_id?: string } | undefined)?.qrcode_id;
  return body.ssid === name && (Number(place.is_both_bssid_ssid ?? 0) === 0 || body.bssid === bssid);
}

const holds = (ids: unknown, id: unknown) => Array.isArray(ids) && ids.some(one => `${one}` === `${id}`);

function appliesTo(call: MemberCall, { branch_id, extra_branch_ids, department_id, user_ids }: ClockPlace) {
  const { company, member } = call;
  if (Array.isArray(user_ids) && user_ids.length) return holds(user_ids, member.user_id);
  const own = profileOf(company, shopOf(call), member).department_id;
  if (department_id && `${department_id}` !== `${own}`) return false;
  return `${branch_id}` === `${member.branch_id}` || holds(extra_branch_ids, member.branch_id);
}

/** Where the caller would have to clock instead. Nowhere else if this is one of their places, or if they have none. */
export function findPlacesElsewhere(call: MemberCall) {
  const places = placesOf(call.company).filter(place => appliesTo(call, place));
  return places.some(place => matches(call, place)) ? [] : places;
}
