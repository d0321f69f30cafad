import dayjs from 'dayjs';
import { DAY, serverTime } from '../company/serverTime';
import type { MemberCall, Routes } from '../route';

/** In the present month events lie around today, in all others around the middle. */
function dayIn({ month = '1', year = '1970' }: MemberCall['query']) {
  const first = dayjs.utc(`${year}-${month.padStart(2, '0')}-01`);
  const today = serverTime().format(DAY);
  const middle = first.format('YYYY-MM') === today.slice(0, 7) ? dayjs.utc(today) : first.add(14, 'day');
  return (ahead: number, time = '00:00:00') => `${middle.add(ahead, 'day').format(DAY)} ${time}`;
}

/** Who has something in the calendar. */
const people = ({ company, member }: MemberCall) =>
  company.first ? [] : company.members.filter(({ shop_id }) => shop_id === member.shop_id);

const interviews = [
  { id: 1, candidate_obj: { name: 'Tôn Nữ Hoàng Phương Thảo Nguyên' } },
  { id: 2, candidate_obj: { name: 'Hoàng Mai Chi' } },
];

export const routes: Routes = {
  'GET calendar/interview-meeting': ({ company, query }) => {
    const day = dayIn(query);
    const data = (company.first ? [] : interviews).map((interview, at) => ({
      ...interview,
      id: `${query.month}-${interview.id}`,
      title: interview.candidate_obj.name,
      from_time: day(2 * at, '09:00:00'),
      to_time: day(2 * at, '09:45:00'),
    }));
    return { items: [{ data }] };
  },

  'GET calendar/birthday': call => {
    const { month = '1', year } = call.query;
    const data = people(call)
      .filter(({ user_id }) => user_id % 12 === Number(month) - 1)
      .map(({ user_id, name }) => ({
        id: user_id,
        name,
        birthday: `${year}-${month.padStart(2, '0')}-${String(1 + ((user_id * 5) % 28)).padStart(2, '0')}`,
      }));
    return { items: [{ data }] };
  },

  'GET calendar/business-trip': call => {
    const day = dayIn(call.query);
    const data = people(call)
      .slice(5, 7)
      .map(({ user_id, name }, at) => ({
        user_id,
        name,
        from_time: day(at, '08:00:00'),
        to_time: day(at + 1, '17:00:00'),
      }));
    return { items: [{ data }] };
  },

  'GET calendar/onleave': call => {
    const day = dayIn(call.query);
    const [whole, half, long] = people(call).slice(8, 11);
    const data = [
      { person: whole, from_date: day(0), to_date: day(1), total_day: 1 },
      { person: half, from_date: day(0, '13:00:00'), to_date: day(0, '17:00:00'), total_day: 0.5 },
      { person: long, from_date: day(3, '08:00:00'), to_date: day(20, '17:00:00'), total_day: 18 },
    ].flatMap(({ person, ...leave }) =>
      person ? [{ user_id: person.user_id, name: person.name, ...leave }] : [],
    );
    return { items: [{ data }] };
  },
};
