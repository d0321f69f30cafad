/*
 * Checks which places survive a new choice in the form, and that a row built from edited values
 * overrides the stored record.
 */
import { type Places, toRow, valuesOf, withPlace } from './values';

const unit = (id: number | string) => ({ id });
/**
 * All four ids are the number 1, so choosing '1' differs in type alone and has to clear nothing.
 */
const places = { region: unit(1), branch: unit(1), department: unit(1), position: unit(1) };

test.each<[keyof Places, number | string, string]>([
  ['region', '1', 'region branch department position'],
  ['region', 2, 'region'],
  ['branch', 2, 'region branch'],
  ['department', 2, 'region branch department'],
  ['position', 2, 'region branch department position'],
])('after the %s %s is chosen, what still holds is: %s', (kind, id, kept) => {
  const chosen = withPlace(places, kind, unit(id));
  expect(Object.keys(chosen).join(' ')).toBe(kept);
  expect(String(chosen[kind]?.id)).toBe(String(id));
});

test('whoever has moved to another branch is clocked there from the lists that are open', () => {
  const record = { id: 5001, branch_id: 11, branch_obj: unit(11) };
  const moved = { ...valuesOf(record), places: { branch: unit(12) } };
  // The later spread wins: without branch_id in the row, 11 would stay beside a branch_obj of 12.
  expect({ ...record, ...toRow(record, moved) }.branch_id).toBe(12);
});
