/*
 * Serves the KPI results of the current month, the sheet for entering values and the outcome of
 * one person, built on constant criteria. Entered values live in a map whose keys join result,
 * user, criterion with KPI, and day. listImports gives each cell the first three parts as its id,
 * and the update route appends the day to that id, so both must build keys alike. The outcome
 * consists of fixed figures and does not read what was entered.
 */
import { findMember, personOf } from '../company/members';
import { createPart } from '../company/part';
import { DAY_TIME, serverTime } from '../company/serverTime';
import type { MemberCall, Routes } from '../route';
import { signIns } from '../signIns';

/**
 * Proportions are percentages within their parent: the two KPIs make 70 + 30 = 100, and in result
 * 901 this criterion's 60 joins the 40 of service.
 */
const sales = {
  code: 'sales',
  name: 'Doanh số',
  proportion: 60,
  kpis: [
    { kpi_id: 1, code: 'revenue', name: 'Doanh thu bán hàng của cả ca', unit: 'nghìn đồng', proportion: 70 },
    { kpi_id: 2, code: 'guests', name: 'Lượt khách', unit: 'khách', proportion: 30 },
  ],
};
const service = {
  code: 'service',
  name: 'Phục vụ',
  proportion: 40,
  kpis: [{ kpi_id: 3, code: 'rating', name: 'Điểm đánh giá của khách', unit: 'điểm', proportion: 100 }],
};
/**
 * This criterion has synKpis in place of kpis, and the checks for 'kpis' below tell the two shapes
 * apart. Its parts reuse service and sales under codes of their own.
 */
const grouped = {
  code: 'team',
  name: 'Đội nhóm',
  synKpis: [
    { ...service, code: 'manner', name: 'Tác phong', proportion: 50 },
    { ...sales, code: 'result', name: 'Kết quả chung', proportion: 50 },
  ],
};

interface Result {
  readonly id: number;
  readonly name: string;
  readonly status: number;
  readonly entering_data_type?: string;
  /**
   * A new criterion shape must be added to this union and handled wherever 'kpis' is tested.
   */
  readonly criteria: readonly (typeof sales | typeof service | typeof grouped)[];
}
const results: readonly Result[] = [
  { id: 901, name: 'Doanh số và phục vụ', status: 0, criteria: [sales, service] },
  { id: 902, name: 'Chấm hằng ngày', status: 0, entering_data_type: 'enter_daily', criteria: [sales] },
  {
    id: 903,
    name: 'Đánh giá cuối năm của đội phục vụ khu vực sân vườn',
    status: 1,
    criteria: [sales, grouped],
  },
];
/**
 * An unknown or missing id falls back to the first result instead of failing.
 */
const find = (id: unknown) => results.find(result => `${result.id}` === `${id}`) ?? results[0];

function listResults({ company }: MemberCall) {
  const start = serverTime().startOf('month');
  // The criteria stay out of the list; they are sent with the imports and the outcome. A company
  // with first set has no results yet.
  return (company.first ? [] : results).map(({ criteria: _, ...result }) => ({
    ...result,
    month: start.month() + 1,
    year: start.year(),
    start_time: start.format(DAY_TIME),
    end_time: start.endOf('month').format(DAY_TIME),
  }));
}

/** What has been entered, by the id of the import and the day. */
const valuesOf = createPart(() => new Map<string, unknown>([['901/5002/sales_revenue/', '12500.5']]));

function listImports({ company, query }: MemberCall) {
  const { kpi_result_id, date = '' } = query;
  const { id, criteria = [] } = find(kpi_result_id) ?? {};
  const values = valuesOf(company);
  // These keys are the columns of the sheet. Grouped criteria add none, so result 903 has just
  // sales_revenue and sales_guests.
  const keys = criteria.flatMap(criterion =>
    'kpis' in criterion ? criterion.kpis.map(kpi => `${criterion.code}_${kpi.code}`) : [],
  );
  // Rows are made for the second to the fifth member in the company's order, or fewer if there are
  // not so many.
  return {
    kpi_template: { criteria },
    employees: company.members.slice(1, 5).map(({ user_id }) => ({
      user_obj: personOf(company.members, user_id),
      imports: Object.fromEntries(
        keys.map(key => {
          // For result 901, user 5002 and the revenue KPI this is 901/5002/sales_revenue. Without
          // a date the lookup key ends in a bare slash, as the initial value's does, and a cell
          // with nothing entered gets null.
          const own = `${id}/${user_id}/${key}`;
          return [key, { id: own, user_id, kpi_result_id: id, value: values.get(`${own}/${date}`) ?? null }];
        }),
      ),
    })),
  };
}

function showOutcome({ company, query }: MemberCall) {
  const { criteria = [] } = find(query.id) ?? {};
  const manager = company.members.find(({ phone }) => phone === signIns.manager);
  // The id 0 stands in when no member has the manager's phone, so that the entries below still
  // have a key to put the value under.
  const accessors = [{ id: manager?.user_id ?? 0, name: manager?.name, proportion: 100 }];
  // The position divides target and value alike, so the ratio stays at 85.6 percent: 17,120 of
  // 20,000 for the first KPI, 8,560 of 10,000 for the second.
  const entry = (at: number) => ({
    target: 20_000 / (at + 1),
    sum_accessor_values: { [accessors[0]?.id ?? 0]: { value: 17_120 / (at + 1) } },
    single_kpi_match: 85.6,
  });
  const entriesOf = (kpis: readonly { readonly code: string }[]) =>
    Object.fromEntries(kpis.map(({ code }, at) => [code, entry(at)]));
  // Imports follow the shape of the criteria: an ordinary one leads from its code straight to the
  // KPIs, a grouped one has a level between, as in team, manner, rating.
  return {
    kpi_template: { criteria, accessors },
    employees: [
      {
        name: findMember(company.members, query.user_id)?.name,
        final_kpi_match: 85.6,
        result: { sales: { __final__: 85.6 } },
        imports: Object.fromEntries(
          criteria.map(criterion => [
            criterion.code,
            'kpis' in criterion
              ? entriesOf(criterion.kpis)
              : Object.fromEntries(criterion.synKpis.map(({ code, kpis }) => [code, entriesOf(kpis)])),
          ]),
        ),
      },
    ],
  };
}

export const routes: Routes = {
  'GET kpi/list-kpi-results': listResults,
  'GET kpi/list-kpi-imports': listImports,
  'POST kpi/update-kpi-import': ({ company, body: { id, date = '', value } }) =>
    void valuesOf(company).set(`${id}/${date}`, value),
  'GET kpi/detail-kpi-result': showOutcome,
};
