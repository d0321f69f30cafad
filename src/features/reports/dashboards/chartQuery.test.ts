/*
 * Checks the query as the text that goes to the service, since the order and the bracketed names
 * matter as much as the values. The first test compares a whole query, the table looks for parts
 * that must or must not occur, and the last test covers the owner of the chart.
 */
import { withQuery } from '@/services/rest/query';
import { toChartQuery } from './chartQuery';
import type { CustomizedChart } from './records';

/**
 * Decoding makes the brackets readable, and slice drops the character in front of the first name.
 * Each chart gets the id 7.
 */
const written = (chart: Omit<CustomizedChart, 'id'>, source = 'task', group = 0) =>
  decodeURIComponent(withQuery('', toChartQuery({ id: 7, ...chart }, source, group)).slice(1));

test('a chart is asked for in the order that the service expects', () => {
  // Covers three cases of filters: chosen values, excluded ones, and a filter without values,
  // which must leave no trace.
  const chart = {
    type: 'pie',
    source: 'task',
    group_field: 'status',
    measure_field: { key: 'k1', title: 'T1' },
    filters: { assignee: { keys: [12, 15] }, follower: { keys: [3], exclude: true }, label: { keys: [] } },
  };
  // Neither level nor completion is filtered, so both defaults follow the chosen filters. The
  // limit of 16 belongs to pies.
  expect(written(chart)).toBe(
    'customized_chart_id=7&bundle_id=0&type=pie&group_field=status&chart_source=task&sub_group_field=year' +
      '&assignee_ids[0]=12&assignee_ids[1]=15&exclude_collaborator_ids[0]=3' +
      '&task_level[0]=all_task&status_complete[0]=all' +
      '&measure_field[id]=k1&measure_field[title]=T1&measure_field[calculate_type]=sum&limit=16&source=task',
  );
});

/**
 * The chart's own period. In the row that uses it, the filter replaces the start, while its empty
 * end leaves 2024-01-31 in place.
 */
const range = { start_date: '2024-01-01', end_date: '2024-01-31' };

// Each row has a name, a chart, the parts that must occur and those that must not. The "&" after
// "customized_fields" proves that the 35 has been cut off there.
test.each<readonly [string, Omit<CustomizedChart, 'id'>, readonly string[], readonly string[]]>([
  ['a table as bars', { type: 'table' }, ['type=bar', 'limit=20'], []],
  [
    'a number, without a limit or a group',
    { type: 'number', measure_field: 'k1', group_field: null },
    ['measure_field[id]=k1'],
    ['limit'],
  ],
  [
    'a custom field as group',
    { group_field: 'customized_fields35' },
    ['group_field=customized_fields&', 'customized_field_id=35'],
    [],
  ],
  [
    'custom fields as filters',
    { filters: { filter_customized_field_ids_35: { keys: ['a', 'b'], exclude: true } } },
    ['35[0]=a&35[1]=b&filter_customized_field_ids[0]=35'],
    ['exclude'],
  ],
  [
    'pay, and further measures',
    { measure_field: { key: 'k1', is_payroll: 1 }, extra_measure_fields: [{ key: 'k2', title: 'T2' }] },
    [
      'measure_field[is_payroll]=1&is_payroll=1&measure_field[calculate_type]=sum' +
        '&extra_measure_fields[0][id]=k2&extra_measure_fields[0][title]=T2',
    ],
    [],
  ],
  [
    'levels as groups',
    { extra_group_fields: ['task_level'] },
    ['extra_group_fields[0]=task_level'],
    ['all_task'],
  ],
  [
    "the filter's period",
    { ...range, filters: { start_date: '2024-01-15', end_date: '' } },
    ['customized_chart_id=7&start_date=2024-01-15&end_date=2024-01-31&'],
    [],
  ],
  ['no empty period', { start_date: '' }, [], ['start_date', 'end_date', 'chart_date_type']],
  [
    'the fields of a kind of date',
    { filters: { date_type: { chart_date_type: 'deadline', days: [1, 2] } } },
    ['chart_date_type=deadline&days[0]=1&days[1]=2'],
    [],
  ],
])('it asks for %s', (_, chart, present, absent) => {
  const query = written(chart);
  // Parts are looked for in the decoded text, so one that spans several names also checks that
  // they are neighbours.
  for (const part of present) expect(query).toContain(part);
  for (const part of absent) expect(query).not.toContain(part);
});

test('only projects are bundles', () => {
  // The same group of 5 is sent under another name once the source isn't "task".
  expect(written({}, 'task', 5)).toContain('bundle_id=5');
  expect(written({}, 'employee', 5)).toContain('bundle_id=0&dashboard_id=5');
});
