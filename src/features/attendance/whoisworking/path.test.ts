/*
 * Checks the two path functions on invented places along one meridian, where metres turn into
 * latitude by a plain division.
 */
import { joinPaths, withoutJumps } from './path';

/** A place so many seconds into the shift, and about so many metres to the north. */
const at = (seconds: number, metres: number, accuracy?: number | null) => ({
  uuid: `${seconds}`,
  latitude: 10 + metres / 111_190,
  longitude: 106,
  accuracy: accuracy === null ? undefined : (accuracy ?? 10),
  timestamp: new Date(1_800_000_000_000 + 1000 * seconds),
});

// The newest is kept despite its accuracy of 800, having nothing to be compared with. From there
// 100 m in 2 s is 50 m/s and goes, while 100 m in 4 s is 25 m/s and stays. Half a second rounds
// down to 0 and goes, as do an accuracy of 500 and a missing one. The last is measured from '96':
// 50 m in 16 s.
test('a path leaves out what nobody can have walked, measured from the last place that is sure', () => {
  const newest = at(100, 0, 800);
  const kept = withoutJumps([
    newest,
    at(98, 100),
    at(96, 100),
    at(95.5, 100),
    at(90, 100, 500),
    at(89, 100, null),
    at(80, 150),
  ]);
  expect(kept.map(({ uuid }) => uuid)).toEqual(['100', '96', '80']);
});

// The place at 30 is in both lists under the same uuid, so it comes out once.
test('places that were reported meanwhile take their turn by time, and count once', () => {
  const path = joinPaths([at(30, 0), at(20, 0), at(10, 0)], [at(30, 0), at(25, 0), at(40, 0)]);
  expect(path.map(({ uuid }) => uuid)).toEqual(['10', '20', '25', '30', '40']);
});
