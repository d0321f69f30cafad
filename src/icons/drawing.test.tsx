/*
 * Checks the view box for each frame and what happens to unusual colours. `Svg` is a mock that
 * renders nothing, so the tests read the markup from the `xml` of its last call.
 */
import { render } from '@testing-library/react-native';
import { Svg } from '@/platform/drawing/svg';
import { drawing } from './drawing';
import { dot } from './shapes';

jest.mock('@/platform/drawing/svg', () => ({ Svg: jest.fn(() => null) }));

const Disc = drawing(24, 24, color => dot(12, 12, 12, color), 'green');

// The drawing is 18 wide but shown at 16, which tells the two sizes apart: `shrunk` gives 18 + 10
// = 28, `room` gives 16 + 10 = 26, and `margin` also starts at -10 / 4 = -2.5.
test.each([
  ['whole', undefined, '0 0 18 18'],
  ['shrunk', 10, '0 0 28 28'],
  ['room', 10, '0 0 26 26'],
  ['margin', 10, '-2.5 -2.5 26 26'],
  ['croppedWidth', 3, '0 0 13 18'],
  ['croppedHeight', 3, '0 0 18 13'],
] as const)('in another size, %j with a diff of %j shows %s', (frame, diff, viewBox) => {
  const Square = drawing(18, 18, () => '', 'green', frame);
  render(<Square width={16} height={16} diff={diff} />);
  expect(jest.mocked(Svg).mock.lastCall?.[0].xml).toContain(`viewBox="${viewBox}"`);
});

// An empty colour falls back to the default green. In the last case the quotes are dropped, so the
// rest stays one attribute value.
test.each([
  ['white', 'fill="white"/>'],
  ['', 'fill="green"/>'],
  ['red"/><image onload="alert()', 'fill="red/><image onload=alert()"/>'],
])('the colour %j stays in its attribute', (color, filled) => {
  render(<Disc color={color} />);
  expect(jest.mocked(Svg).mock.lastCall?.[0].xml).toContain(filled);
});
