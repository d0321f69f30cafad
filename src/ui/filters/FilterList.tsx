import { IconListSelected } from '@/icons/lists';
import type { Id } from '@/state';
import { ChooserModal } from '../lists/ChooserModal';
import { ListRow } from '../lists/ListRow';
import { PagedList } from '../lists/PagedList';
import type { Pages, Query } from '../lists/usePages';
import { useSelection } from '../lists/useSelection';

export interface FilterRow {
  readonly id?: Id | null;
  readonly name?: string;
  readonly user_id?: Id;
}

/** The screen that opens a filter also has to close it, once it has the answer. */
export interface FilterProps<T> {
  readonly multi?: boolean;
  readonly selectedItem?: Partial<T>;
  readonly selectedItems?: readonly T[];
  /** Called with the pressed row or, with `multi`, with all selected rows once they are saved. */
  onItemSelect?(choice: T | readonly T[]): void;
  /** The rows are people, whom some records identify by `user_id`. */
  readonly isEmployeeFilter?: boolean;
  /** Added to the request, to narrow the rows. */
  readonly params?: Query;
}

interface Props<T> extends FilterProps<T> {
  readonly componentId: string;
  readonly title: string;
  readonly pages: Pages<T>;
  readonly getItemName?: (row: T) => string | undefined;
}

/** The row for "all" has no id, and neither has an empty selection. */
const isSame = (one?: Id | null, other?: Id | null) => String(one ?? '') === String(other ?? '');

const isSamePerson = (entry: FilterRow, { id, user_id = id ?? undefined }: FilterRow) =>
  isSame(entry.id, user_id) || isSame(entry.user_id, user_id);

/** Selects one or several rows by which another list is filtered. */
export function FilterList<T extends FilterRow>({ componentId, title, pages, ...props }: Props<T>) {
  const { multi, selectedItem, selectedItems, onItemSelect, isEmployeeFilter, getItemName } = props;
  const { chosen, has, toggle } = useSelection<T>(
    selectedItems,
    isEmployeeFilter ? isSamePerson : (entry, row) => isSame(entry.id, row.id),
  );
  const isChosen = (row: T) => (multi ? has(row) : isSame(selectedItem?.id, row.id));
  return (
    <ChooserModal
      componentId={componentId}
      title={title}
      onSave={multi ? () => onItemSelect?.(chosen) : undefined}
    >
      <PagedList
        pages={pages}
        renderRow={row => (
          <ListRow
            label={getItemName ? getItemName(row) : row.name}
            choice={multi ? 'checkbox' : 'radio'}
            isChosen={isChosen(row)}
            right={isChosen(row) && <IconListSelected />}
            onPress={() => (multi ? toggle(row) : onItemSelect?.(row))}
          />
        )}
      />
    </ChooserModal>
  );
}
