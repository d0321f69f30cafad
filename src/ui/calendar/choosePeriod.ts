import { ask } from '@/services/notices/ask';
import type { Day, Period } from './period';

export interface PeriodChoice {
  /** The initial selection. */
  readonly period?: Period;
  readonly minDate?: Day;
  readonly maxDate?: Day;
  /** Asks for a single day. */
  readonly selectOneDate?: boolean;
}

/** Lets the user select a period; undefined if they cancel. */
export const choosePeriod = (choice: PeriodChoice) => ask<Period>('PERIOD', choice);
