import type { EmployeeShift, Id } from '@/state';
import { presentRows } from '@/state/rows';
import type { Group } from '@/ui/lists/groups';

/** What somebody works on one day, or a place that is free. */
export interface Cell extends EmployeeShift {
  /** In the view by department that of the employee. */
  readonly name?: string;
  readonly empty_shift?: boolean | number;
  readonly shift_name?: string;
  readonly user_info?: { readonly branch_id?: Id };
}

/** A cell for each day from Monday to Sunday. */
type Cells = readonly (Cell | undefined)[];

export interface DepartmentRow {
  readonly id: Id;
  readonly name?: string;
  readonly shifts?: readonly Cells[];
}

export interface EmployeeRow {
  readonly user_id: Id;
  readonly name?: string;
  /** The cells of each day. */
  readonly shifts?: readonly (readonly Cell[])[];
}

export interface Line {
  readonly key: string;
  /** The id of the department or the employee. */
  readonly owner: Id;
  /** Missing in the line for the department's open shifts. */
  readonly cells?: Cells;
}

/** A department or an employee, with the lines of the table that belong to them. */
export interface Section extends Group<Line> {
  readonly id: Id;
  readonly name: string;
}

const DAYS = [0, 1, 2, 3, 4, 5, 6];

const toSection = (id: Id, name: string | undefined, lines: readonly Cells[]): Section => ({
  key: String(id),
  id,
  name: name ?? '',
  rows: lines.map((cells, at) => ({ key: `${id} ${at}`, owner: id, cells })),
});

const byId = (one: Section, other: Section) => Number(one.id) - Number(other.id);

/** Puts together what pages hold of the same department or employee. */
function join<R>(rows: readonly R[], idOf: (row: R) => Id) {
  const same = new Map<string, R[]>();
  for (const row of rows) same.set(`${idOf(row)}`, [...(same.get(`${idOf(row)}`) ?? []), row]);
  return [...same.values()];
}

export const toDepartments = (rows: readonly DepartmentRow[]) =>
  join(rows, ({ id }) => id)
    .flatMap(([first, ...others]) => {
      if (!first) return [];
      const section = toSection(
        first.id,
        first.name,
        [first, ...others].flatMap(({ shifts }) => presentRows(shifts)),
      );
      return [{ ...section, rows: [...section.rows, { key: `${first.id} open`, owner: first.id }] }];
    })
    .sort(byId);

export const toEmployees = (rows: readonly EmployeeRow[]) =>
  join(rows, ({ user_id }) => user_id)
    .flatMap(([first, ...others]) => {
      if (!first) return [];
      const days = DAYS.map(day => [first, ...others].flatMap(({ shifts }) => presentRows(shifts?.[day])));
      const height = Math.max(...days.map(({ length }) => length));
      const lines = Array.from({ length: height }, (_, at) => days.map(cells => cells[at]));
      return [toSection(first.user_id, first.name, lines)];
    })
    .sort(byId);
