import { IconListSelected } from '@/icons/lists';
import type { Pages, Query } from '@/records/usePages';
import type { Id } from '@/state';
import { ChooserModal } from '@/ui/lists/ChooserModal';
import { ListRow } from '@/ui/lists/ListRow';
import { PagedList } from '@/ui/lists/PagedList';
import { useSelection } from '@/ui/lists/useSelection';

export interface FilterRow {
  readonly id?: Id | null;
  readonly name?: string;
}

interface OneRow<T> {
  readonly multi?: false;
  readonly selectedItem?: Partial<T>;
  /** Called with the pressed row. */
  onItemSelect?(choice: T): void;
}

interface SeveralRows<T> {
  readonly multi: true;
  readonly selectedItems?: readonly T[];
  /** Called with all selected rows once they are saved. */
  onItemSelect?(choice: readonly T[]): void;
}

/** The screen that opens a filter also has to close it, once it has the answer. */
export type FilterProps<T> = (OneRow<T> | SeveralRows<T>) & {
  /** Added to the request, to narrow the rows. */
  readonly params?: Query;
};

type Props<T> = FilterProps<T> & {
  readonly componentId: string;
  readonly title: string;
  readonly pages: Pages<T>;
  readonly getItemName?: (row: T) => string | undefined;
};

/** The row for "all" has no id, and neither has an empty selection. */
const isSame = (one?: Id | null, other?: Id | null) => String(one ?? '') === String(other ?? '');

/** Selects one or several rows by which another list is filtered. */
export function FilterList<T extends FilterRow>({ componentId, title, pages, ...props }: Props<T>) {
  const { getItemName } = props;
  const { chosen, has, toggle } = useSelection<T>(props.multi && props.selectedItems, ({ id }) => id);
  const isChosen = (row: T) => (props.multi ? has(row) : isSame(props.selectedItem?.id, row.id));
  return (
    <ChooserModal
      componentId={componentId}
      title={title}
      onSave={props.multi ? () => props.onItemSelect?.(chosen) : undefined}
    >
      <PagedList
        pages={pages}
        renderRow={row => (
          <ListRow
            label={getItemName ? getItemName(row) : row.name}
            choice={props.multi ? 'checkbox' : 'radio'}
            isChosen={isChosen(row)}
            right={isChosen(row) && <IconListSelected />}
            onPress={() => (props.multi ? toggle(row) : props.onItemSelect?.(row))}
          />
        )}
      />
    </ChooserModal>
  );
}
