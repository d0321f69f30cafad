import { whole, zoomBy } from './zoom';

const frame = { x: 400, y: 800 };
const corner = { x: 100, y: -200 };

test('what lies between the fingers stays there, and the picture fills its frame', () => {
  const near = zoomBy(whole, 2, { from: corner, to: corner, frame });
  expect(near).toEqual({ scale: 2, x: -100, y: 200 });
  const moved = zoomBy(near, 1, { from: corner, to: { x: -900, y: -200 }, frame });
  expect(moved).toEqual({ scale: 2, x: -200, y: 200 });
  expect(zoomBy(moved, 0.1, { from: corner, to: corner, frame })).toMatchObject({ scale: 1 });
});
