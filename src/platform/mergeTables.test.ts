import { mergeTables } from './mergeTables';

test('tables of several areas become one, unless two of them define the same name', () => {
  expect(mergeTables([{ a: 1 }, { b: 2, toString: 3 }])).toEqual({ a: 1, b: 2, toString: 3 });
  expect(() => mergeTables([{ a: 1 }, { b: 2 }, { a: 1 }])).toThrow('"a" is defined twice.');
});
