import { createPart } from '../company/part';
import { DAY, serverTime } from '../company/serverTime';
import { byPerson, type Person, peopleOf, workOf } from '../company/work';
import type { MemberCall, Routes } from '../route';

type Group = 'branch' | 'department' | 'position' | 'gender';

interface Chart {
  readonly id: number;
  readonly dashboard: number;
  readonly type: string;
  readonly title: string;
  readonly source: string;
  readonly group_field: Group;
  /** What its series stand for; a single one without it. */
  readonly series?: Group;
  readonly measure_field: { readonly key: string; readonly title: string };
  readonly color: string;
  readonly configs?: { readonly is_stacked?: number; readonly is_horizontal?: number };
  readonly is_pinned?: boolean;
}

const people = { key: 'employee_count', title: 'Số nhân viên' };
const hours = { key: 'working_hours', title: 'Giờ công thực tế' };

const dashboardsOf = createPart(({ members }) => {
  const [, manager, other] = members;
  const by = (member = manager) => ({ id: member?.user_id, name: member?.name });
  return {
    dashboards: [
      {
        id: 801,
        source: 'employee',
        title: 'Cơ cấu nhân sự',
        description: 'Nhân viên theo chi nhánh, phòng ban và giới tính',
        is_favorite: 1,
        created_user_obj: by(),
      },
      {
        id: 802,
        source: 'employee',
        title: 'Kế hoạch tuyển dụng cho các chi nhánh mới ở miền Trung',
        is_favorite: 0,
        created_user_obj: by(other),
      },
      {
        id: 803,
        source: 'timekeeping',
        title: 'Giờ công trong tuần',
        is_favorite: 0,
        created_user_obj: null,
      },
    ],
    charts: (
      [
        {
          id: 811,
          type: 'number',
          title: 'Tổng số nhân viên',
          group_field: 'branch',
          color: '#4BD693',
          is_pinned: true,
        },
        { id: 812, type: 'bar', title: 'Theo chi nhánh', group_field: 'branch', color: '2F80ED' },
        { id: 813, type: 'line', title: 'Biến động', group_field: 'branch', color: '2F80ED' },
        {
          id: 814,
          type: 'bar',
          title: 'Chi nhánh và phòng ban',
          group_field: 'branch',
          series: 'department',
          color: '#2F80ED',
        },
        {
          id: 815,
          type: 'bar',
          title: 'Phòng ban và giới tính',
          group_field: 'department',
          series: 'gender',
          color: '#F2994A',
          configs: { is_stacked: 1 },
        },
        {
          id: 816,
          type: 'bar',
          title: 'Chức vụ',
          group_field: 'position',
          series: 'gender',
          color: '#9B51E0',
          configs: { is_horizontal: 1 },
        },
        {
          id: 817,
          type: 'pie',
          title: 'Phòng ban',
          group_field: 'department',
          color: '#2F80ED',
          is_pinned: true,
        },
        {
          id: 818,
          type: 'table',
          title: 'Chi nhánh và chức vụ',
          group_field: 'branch',
          series: 'position',
          color: '',
        },
        { id: 819, type: 'table', title: 'Nhân viên theo chi nhánh', group_field: 'branch', color: '' },
      ] as const
    )
      .map((chart): Chart => ({ ...chart, dashboard: 801, source: 'employee', measure_field: people }))
      .concat([
        {
          id: 821,
          dashboard: 803,
          type: 'bar',
          title: 'Giờ công theo phòng ban',
          source: 'timekeeping',
          group_field: 'department',
          measure_field: hours,
          color: '#4BD693',
        },
      ]),
  };
});

const genders = { 1: 'Nữ', 0: 'Nam' };
function groupOf({ branch_obj, department_obj, position_obj, isWoman }: Person, group: Group) {
  const gender = isWoman ? 1 : 0;
  const unit = {
    branch: branch_obj,
    department: department_obj,
    position: position_obj,
    gender: { id: gender, name: genders[gender] },
  }[group];
  return { id: unit?.id ?? 0, name: unit?.name ?? '' };
}

/** Each person, with the worked hours of the last seven days. */
function countPeople(call: MemberCall, { measure_field }: Chart) {
  const today = serverTime();
  const work = byPerson(workOf(call, today.subtract(6, 'day').format(DAY), today.format(DAY)));
  const hoursOf = ({ id }: Person) => (work.get(id) ?? []).reduce((sum, { worked }) => sum + worked, 0);
  return peopleOf(call).map(person => ({
    person,
    value: measure_field.key === hours.key ? hoursOf(person) : 1,
  }));
}

const unique = <T extends { readonly id: number }>(rows: readonly T[]) => [
  ...new Map(rows.map(row => [row.id, row])).values(),
];

function readFigures(call: MemberCall, chart: Chart) {
  const { type, group_field, series, measure_field } = chart;
  const counted = countPeople(call, chart);
  const total = (rows: typeof counted) => rows.reduce((sum, { value }) => sum + value, 0);
  if (type === 'number') return [{ total: total(counted), title: measure_field.title }];
  const toSeries = (rows: typeof counted) =>
    unique(rows.map(({ person }) => groupOf(person, group_field))).map(group => ({
      ...group,
      [measure_field.key]: total(rows.filter(({ person }) => groupOf(person, group_field).id === group.id)),
    }));
  if (!series) return [{ data: toSeries(counted) }];
  return unique(counted.map(({ person }) => groupOf(person, series))).map(({ id, name }) => ({
    title: name,
    data: toSeries(counted.filter(({ person }) => groupOf(person, series).id === id)),
  }));
}

const chartsIn = (isWanted: (chart: Chart) => boolean) => (call: MemberCall) => ({
  items: dashboardsOf(call.company).charts.filter(
    chart => `${chart.dashboard}` === call.query.customized_dashboard_id && isWanted(chart),
  ),
});

export const routes: Routes = {
  'GET customized-dashboard/list-menu': () =>
    ['employee', 'timekeeping', 'payroll', 'task'].map(key => ({ key, key_name: key })),
  'GET customized-dashboard/list-customized-dashboard': ({ company, query }) =>
    dashboardsOf(company).dashboards.filter(({ source }) => source === query.source),
  'GET customized-chart/list-customized-chart': chartsIn(() => true),
  'GET dashboard-report/pin-charts': chartsIn(({ is_pinned }) => Boolean(is_pinned)),
  'GET customized-chart/get-groupable-field': () => ({
    measure: [{ key: 'all', title: 'Tất cả', children: [people, hours] }],
  }),
  'GET customized-chart/get-report-data': call => {
    const { charts } = dashboardsOf(call.company);
    const chart = charts.find(({ id }) => `${id}` === call.query.customized_chart_id);
    return { items: chart ? readFigures(call, chart) : [] };
  },
};
