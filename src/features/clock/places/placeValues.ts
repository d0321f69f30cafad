import { getIntl } from '@/messages/catalogue';
import { Messages } from '@/messages/clockPlaces';
import { Messages as Common } from '@/messages/common';
import { Messages as Lists } from '@/messages/lists';
import { Messages as Position } from '@/messages/positionUse';
import { asFlag, asName, asText } from '@/records/changeRecord';
import type { Id, Unit } from '@/state';
import { idsOf } from '@/state/rows';
import type { Shape } from '@/subjects/simpleScreens/useSimpleForm';
import { toPoint } from '@/ui/map/points';
import type { ClockPlace } from '../props';

/** What the forms of all kinds of places hold. */
export interface PlaceValues {
  readonly name?: string;
  /** A radius without its centre means nothing. */
  readonly spot: Pick<ClockPlace, 'address' | 'latitude' | 'longitude' | 'radius'>;
  readonly accessPoint: Pick<ClockPlace, 'bssid' | 'is_both_bssid_ssid'>;
  readonly ip?: string;
  readonly other_info?: string;
  readonly is_location?: boolean | number;
  readonly branch?: Unit;
  readonly others?: readonly Unit[];
  readonly department?: Unit;
  /** The service names only their ids. */
  readonly users?: readonly { readonly id: Id; readonly name?: string }[];
}

const toUnit = (id?: Id, unit?: Unit) => unit ?? (id === undefined ? undefined : { id });

function writeSpot({ address, radius, ...spot }: PlaceValues['spot']) {
  const point = toPoint(spot);
  const parts = [
    address,
    point && `${point.latitude.toFixed(5)}, ${point.longitude.toFixed(5)}`,
    `${radius} m`,
  ];
  return parts.filter(Boolean).join('; ');
}

function writeAccessPoint({ bssid, is_both_bssid_ssid }: PlaceValues['accessPoint']) {
  const isBoth = Number(is_both_bssid_ssid ?? 0) === 1;
  return `${bssid ?? ''} (${getIntl().formatMessage(isBoth ? Messages.is_both_bssid_ssid : Messages.is_ssid)})`;
}

export const placeShape: Shape<ClockPlace, PlaceValues> = {
  fields: {
    name: [Lists.name, asText],
    spot: [Common.location, writeSpot],
    accessPoint: [Messages.access_point, writeAccessPoint],
    ip: [Messages.wan_ip, asText],
    other_info: [Messages.more_info, asText],
    is_location: [Position.share_location, asFlag],
    branch: [Lists.branch, asName],
    others: 'list',
    department: [Lists.department, asName],
    users: 'list',
  },
  toValues: ({ name, address, latitude, longitude, radius, bssid, is_both_bssid_ssid, ...place }) => ({
    name,
    spot: { address, latitude, longitude, radius },
    accessPoint: { bssid, is_both_bssid_ssid },
    ip: place.ip,
    other_info: place.other_info,
    is_location: place.is_location,
    branch: toUnit(place.branch_id, place.branch_obj),
    others: place.extra_branch_obj ?? place.extra_branch_ids?.map(id => ({ id })),
    department: toUnit(place.department_id, place.department),
    users: place.user_ids?.map(id => ({ id })),
  }),
  toBody: ({ spot, accessPoint, branch, others, department, users, ...values }) => ({
    ...values,
    ...spot,
    ...accessPoint,
    branch_id: branch?.id,
    extra_branch_ids: others && idsOf(others),
    department_id: department?.id,
    department,
    user_ids: users && idsOf(users),
  }),
};
