import { getOffsetTimezone } from '@/services/dates';
import { fold } from './fold';

/** A record, or the name of a time zone. */
export type Option = object | string;

export interface OptionFields {
  /** The fields that hold a row's name and its key. */
  readonly optionIndexName?: string;
  readonly optionIndexValue?: string;
  readonly timezone?: boolean;
}

export const readField = (row: unknown, field: string) =>
  (row as Readonly<Record<string, unknown>> | null | undefined)?.[field];
export const toText = (value: unknown) => (value === undefined || value === null ? '' : String(value));

/** How to identify, label and search rows that can be selected. */
export function describe({ optionIndexName = 'name', optionIndexValue = 'id', timezone }: OptionFields) {
  const keyOf = (row: unknown) => (typeof row === 'string' ? row : readField(row, optionIndexValue));
  const labelOf = (row: Option) =>
    typeof row === 'string' ? row : toText(readField(row, 'title') || readField(row, optionIndexName));
  const wordsOf = (row: Option) =>
    timezone && typeof row === 'string' ? `${row} GMT${getOffsetTimezone(row)}` : labelOf(row);
  return {
    keyOf,
    labelOf,
    isSame: (one: unknown, other: unknown) => toText(keyOf(one)) === toText(keyOf(other)),
    matches: (row: Option, text: string) => fold(wordsOf(row)).includes(fold(text)),
  };
}
