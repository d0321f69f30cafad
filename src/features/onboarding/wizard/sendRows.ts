import { isSameText } from '@/services/words/text';
import type { Unit } from '@/state';
import type { WizardBranch, WizardEmployeeRow, WizardOption } from './setup';

type Row = WizardBranch | WizardOption | WizardEmployeeRow;

/**
 * Creates what isn't there yet. A lost answer or an earlier set-up may have left some of it behind, so this looks
 * first. Each record stands for one row only, because two people can have the same name.
 */
export async function sendRows<T extends Row>(
  rows: readonly T[],
  known: readonly Unit[],
  create: (row: T) => Promise<unknown>,
) {
  const left = [...known];
  const take = ({ name }: Row) => {
    const at = left.findIndex(one => isSameText(one.name, name));
    return at < 0 ? undefined : left.splice(at, 1)[0];
  };
  const results = await Promise.allSettled(
    rows.map(async row => {
      const found = take(row);
      if (row.isMade) return row;
      const made = found ?? (await create(row));
      return { ...row, id: (made as Partial<Unit> | undefined)?.id, isMade: true };
    }),
  );
  const refusal = results.find(({ status }) => status === 'rejected') as PromiseRejectedResult | undefined;
  return {
    rows: rows.map((row, at) => {
      const result = results[at];
      return result?.status === 'fulfilled' ? result.value : row;
    }),
    failure: refusal?.reason as unknown,
  };
}

/** Puts the rows that were sent back among those that were not. */
export const merge = <T extends Row>(all: readonly T[], sent: readonly T[]) =>
  all.map(row => sent.find(({ key }) => key === row.key) ?? row);
