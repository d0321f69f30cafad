/*
 * Pins the limit between dark and light: grey 170 (`AA`) is still dark, 171 is not.
 */
import { isDarkColor } from './isDarkColor';

test.each([
  ['#000', true],
  ['#fff', false],
  ['#AAAAAA', true],
  ['#ABABAB', false],
  ['rgb(255, 255, 255)', false],
  ['rgba(43,95,227,0.5)', true],
  ['', false],
  [undefined, false],
])('the colour %s is dark: %s', (color, isDark) => {
  expect(isDarkColor(color)).toBe(isDark);
});
