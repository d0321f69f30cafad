import { formatDecimalNumberWithoutRoundUp, number_format, numberWithCommas } from './numbers';

test.each<[Parameters<typeof number_format>, string]>([
  [[5, 2], '5'],
  [['12', 2], '12'],
  [[999.5], '1,000'],
  [['1234567.5'], '1,234,568'],
  [[-123456.7, 2], '-123,456.70'],
  [[-1000.5], '-1,000'],
  [[12.5, 2, true], '12.50'],
  [[99.999, 2, true], '100'],
  [[100, 2], '100.00'],
  [[0.123456, 3], '0.123'],
  [[9.075, 2], '9.08'],
  [['123456789012.3457', 4], '123,456,789,012.3457'],
  [['none', 2], '0.00'],
  [[null], '0'],
  [[undefined, 2, true], '0'],
])('number_format of %j is %s', (given, text) => {
  expect(number_format(...given)).toBe(text);
});

test.each([
  [undefined, ''],
  ['', ''],
  ['1000-2000', '1000-2000'],
  [-1234.5, '-1,234.5'],
  ['1234.', '1,234.'],
  ['1234.0', '1,234.0'],
  ['1234.05', '1,234.05'],
  ['1234.5.', '1,234.5'],
  ['1234..', '1,234.'],
  ['1234.5.6', '1,234.5'],
  ['12.00', '12'],
  [12.345, '12.35'],
  [9.075, '9.08'],
  [0, '0'],
  [1_500_000, '1,500,000'],
])('numberWithCommas of %j is "%s"', (value, text) => {
  expect(numberWithCommas(value)).toBe(text);
});

test.each([
  ['1234.', '1,234.'],
  ['1234567.1250', '1,234,567.1250'],
  [0.125, '0.125'],
  ['123', '123'],
  [undefined, ''],
])('%j is shown as typed: "%s"', (value, text) => {
  expect(formatDecimalNumberWithoutRoundUp(value)).toBe(text);
});
