/*
 * Shows paged records as pressable rows under a page title. The props that are not the screen's
 * own travel together as one source to `usePages`, whose result feeds the list. A pressed row
 * hands its whole record to `onSelectItem`, while `onAdd` goes both to the page and to the empty
 * state.
 */
import { IconRowChevron } from '@/icons/signs';
import { type Source, usePages } from '@/records/usePages';
import type { Path } from '@/services/rest/endpoints';
import { theme } from '@/theme';
import { ListRow } from '@/ui/lists/ListRow';
import { PagedList } from '@/ui/lists/PagedList';
import { ListPage } from '@/ui/pages/ListPage';
import { EmptyState } from '@/ui/states/EmptyState';

/**
 * A row falls back to `title` only when `name` is null or undefined, so an empty `name` stays an
 * empty label.
 */
interface Named {
  readonly name?: string;
  readonly title?: string;
}

interface Props<T> extends Source<Path, T> {
  readonly componentId: string;
  readonly title: string;
  /** Adds a button to the top bar. */
  readonly onAdd?: () => void;
  readonly onSelectItem: (item: T) => void;
  readonly emptyLabel?: string;
}

/** A list of named records that are added and edited in a form. */
export function SimpleListScreen<T extends Named>({
  componentId,
  title,
  onAdd,
  onSelectItem,
  emptyLabel,
  ...source
}: Props<T>) {
  const list = usePages<Path, T>(source);
  return (
    <ListPage componentId={componentId} title={title} onAdd={onAdd}>
      <PagedList
        pages={list}
        empty={<EmptyState emptyLabel={emptyLabel} onAdd={onAdd} />}
        renderRow={item => (
          <ListRow
            label={item.name ?? item.title}
            right={<IconRowChevron color={theme.colorNeutral40} />}
            onPress={() => onSelectItem(item)}
          />
        )}
      />
    </ListPage>
  );
}
