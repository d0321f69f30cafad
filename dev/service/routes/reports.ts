/*
 * Works out reports on attendance, hours and staff on each request and stores nothing. The reports
 * on time take the entries of `workOf` for a span of days, filter them and add them up, while
 * those on staff start from `peopleOf`. `byDay` and `shares` run once, as the routes are built,
 * and return the handlers that answer the calls.
 */
import dayjs from 'dayjs';
import { DAY, fromZone, SERVER_ZONE, serverTime } from '../company/serverTime';
import { daysBetween } from '../company/slots';
import { byPerson, type Person, peopleOf, round, type Work, workOf } from '../company/work';
import type { MemberCall, Routes } from '../route';

/** One series of a report by day: its name, and what a shift adds to it. */
type Series = readonly [name: string, read: (work: Work) => number];

/**
 * Turns a yes or no into 1 or 0, so that `byDay` can add up a number of entries in the same way as
 * hours.
 */
const count = (is: (work: Work) => boolean) => (work: Work) => (is(work) ? 1 : 0);

/** Without a period it is the week until today. */
function byDay(...series: readonly Series[]) {
  return (call: MemberCall) => {
    const today = serverTime();
    // Going back 6 days gives 7 points, because today counts too.
    const { first_day = today.subtract(6, 'day').format(DAY), last_day = today.format(DAY) } = call.query;
    const work = workOf(call, first_day, last_day);
    // `info` names the series under the same keys as the values: `data1` is the first series,
    // `data2` the second.
    const names = series.map(([name], at) => [`data${at + 1}`, name]);
    // A point is the day in Unix seconds and its total. A day without work still gets a point,
    // with 0.
    const values = series.map(([, read], at) => [
      `data${at + 1}`,
      daysBetween(first_day, last_day).map(day => [
        fromZone(day, SERVER_ZONE).unix(),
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
/**
 * The number of limits reached is the index of the group: age 36 reaches 25 and 35, so index 2,
 * “35 - 44”. Without a birthday no limit is reached, which gives the first group.
 */
const ageGroupOf = (person: Person) => ages[[25, 35, 45].filter(age => ageOf(person) >= age).length] ?? '';
const genderOf = ({ isWoman }: Person) => (isWoman ? 'Nữ' : 'Nam');
const contractOf = ({ id }: Person) =>
  id % 5 ? 'Hợp đồng lao động không xác định thời hạn' : 'Hợp đồng thử việc';
/**
 * The id alone decides, so a person has the same qualification each time.
 */
const qualificationOf = ({ id }: Person) => ['Đại học', 'Cao đẳng', 'Trung học phổ thông'][id % 3] ?? '';

const shares = (read: (person: Person) => string) => (call: MemberCall) => {
  const names = peopleOf(call).map(read);
  // Groups without people are left out. The sort goes by character codes, which puts “35 - 44”
  // before “Dưới 25”.
  const items = [...new Set(names)].sort().map(name => ({
    name,
    total: names.filter(one => one === name).length,
  }));
  return { items };
};

function toRow(person: Person) {
  const { name, position, department, branch_obj, birthday = '' } = person;
  // `month()` counts from 0, hence the 1 added below.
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

/** The same numbers as on the home tab. */
function countToday(call: MemberCall) {
  const now = serverTime();
  const day = (ago: number) => now.subtract(ago, 'day').format(DAY);
  const work = (ago: number) => workOf(call, day(ago), day(ago));
  const people = (ago: number) => work(ago).filter(({ isClockedIn }) => isClockedIn).length;
  const hours = (ago: number) => round(work(ago).reduce((sum, { worked }) => sum + worked, 0));
  // Entries that have begun and not ended. `on_shift` and `online` both report their number.
  const working = work(0).filter(({ isClockedIn, isClockedOut }) => isClockedIn && !isClockedOut);
  return {
    items: {
      on_working: {
        on_shift: working.length,
        online: working.length,
        share_location: working.filter(({ sharesLocation }) => sharesLocation).length,
        not_checkin: work(0).filter(({ isMissingIn }) => isMissingIn).length,
        right_checkin: work(0).filter(({ isClockedIn, late }) => isClockedIn && !late).length,
        late_checkin: work(0).filter(({ late }) => late > 0).length,
      },
      daily_working: { today: people(0), yesterday: people(1), beforer_yesterday: people(2) },
      working_hour: { yesterday: hours(1), beforer_yesterday: hours(2), three_day_ago: hours(3) },
    },
  };
}

/** The first and the last day of a month or a year; without one, of this month. */
function spanOf({ year, month }: MemberCall['query']) {
  const now = serverTime();
  // Year 2026 and month 2 give 1 to 28 February, and year 2026 alone gives the whole year. A month
  // without a year is ignored.
  const from = year ? dayjs(`${year}-${(month ?? '1').padStart(2, '0')}-01`) : now.startOf('month');
  return { from, to: from.endOf(year && !month ? 'year' : 'month') };
}

const workIn = (call: MemberCall) => {
  const { from, to } = spanOf(call.query);
  return workOf(call, from.format(DAY), to.format(DAY));
};

type Amount = 'planned' | 'worked' | 'late' | 'early';
/**
 * Rounds the total once, so the errors of single entries do not pile up.
 */
const add = (work: readonly Work[], amount: Amount) => round(work.reduce((sum, one) => sum + one[amount], 0));

function shareOfDepartments(call: MemberCall) {
  // A span without hours leaves no departments here, so the reply is an empty list and the
  // division by `all` below does not run.
  const work = workIn(call).filter(({ worked }) => worked > 0);
  const names = [...new Set(work.map(({ person }) => person.department ?? 'Khác'))].sort();
  const all = add(work, 'worked');
  const department = names.map(label => {
    const realHour = add(
      work.filter(({ person }) => (person.department ?? 'Khác') === label),
      'worked',
    );
    // The share is a percentage as text: 30 of 120 hours give “25.0000”.
    return { label, realHour, value: ((realHour * 100) / all).toFixed(4) };
  });
  return { department };
}

/** A point for each day of a month, or each month of a year. */
function hoursByTime(call: MemberCall) {
  const { branch_id, department_id, user_id, month } = call.query;
  const { from, to } = spanOf(call.query);
  // A filter that is missing or empty lets everybody through.
  const work = workIn(call).filter(
    ({ person }) =>
      (!branch_id || `${person.branch_id}` === branch_id) &&
      (!department_id || `${person.department_obj?.id}` === department_id) &&
      (!user_id || `${person.id}` === user_id),
  );
  const unit = month ? 'day' : 'month';
  // `diff` counts whole units between the first and the last moment, 30 for a January by day, so 1
  // is added to get 31 points. A year by month gives 11 + 1 = 12.
  return Array.from({ length: to.diff(from, unit) + 1 }, (_, at) => {
    const start = from.add(at, unit).format(month ? DAY : 'YYYY-MM');
    // A month such as “2026-03” is a prefix of its days, which needs `DAY` to begin with year and
    // month in that form.
    const then = work.filter(({ day }) => day.startsWith(start));
    return {
      GIO_CONG_TIEU_CHUAN: add(then, 'planned'),
      GIO_CONG_THUC_TE: String(add(then, 'worked')),
      GIO_DI_TRE: add(then, 'late'),
      GIO_VE_SOM: add(then, 'early'),
    };
  });
}

const TOP = 20;
function topLists(call: MemberCall) {
  const people = [...byPerson(workIn(call)).values()];
  // `field` names the figure in the reply and is also what the sort reads, highest first.
  const top = (field: string, read: (own: readonly Work[]) => number) =>
    people
      .map(own => ({
        user_obj: { id: own[0]?.person.id, name: own[0]?.person.name },
        [field]: read(own),
      }))
      .sort((one, other) => Number(other[field]) - Number(one[field]))
      .slice(0, TOP);
  const counting = (is: (work: Work) => boolean) => top('count_in_time', own => own.filter(is).length);
  const isIn = ({ isClockedIn, late }: Work) => isClockedIn && !late;
  const isOut = ({ isClockedOut, early }: Work) => isClockedOut && !early;
  // Hours become minutes only after adding, so 7.5 hours count as 450.
  return {
    data_in_time: counting(one => isIn(one) && isOut(one)),
    data_working_hour: top('real_working_minutes', own => Math.round(add(own, 'worked') * 60)),
    data_clockin_in_time: counting(isIn),
    data_clockout_in_time: counting(isOut),
  };
}

/**
 * The report on working days takes 8 hours as one day, so a shift of 12 hours adds 1.5.
 */
export const routes: Routes = {
  'GET report/dashboard': countToday,
  'GET report/get-timekeeping-hour-pie-chart': shareOfDepartments,
  'GET report/get-timekeeping-hour-line-chart': hoursByTime,
  'GET report/get-timekeeping-hour-top-list': topLists,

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
