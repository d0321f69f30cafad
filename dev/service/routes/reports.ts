import dayjs from 'dayjs';
import { DAY, serverTime } from '../company/serverTime';
import { type Person, peopleOf, type Work, workOf } from '../company/work';
import type { MemberCall, Routes } from '../route';

/** One series of a report by day: its name, and what a shift adds to it. */
type Series = readonly [name: string, read: (work: Work) => number];

const count = (is: (work: Work) => boolean) => (work: Work) => (is(work) ? 1 : 0);
const round = (value: number) => Math.round(value * 100) / 100;

function daysBetween(from: string, to: string) {
  const length = Math.min(366, dayjs(to).diff(from, 'day') + 1);
  return Array.from({ length }, (_, at) => dayjs(from).add(at, 'day').format(DAY));
}

/** Without a period it is the week until today. */
function byDay(...series: readonly Series[]) {
  return (call: MemberCall) => {
    const today = serverTime();
    const { first_day = today.subtract(6, 'day').format(DAY), last_day = today.format(DAY) } = call.query;
    const work = workOf(call, first_day, last_day);
    const names = series.map(([name], at) => [`data${at + 1}`, name]);
    const values = series.map(([, read], at) => [
      `data${at + 1}`,
      daysBetween(first_day, last_day).map(day => [
        dayjs.tz(day, 'Asia/Ho_Chi_Minh').unix(),
        round(work.filter(one => one.day === day).reduce((sum, one) => sum + read(one), 0)),
      ]),
    ]);
    return { ...Object.fromEntries(values), info: Object.fromEntries(names) };
  };
}

/** Everybody clocks with the same kind of device each time. */
const uses = (device: number) => count(({ isClockedIn, person }) => isClockedIn && person.id % 3 === device);

const ageOf = ({ birthday = '' }: Person) => serverTime().diff(birthday, 'year');
const ages = ['Dưới 25', '25 - 34', '35 - 44', 'Từ 45'];
const ageGroupOf = (person: Person) => ages[[25, 35, 45].filter(age => ageOf(person) >= age).length] ?? '';
const genderOf = ({ isWoman }: Person) => (isWoman ? 'Nữ' : 'Nam');
const contractOf = ({ id }: Person) =>
  id % 5 ? 'Hợp đồng lao động không xác định thời hạn' : 'Hợp đồng thử việc';
const qualificationOf = ({ id }: Person) => ['Đại học', 'Cao đẳng', 'Trung học phổ thông'][id % 3] ?? '';

const shares = (read: (person: Person) => string) => (call: MemberCall) => {
  const names = peopleOf(call).map(read);
  const items = [...new Set(names)].sort().map(name => ({
    name,
    total: names.filter(one => one === name).length,
  }));
  return { items };
};

function toRow(person: Person) {
  const { name, position, department, branch_obj, birthday = '' } = person;
  const born = dayjs(birthday);
  return {
    name,
    position,
    department,
    branch: branch_obj?.name,
    age: ageOf(person),
    gender: genderOf(person),
    contract: contractOf(person),
    birthday_extra: { day: born.date(), month: born.month() + 1, year: born.year() },
  };
}
const rows = (call: MemberCall) => peopleOf(call).map(toRow);

export const routes: Routes = {
  'GET report/clock-tab/employee-clock': byDay(
    ['Vào ca', count(({ isClockedIn }) => isClockedIn)],
    ['Ra ca', count(({ isClockedOut }) => isClockedOut)],
  ),
  'GET report/clock-tab/device-clock': byDay(
    ['Điện thoại', uses(0)],
    ['Máy chấm công', uses(1)],
    ['Camera AI', uses(2)],
  ),
  'GET report/clock-tab/clock-late-soon': byDay(
    ['Đi muộn', count(({ late }) => late > 0)],
    ['Về sớm', count(({ early }) => early > 0)],
  ),
  'GET report/clock-tab/not-clock-in-out': byDay(
    ['Không vào ca', count(({ isMissingIn }) => isMissingIn)],
    ['Không ra ca', count(({ isMissingOut }) => isMissingOut)],
  ),
  'GET report/timesheet-tab/working-hours': byDay(
    ['Giờ công tiêu chuẩn', ({ planned }) => planned],
    ['Giờ công thực tế', ({ worked }) => worked],
  ),
  'GET report/timesheet-tab/working-day': byDay(
    ['Công chuẩn', ({ planned }) => planned / 8],
    ['Công thực tế', ({ worked }) => worked / 8],
  ),
  'GET report/timesheet-tab/working-overtime': byDay(
    ['Số giờ làm thêm', ({ over }) => over],
    ['Số người làm thêm', count(({ over }) => over > 0)],
  ),

  'GET report/employee-tab/age-profile': shares(ageGroupOf),
  'GET report/employee-tab/gender': shares(genderOf),
  'GET report/employee-tab/qualification': shares(qualificationOf),
  'GET report/employee-tab/contract': shares(contractOf),
  'GET report/employee-tab/age-profile-user': rows,
  'GET report/employee-tab/birthday-user': rows,
  'GET report/employee-tab/gender-user': rows,
  'GET report/employee-tab/contract-user': call => ({ items: rows(call) }),
};
