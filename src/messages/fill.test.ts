import { fill } from './fill';

const shifts = '{n, plural, =0 {No shift} one {{who} has # shift} other {{who} has # shifts}}, see {where}';

test.each([
  ['{x} of { x }, #{y}', { x: 0, y: 'a{b}' }, '0 of 0, #a{b}'],
  [shifts, { n: 0, where: 'home' }, 'No shift, see home'],
  [shifts, { n: 1, who: 'An', where: 'home' }, 'An has 1 shift, see home'],
  [shifts, { n: 1234, who: 'An', where: 'home' }, 'An has 1,234 shifts, see home'],
  ["{who}'s shift isn''t '{here}', it''s '{who''s}'", { who: 'An' }, "An's shift isn't {here}, it's {who's}"],
  ["{n, plural, other {'#' #}}", { n: 2 }, '# 2'],
  ['{x} and {y}', { x: 1 }, undefined],
  ['{x} and {toString}', { x: 1 }, undefined],
  ['{x', { x: 1 }, undefined],
  ['{x}}', { x: 1 }, undefined],
  ['{n, plural, one {#}}', { n: 2 }, undefined],
])('%s with %j', (text, values, filled) => {
  expect(fill(text, 'en', values)).toBe(filled);
});

test('Vietnamese has one form for every number, and its own separators', () => {
  expect(fill('{n, plural, one {một} other {# ca}}', 'vi', { n: 1 })).toBe('1 ca');
  expect(fill('{n, plural, other {# ca}}', 'vi', { n: 1234 })).toBe('1.234 ca');
});
