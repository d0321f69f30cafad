import { parseJson } from './parseJson';

test.each([
  ['2021-05-01T10:00:00Z', new Date(Date.UTC(2021, 4, 1, 10))],
  ['2021-05-01T10:00:00.5+07:00', new Date(Date.UTC(2021, 4, 1, 3, 0, 0, 500))],
  ['2021-05-01T10:00:00', new Date(2021, 4, 1, 10)],
  ['2021-05-01 10:00:00', '2021-05-01 10:00:00'],
  ['2021-05-01T10:00', '2021-05-01T10:00'],
  ['2021-13-45T99:99:99Z', '2021-13-45T99:99:99Z'],
  ['seen 2021-05-01T10:00:00Z', 'seen 2021-05-01T10:00:00Z'],
])('%s', (text, value) => {
  expect(parseJson(JSON.stringify({ data: [{ at: text }] }))).toEqual({ data: [{ at: value }] });
});
