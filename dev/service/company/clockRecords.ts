/*
 * Derives the clock events of a shift from its current times instead of storing them.
 * `clockRecordsOf` passes on only the events that have a time, and `clockRecordOf` fills in the
 * rest from the user id and from `helpersOf`, so an unchanged shift gives the same record each
 * time.
 */
import type { Company, EmployeeShift } from '.';
import { personOf } from './members';
import { createPart } from './part';

export const events = ['checkin', 'checkout'] as const;
type Event = (typeof events)[number];

/** Who has clocked somebody else, by shift and event. */
export const helpersOf = createPart(() => new Map<string, number>());
/**
 * The ids 7 and "7" both give "7 checkin". Entries must be stored under this key, or the lookup in
 * `clockRecordOf` misses them.
 */
export const helpKey = (shiftId: unknown, event: Event) => `${shiftId} ${event}`;

const devices = ['mobile', 'mobile', 'timekeeper', 'mobile', 'camera_ai', 'image'];
const workplace = { type: 'gps', name: 'Quán Nguyễn Huệ', lat: 10.7743, long: 106.7034, radius: 200 };

export function clockRecordOf(company: Company, shift: EmployeeShift, event: Event) {
  const time = shift[`${event}_time`];
  const { user_id } = shift;
  const helper = helpersOf(company).get(helpKey(shift.id, event));
  // User 5002 gets 5002 % 6 = 4, so "camera_ai", unless somebody else has clocked for them.
  const device = helper ? 'admin' : devices[user_id % devices.length];
  // Fixed by the id: user 5005 is 385 * 13, so their records carry error code 1.
  const isFake = user_id % 13 === 0;
  return {
    id: `${shift.id}${event === 'checkin' ? 1 : 2}`,
    user_id,
    name: personOf(company.members, user_id).name,
    created_user: personOf(company.members, helper ?? user_id),
    time,
    device,
    clock_type: event === 'checkin' ? 'clock_in' : 'clock_out',
    employee_shift_id: shift.id,
    employee_shift: shift,
    reason: user_id % 7 === 0 ? 'Giao hàng cho khách nên về trễ' : '',
    location: { latitude: 10.7748, longitude: 106.7029, accuracy: 14, created_at: time },
    connection_info: {
      connection_type: 'wifi',
      ssid: 'MayTrang-NV',
      bssid: '9c:53:22:0a:41:0e',
      is_fake_bssid: isFake,
    },
    option: device === 'mobile' || device === 'image' ? workplace : undefined,
    log_status: isFake ? { error_code: 1, error_message: 'Điểm truy cập không hợp lệ' } : { error_code: 0 },
    pins: [],
  };
}

/** The clock events of a shift, in order. They follow every correction of its times. */
export const clockRecordsOf = (company: Company, shift: EmployeeShift) =>
  events.filter(event => shift[`${event}_time`]).map(event => clockRecordOf(company, shift, event));
