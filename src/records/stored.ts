import { useEffect, useEffectEvent } from 'react';
import { createValue } from '@/platform/value';
import type { Employee, EmployeeRequest, EmployeeShift, Id } from '@/state';

/** The kinds of records of which screens hear. Areas add theirs. */
export interface Records {
  request: EmployeeRequest;
  employee: Employee;
  /** Somebody's shift on one day. */
  employeeShift: EmployeeShift;
}
type Kind = keyof Records;

/** The kinds that a list of such rows can show. */
export type KindOf<Row> = { [K in Kind]: Records[K] extends Row ? K : never }[Kind];

interface Change<Kept> {
  readonly how: 'created' | 'changed' | 'removed';
  readonly id?: Id;
  /** Missing if it was removed, or if the service hasn't answered with it. */
  readonly record?: Kept;
}

const latest = createValue<(Change<Records[Kind]> & { readonly kind: Kind }) | undefined>(undefined);

const teller =
  (how: 'created' | 'changed') =>
  <K extends Kind>(kind: K, record?: Records[K]) =>
    latest.set({ kind, how, id: record?.id, record });

/** Tell all that is open what the service has stored. Without the record itself, its lists load again. */
export const tellCreated = teller('created');
export const tellStored = teller('changed');
export const tellRemoved = (kind: Kind, id: Id) => latest.set({ kind, how: 'removed', id });

/** For whatever isn't one list or record: `usePages` and `useRecord` follow by themselves if they name the `kind`. */
export function useStored<K extends Kind>(
  kind: K | undefined,
  onChange: (change: Change<Records[K]>) => unknown,
) {
  const hear = useEffectEvent(onChange);
  useEffect(
    () =>
      latest.watch(() => {
        const change = latest.get();
        if (change && change.kind === kind) hear(change as Change<Records[K]>);
      }),
    [kind],
  );
}
