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
  readonly english: string;
  readonly vietnamese: string;
  readonly details: (call: MemberCall) => object;
}

const demands: Readonly<Record<string, Demand>> = {
  [signIns.farFromWork]: {
    isMet: call => isWithin(call, WORKPLACE),
    english: 'You are not at your workplace.\\nMove closer and try again.',
    vietnamese: 'Bạn đang ở ngoài nơi làm việc.\\nVui lòng đến gần hơn và thử lại.',
    details: call => ({
      list_type: ['error_gps'],
      gps_data: { target_location: WORKPLACE, user_location: userLocation(call) },
    }),
  },
  [signIns.photo]: {
    isMet: ({ body }) => !!body.image,
    english: 'Please add a photo of yourself.',
    vietnamese: 'Vui lòng chụp ảnh của bạn.',
    details: () => ({ is_image: 1 }),
  },
  [signIns.code]: {
    isMet: ({ body }) => !!body.qrcode,
    english: 'Please scan the code at the entrance.',
    vietnamese: 'Vui lòng quét mã QR ở lối vào.',
    details: () => ({ is_qrcode: 1 }),
  },
  [signIns.photoOrCode]: {
    isMet: ({ body }) => !!(body.image || body.qrcode),
    english: 'Please add a photo of yourself or scan the code at the entrance.',
    vietnamese: 'Vui lòng chụp ảnh của bạn hoặc quét mã QR ở lối vào.',
    details: () => ({ is_image: 1, is_qrcode: 1 }),
  },
};

export const refusal = ({ isVietnamese }: MemberCall, english: string, vietnamese: string) => ({
  error_code: 1,
  message: isVietnamese ? vietnamese : english,
});

/** Tells somebody in the wrong place how each of the right ones is recognised. */
function refuseHere(call: MemberCall, places: readonly ClockPlace[]) {
  const [gps, code, ip] = ['location', 'qrcode', 'wan-ip'].map(type => places.find(one => one.type === type));
  const wifi = places.find(({ type }) => !type);
  const ways = [
    ['You may not clock in or out here.', 'Bạn không được chấm công tại đây.'],
    code && ['Please scan the code at your workplace.', 'Vui lòng quét mã QR tại nơi làm việc.'],
    wifi && [`Please connect to the Wi-Fi "${wifi.name}".`, `Vui lòng kết nối Wi-Fi "${wifi.name}".`],
    ip && ['Please use the network of your workplace.', 'Vui lòng dùng mạng của nơi làm việc.'],
  ].flatMap(way => (way ? [way] : []));
  const [english = '', vietnamese = ''] = [0, 1].map(at => ways.map(way => way[at]).join('\\n'));
  return {
    ...refusal(call, english, vietnamese),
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
  return { ...refusal(call, demand.english, demand.vietnamese), ...demand.details(call) };
}
