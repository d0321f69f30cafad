import { personOf } from '../company/members';
import { createPart } from '../company/part';
import { serverTime } from '../company/serverTime';
import { HttpError, Refusal } from '../reply';
import type { MemberCall, Routes } from '../route';

interface Appointment {
  readonly id: number;
  readonly user_ids: readonly number[];
  /** "YYYY-MM-DD" */
  readonly date: string;
  /** Missing if it takes the whole day. */
  readonly start_time?: unknown;
}

const appointmentsOf = createPart(({ members }): Appointment[] => {
  const first = {
    id: 1,
    title: 'Họp đầu tuần',
    date: serverTime().format('YYYY-MM-DD'),
    start_time: '09:00',
    end_time: '10:00',
    note: 'Phòng họp tầng 2',
    color: { value: '#43A047', name: 'Xanh' },
    user_ids: members.slice(0, 2).map(({ user_id }) => user_id),
  };
  return [first];
});

function read({ body, member }: MemberCall) {
  if (member.client_role !== 'MANAGER') throw new Refusal(403, 'Bạn không có quyền thực hiện thao tác này.');
  if (!body.title) throw new Refusal(400, 'Vui lòng nhập tiêu đề.');
  const user_ids = (body.user_ids as unknown[]).map(Number);
  if (!user_ids.length) throw new Refusal(400, 'Vui lòng chọn nhân viên.');
  return { ...body, date: String(body.date), user_ids };
}

function placeOf({ company, body }: MemberCall) {
  const at = appointmentsOf(company).findIndex(({ id }) => id === Number(body.id));
  if (at < 0) throw new HttpError(404);
  return at;
}

const startOf = ({ date, start_time = '' }: Appointment) => `${date} ${start_time}`;

const show = ({ company }: MemberCall, { user_ids, date, ...appointment }: Appointment) => ({
  ...appointment,
  date: `${date} 00:00:00`,
  user_obj: user_ids.map(id => personOf(company.members, id)),
});

export const routes: Routes = {
  'GET work-schedule/list': call => {
    const { user_id, firstDay = '', lastDay = '9' } = call.query;
    const found = appointmentsOf(call.company)
      .filter(({ user_ids }) => user_ids.includes(Number(user_id)))
      .filter(({ date }) => firstDay <= date && date <= lastDay)
      .sort((one, other) => startOf(one).localeCompare(startOf(other)))
      .map(appointment => show(call, appointment));
    return { todo_list: Object.groupBy(found, ({ date }) => date) };
  },
  'POST work-schedule/create': call => {
    const all = appointmentsOf(call.company);
    const appointment = { ...read(call), id: Math.max(0, ...all.map(({ id }) => id)) + 1 };
    all.push(appointment);
    return show(call, appointment);
  },
  'POST work-schedule/update': call => {
    const appointment = { ...read(call), id: Number(call.body.id) };
    appointmentsOf(call.company)[placeOf(call)] = appointment;
    return show(call, appointment);
  },
  'POST work-schedule/delete': call => {
    appointmentsOf(call.company).splice(placeOf(call), 1);
    return {};
  },
};
