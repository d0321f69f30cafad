import { useState } from 'react';
import type { Edits, Seen } from '@/records/changeRecord';
import { isSame } from '@/records/isSame';
import { type Problems, useChecks } from './useChecks';

interface Held<T> extends Pick<Seen<T>, 'changes' | 'sent'> {
  /** What stood in these fields before they were touched. */
  readonly before: Partial<T>;
  /** What `changeRecord` has told. It holds until the record is loaded again. */
  readonly told?: { readonly now: T; readonly instead: T };
  /** It has told something before. The fields still compare with what they held at first. */
  readonly wasTold?: true;
}

/**
 * The values of a form, of which only those count that were touched: all others follow `opened`, which may load again.
 * `findProblems` is for `useChecks`. `edits` goes to `changeRecord`, which checks again what it is about to write, and
 * tells the form what others have recorded.
 */
export function useEdits<T extends object, K extends string = never>(
  opened: T,
  findProblems: (values: T) => Problems<K> = () => ({}) as Problems<K>,
) {
  const [held, hold] = useState<Held<T>>({ changes: {}, before: {} });
  const { changes, before, told, sent } = held;
  const isTold = told !== undefined && isSame(told.instead, opened);
  // Once the record has loaded again, it counts even if somebody changes it back.
  if (told && !isTold) hold({ ...held, told: undefined });
  const latest = isTold ? told.now : opened;
  const values = { ...latest, ...changes };
  const { errors, check } = useChecks(findProblems(values));
  const names = Object.keys(changes) as (keyof T)[];

  const edits: Edits<T> = {
    shown: { ...latest, ...before },
    changes,
    sent,
    check: next => check(findProblems(next)),
    show: ({ shown, ...rest }: Seen<T>) =>
      hold({ ...rest, before: {}, told: { now: shown, instead: opened }, wasTold: true }),
  };
  const change = (part: Partial<T>) =>
    hold(now => {
      const touched = Object.keys(part).map(name => [name, latest[name as keyof T]]);
      return {
        ...now,
        changes: { ...now.changes, ...part },
        before: { ...Object.fromEntries(touched), ...now.before },
      };
    });
  return {
    values,
    /** What the form last heard of, whatever was touched since. */
    recorded: latest,
    change,
    errors,
    check: () => check(),
    /** For `FormPage`: where nothing differs from what is recorded, nothing can get lost. */
    asksToClose: names.some(name => !isSame(changes[name], latest[name])) ? held.wasTold : false,
    edits,
  };
}
