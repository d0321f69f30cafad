/*
 * Gives `parseJson` small replies and compares what is left of them: which values change their
 * type, which texts lose characters, and which gaps in lists close.
 */
import { parseJson } from './parseJson';

test('no text turns the direction of another', () => {
  expect(parseJson(JSON.stringify({ items: ['Ly \u202e', 'Đĩa \u2067x\u2069'] }))).toEqual({
    items: ['Ly ', 'Đĩa x'],
  });
});

test('what people write is a text, and what is counted stays a number', () => {
  expect(parseJson('{"id": 7, "name": 2027, "bank_account": 1905002, "items": [1]}')).toEqual({
    id: 7,
    name: '2027',
    bank_account: '1905002',
    items: [1],
  });
});

test('no flag, right or count is a yes because it comes as text', () => {
  expect(
    parseJson('{"is_done": "0", "sub_task_count": "12", "rights": {"delete-task": "0"}, "code": "0"}'),
  ).toEqual({ is_done: 0, sub_task_count: 12, rights: { 'delete-task': 0 }, code: '0' });
});

test('null is like a missing value, and all texts stay texts', () => {
  const branch = {
    name: '2027-01-04T08:00:00',
    region: null,
    closed: '0000-00-00 00:00:00',
    staff: [{ tabs: null }],
  };
  const parsed = parseJson(JSON.stringify({ data: branch }));
  // `toStrictEqual` tells a key that holds undefined from one that is gone: cleared fields must
  // keep their keys.
  expect(parsed).toStrictEqual({
    data: { name: '2027-01-04T08:00:00', region: undefined, closed: undefined, staff: [{ tabs: undefined }] },
  });
  expect(parseJson('null')).toBeUndefined();
});

// `labels` holds nothing but a gap, so it counts as a list of records and ends empty. In `[1,
// null]` the 1 is no record, so the gap stays as undefined.
test('records have no gaps between them, but lists of values and of lists keep their places', () => {
  const parsed = parseJson(
    '{"steps": [{"people": [null, {"id": 1}], "labels": [null]}, null], "week": [[1, null], null]}',
  );
  expect(parsed).toStrictEqual({
    steps: [{ people: [{ id: 1 }], labels: [] }],
    week: [[1, undefined], undefined],
  });
});
