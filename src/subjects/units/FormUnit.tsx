/*
 * Form rows that show chosen units by name and open a list screen to change them. `kind` picks
 * both the label and the screen, and `ask` starts the choice with the current selection and
 * `params`.
 */
import { Messages } from '@/messages/lists';
import type { Query } from '@/records/usePages';
import type { Unit } from '@/state';
import { FormQuestion } from '@/ui/form/FormQuestion';
import type { RowProps } from '@/ui/form/row';
import { useIntl } from '@/ui/intl';
import { chooseUnit, chooseUnits, type UnitKind, unitScreens } from './chooseUnit';

/**
 * A `label` among these wins over the one from `Messages`, because the row is spread after it.
 * `screen`, `value` and `ask` come after the spread and can't be replaced.
 */
type UnitRow = Partial<RowProps> & {
  readonly kind: UnitKind;
  /** Narrows the list. */
  readonly params?: Query;
};

interface One {
  readonly selected?: Partial<Unit>;
  readonly onSelect: (unit: Unit) => void;
}

interface Several {
  readonly selected?: readonly Unit[];
  readonly onSelect: (units: readonly Unit[]) => void;
}

/** A row for one region, branch, department or position. */
export function FormUnit({ kind, params, selected, ...row }: UnitRow & One) {
  const { formatMessage } = useIntl();
  return (
    <FormQuestion
      label={formatMessage(Messages[kind])}
      {...row}
      screen={unitScreens[kind]}
      value={selected?.name}
      ask={() => chooseUnit(kind, selected, params)}
    />
  );
}

/** A row for several of them. */
export function FormUnits({ kind, params, selected = [], ...row }: UnitRow & Several) {
  // Without a selection the value is an empty string; units named A and B show as "A, B".
  const { formatMessage } = useIntl();
  return (
    <FormQuestion
      label={formatMessage(Messages[kind])}
      {...row}
      screen={unitScreens[kind]}
      lines={3}
      value={selected.map(({ name }) => name).join(', ')}
      ask={() => chooseUnits(kind, selected, params)}
    />
  );
}
