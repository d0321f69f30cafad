/*
 * Turns records of a list into the text of a form row and opens the picker when the row asks. Both
 * variants pass the current selection to the picker and leave the rest, such as `onSelect`, to
 * `FormQuestion`.
 */
import { chooseRow, chooseRows } from '../lists/chooseRow';
import { describe, type Option } from '../lists/options';
import type { PickerList } from '../lists/Picker';
import { type Condition, FormQuestion } from './FormQuestion';
import type { Named, RowProps } from './row';

type ListRow = RowProps &
  Named &
  Condition & {
    /** The rows to select from, as for `PICKER`. */
    readonly list: PickerList;
  };

/**
 * Null and a missing selection both leave the row without a value.
 */
interface One<T> {
  readonly selected?: T | null;
  readonly onSelect: (row: T) => void;
}

/**
 * A missing selection counts as an empty list, whose joined text is empty.
 */
interface Several<T> {
  readonly selected?: readonly T[];
  readonly onSelect: (rows: readonly T[]) => void;
}

/**
 * `list` is spread last, so a title of its own wins over the label.
 */
const titled = ({ label, placeholder, list }: ListRow) => ({ title: label ?? placeholder, ...list });

/** A row for one record of a list. */
export const FormChoice = <T extends Option>({ selected, ...row }: ListRow & One<T>) => (
  <FormQuestion<T>
    {...row}
    screen="PICKER"
    value={selected ? describe(row.list).labelOf(selected) : undefined}
    ask={() => chooseRow<T>(titled(row), selected)}
  />
);

/** A row for several records of a list. */
export const FormChoices = <T extends Option>({ selected = [], ...row }: ListRow & Several<T>) => (
  <FormQuestion<readonly T[]>
    {...row}
    screen="PICKER"
    lines={3}
    value={selected.map(describe(row.list).labelOf).join(', ')}
    ask={() => chooseRows<T>(titled(row), selected)}
  />
);
