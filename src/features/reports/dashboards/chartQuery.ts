/*
 * Builds the query for a chart's figures as a list of name and value pairs, which becomes an
 * object only at the end. Helpers give the pairs for filters, measures and the owner, and
 * toChartQuery puts them in order. That order is kept in the object, and so in the request. A name
 * may occur twice: it keeps its first place, and its last value that is set wins.
 */
import type { Id } from '@/state';
import type { ChartFields, ChartQuery } from '../endpoints';
import type { ChartFilter, CustomizedChart, Measure } from './records';

/** The service knows most filters by other names than the charts that it stores. */
const names: Readonly<Record<string, string>> = {
  assigner: 'assigner_ids',
  assignee: 'assignee_ids',
  follower: 'collaborator_ids',
  status: 'status_ids',
  label: 'label_ids',
  priority: 'priority_ids',
  task_due_date: 'due_dates',
  task_status_complete: 'status_complete',
};
/**
 * What follows this prefix is the id of the custom field: "filter_customized_field_ids_35" is
 * about field 35.
 */
const CUSTOM_FILTER = 'filter_customized_field_ids_';
const CUSTOM_GROUP = 'customized_fields';
/**
 * Looked up by the chart's own type, before a table is sent as bars. A number has no entry and so
 * no limit.
 */
const LIMITS: Readonly<Record<string, number>> = { pie: 16, bar: 20, table: 20 };

type Name = keyof ChartFields | `${string}[${string}]`;
type Pair = readonly [name: Name, value: unknown];

/**
 * Gives name[0], name[1] and so on; an empty list gives no pairs at all.
 */
const indexed = (name: string, values: readonly unknown[]): readonly Pair[] =>
  values.map((value, at) => [`${name}[${at}]`, value] as const);

/** The service knows the fields of a period itself. */
const spread = ([name, value]: readonly [string, unknown]): readonly Pair[] =>
  Array.isArray(value) ? indexed(name, value) : [[name as Name, value]];

function readFilter(name: string, filter: ChartFilter | undefined): readonly Pair[] {
  // Plain texts are the dates of a period, which toChartQuery reads at its end.
  if (!filter || typeof filter === 'string') return [];
  const own = name === 'date_type' ? Object.entries(filter).flatMap(spread) : [];
  if (!Array.isArray(filter.keys)) return own;
  // The values of a custom field go under its bare id, as 35[0]=a, and "exclude" has no effect on
  // them.
  if (name.includes(CUSTOM_FILTER) && filter.keys.length)
    return indexed(name.replace(CUSTOM_FILTER, ''), filter.keys);
  const known = names[name] ?? name;
  return [...own, ...indexed(filter.exclude ? `exclude_${known}` : known, filter.keys)];
}

function readFilters({ filters, extra_group_fields }: CustomizedChart): readonly Pair[] {
  const entries = Object.entries(filters ?? {});
  // Keeps the same fields for which readFilter writes values, so that the list of ids names only
  // fields that have some.
  const custom = entries
    .filter(
      ([name, filter]) => name.includes(CUSTOM_FILTER) && typeof filter === 'object' && filter?.keys?.length,
    )
    .map(([name]) => name.replace(CUSTOM_FILTER, ''));
  const pairs = [
    ...entries.flatMap(([name, filter]) => readFilter(name, filter)),
    ...indexed('filter_customized_field_ids', custom),
  ];
  const defaults = [
    ['task_level', 'all_task'],
    ['status_complete', 'all'],
  ] as const;
  // Looks for the first value, so a filter with empty keys still gets its default. A level that
  // serves as a group gets none.
  const missing = defaults.filter(
    ([name]) => !extra_group_fields?.includes(name) && !pairs.some(([known]) => known === `${name}[0]`),
  );
  return [...pairs, ...missing.flatMap(([name, value]) => indexed(name, [value]))];
}

/**
 * Pay is marked twice, within the measure and once for the whole query.
 */
const readMeasure = (
  name: string,
  { key, title, is_payroll }: Measure,
  calculate_type: string,
): readonly Pair[] => [
  [`${name}[id]`, key],
  [`${name}[title]`, title || ''],
  ...(is_payroll
    ? ([
        [`${name}[is_payroll]`, 1],
        ['is_payroll', 1],
      ] as const)
    : []),
  [`${name}[calculate_type]`, calculate_type],
];

/** To which project or other owner of dashboards a chart belongs; 0 for the company's own. */
const readOwner = (source: string, group: Id): readonly Pair[] =>
  source === 'task' || !Number(group)
    ? [['bundle_id', group]]
    : [
        ['bundle_id', 0],
        ['dashboard_id', group],
      ];

/** What to ask the service for, to draw this chart on a dashboard about `source`. */
export function toChartQuery(chart: CustomizedChart, source: string, group: Id = 0): ChartQuery {
  const { type = '', measure_field, calculate_type } = chart;
  // Charts of a single number may have none.
  const group_field = chart.group_field ?? '';
  const measure = typeof measure_field === 'string' ? { key: measure_field } : (measure_field ?? {});
  const calculation = calculate_type || 'sum';
  const isCustom = group_field.includes(CUSTOM_GROUP);
  // The order is that of the request. Entries that are undefined stay in the list to reserve the
  // place of their name.
  const pairs: readonly Pair[] = [
    ['customized_chart_id', chart.id],
    ['start_date', chart.start_date],
    ['end_date', chart.end_date],
    ...readOwner(source, group),
    ['type', type === 'table' ? 'bar' : type],
    ['group_field', isCustom ? CUSTOM_GROUP : group_field],
    ['chart_source', chart.source],
    ['sub_group_field', chart.sub_group_field || 'year'],
    ...readFilters(chart),
    ...readMeasure('measure_field', measure, calculation),
    ...(chart.extra_measure_fields ?? []).flatMap((extra, at) =>
      readMeasure(`extra_measure_fields[${at}]`, extra, calculation),
    ),
    ...indexed('extra_group_fields', chart.extra_group_fields ?? []),
    ['chart_date_type', undefined],
    ['customized_field_id', isCustom ? group_field.replace(CUSTOM_GROUP, '') : undefined],
    ['limit', LIMITS[type]],
    ['source', chart.source || source],
  ];
  // What isn't set only holds a place, also where a filter has brought a value of that name.
  const set = pairs.filter(([, value]) => value !== undefined);
  // A filter's chart_date_type of "deadline" is first overwritten by the later undefined pair,
  // then brought back by `set`. Null values end up as undefined.
  const query = Object.fromEntries(
    [...pairs, ...set].map(([name, value]) => [name, value ?? undefined]),
  ) as ChartQuery;
  // A period among the filters wins over the chart's own, unless it is empty.
  const period = ['start_date', 'end_date', 'chart_date_type'].map(name => [
    name,
    chart.filters?.[name] || query[name] || undefined,
  ]);
  // The three names are already in the query, so spreading changes their values but not their
  // places.
  return { ...query, ...Object.fromEntries(period) };
}
