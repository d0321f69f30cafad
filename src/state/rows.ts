import type { Id } from './records';

interface Row {
  readonly id: Id;
}

/** The service sends the same id sometimes as a number and sometimes as text. */
export const isSameId = (one?: Id, other?: Id) => String(one) === String(other);

/** The current index of a row, or -1. Its previous position is only used for rows without an id. */
export const findRow = (rows: readonly Row[], id: Id | undefined, position?: number) =>
  id ? rows.findIndex(row => isSameId(row.id, id)) : (position ?? -1);

export const withoutRow = <T>(rows: readonly T[], at: number) => rows.filter((_, index) => index !== at);

export const withRow = <T>(rows: readonly T[], at: number, row: T) =>
  rows.map((held, index) => (index === at ? row : held));
