/*
 * Checks that tables are joined, and that a repeated name throws even if both values are equal.
 */
import { mergeTables } from './mergeTables';

const merge = (...tables: readonly Readonly<Record<string, number>>[]) => mergeTables(tables);

test('tables become one, unless two of them define the same name', () => {
  expect(merge({ a: 1 }, { b: 2 })).toEqual({ a: 1, b: 2 });
  expect(() => merge({ a: 1 }, { b: 2 }, { a: 1 })).toThrow('"a" is defined twice.');
});
