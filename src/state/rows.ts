import type { Id } from './records';

/** The service sends the same id sometimes as a number and sometimes as text. */
export const isSameId = (one?: Id, other?: Id) => String(one) === String(other);

/** The service sends 1 and 0 sometimes as text. */
export const isSet = (flag?: number | string | boolean | null) => Boolean(flag) && flag !== '0';

export const idsOf = (rows: readonly { readonly id: Id }[]) => rows.map(({ id }) => id);

export const withoutRow = <T>(rows: readonly T[], at: number) => rows.filter((_, index) => index !== at);

/** What the service lists below a day or a unit, where the list or one of its rows may be empty. */
export const presentRows = <T>(rows?: readonly (T | undefined)[]) =>
  rows?.filter((row): row is T => row !== undefined) ?? [];
