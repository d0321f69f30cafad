import { registerScreen } from '@/platform/navigation';
import { ask } from '@/services/ask';
import type { Day, Period } from './period';

export interface PeriodChoice {
  /** Shown as chosen at first. */
  readonly period?: Period;
  readonly minDate?: Day;
  readonly maxDate?: Day;
  /** A single day is asked for. */
  readonly selectOneDate?: boolean;
}

registerScreen('PERIOD', () => import('./PeriodModal'));

/** Lets the user choose the first and the last day of a period; undefined when none was chosen. */
export const choosePeriod = (choice: PeriodChoice) => ask<Period>('PERIOD', choice);
