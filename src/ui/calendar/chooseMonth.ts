import { ask } from '@/services/notices/ask';

/** A month of a year, from 1 to 12. */
export interface Month {
  readonly year: number;
  readonly month: number;
}

/** Lets the user select a month of any year; undefined if they cancel. */
export const chooseMonth = (selected?: Month) => ask<Month>('MONTH', { selected });

/** Lets the user select a year; undefined if they cancel. */
export const chooseYear = (selected?: number) => ask<number>('YEAR', { selected });
