import { type ClockPlace, findPlacesElsewhere, isWithin } from './company/clockPlaces';
import type { MemberCall } from './route';
import { signIns } from './signIns';

const WORKPLACE = { latitude: 10.7743, longitude: 106.7034, radius: 200 };

const userLocation = ({ body }: MemberCall) => ({
  latitude: body['location[latitude]'],
  longitude: body['location[longitude]'],
});

interface Demand {
  readonly isMet: (call: MemberCall) => boolean;
  /** The service sends a line break as a backslash and an "n". */
  readonly text: string;
  readonly details: (call: MemberCall) => object;
}

const demands: Readonly<Record<string, Demand>> = {
  [signIns.farFromWork]: {
    isMet: call => isWithin(call, WORKPLACE),
    text: 'Bạn đang ở ngoài nơi làm việc.\\nVui lòng đến gần hơn và thử lại.',
    details: call => ({
      list_type: ['error_gps'],
      gps_data: { target_location: WORKPLACE, user_location: userLocation(call) },
    }),
  },
  [signIns.photo]: {
    isMet: ({ body }) => !!body.image,
    text: 'Vui lòng chụp ảnh của bạn.',
    details: () => ({ is_image: 1 }),
  },
  [signIns.code]: {
    isMet: ({ body }) => !!body.qrcode,
    text: 'Vui lòng quét mã QR ở lối vào.',
    details: () => ({ is_qrcode: 1 }),
  },
  [signIns.photoOrCode]: {
    isMet: ({ body }) => !!(body.image || body.qrcode),
    text: 'Vui lòng chụp ảnh của bạn hoặc quét mã QR ở lối vào.',
    details: () => ({ is_image: 1, is_qrcode: 1 }),
  },
};

export const refusal = (message: string) => ({ error_code: 1, message });

/** Tells somebody in the wrong place how each of the right ones is recognised. */
function refuseHere(call: MemberCall, places: readonly ClockPlace[]) {
  const [gps, code, ip] = ['location', 'qrcode', 'wan-ip'].map(type => places.find(one => one.type === type));
  const wifi = places.find(({ type }) => !type);
  const ways = [
    'Bạn không được chấm công tại đây.',
    code && 'Vui lòng quét mã QR tại nơi làm việc.',
    wifi && `Vui lòng kết nối Wi-Fi "${wifi.name}".`,
    ip && 'Vui lòng dùng mạng của nơi làm việc.',
  ].flatMap(way => (way ? [call.say(way)] : []));
  return {
    ...refusal(ways.join('\\n')),
    ...(code && { is_qrcode: 1 }),
    ...(gps && {
      list_type: ['error_gps'],
      gps_data: { target_location: gps, user_location: userLocation(call) },
    }),
  };
}

/** The reply to a clock event that lacks what this person has to provide. */
export function findRefusal(call: MemberCall) {
  const demand = demands[call.member.phone];
  const places = findPlacesElsewhere(call);
  if (places.length) return refuseHere(call, places);
  if (!demand || demand.isMet(call)) return;
  return { ...refusal(call.say(demand.text)), ...demand.details(call) };
}
