import { numberWithCommas, withoutError } from '@/services/words/numbers';
import type { EmployeeAllowance } from '@/state';

type Entry = Pick<EmployeeAllowance, 'amount' | 'quantity'>;

/** 100 times 19.99 is 1,999, and not a little less. */
export const totalOf = ({ amount = 0, quantity = 1 }: Entry) => Math.trunc(withoutError(amount * quantity));

/** A deduction has a minus sign. */
export const writeAmount = (amount: number, type?: string) =>
  (type === 'receivable' ? '- ' : '') + numberWithCommas(amount);

/** The whole number that the text begins with. Without one it is once. What is recorded may be more exact, and stays. */
export function readTimes(text: string, recorded?: number) {
  if (recorded !== undefined && text === String(recorded)) return recorded;
  const times = Number.parseInt(text, 10);
  return Number.isNaN(times) ? 1 : times;
}
