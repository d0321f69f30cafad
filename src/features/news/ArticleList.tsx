import type { ReactElement } from 'react';
import { StyleSheet } from 'react-native';
import { Messages } from '@/messages/lists';
import type { Id } from '@/state';
import { theme } from '@/theme';
import { SearchBox } from '@/ui/fields/SearchBox';
import { useIntl } from '@/ui/intl';
import { GroupHead } from '@/ui/lists/GroupHead';
import type { Group } from '@/ui/lists/groups';
import { PagedList } from '@/ui/lists/PagedList';
import { EmptyState } from '@/ui/states/EmptyState';
import type { Articles } from './useArticles';

interface Props<T extends { readonly id: Id }> {
  readonly articles: Articles<T>;
  /** Their keys are the titles. */
  readonly sections: readonly Group<T>[];
  readonly renderRow: (row: T) => ReactElement;
  readonly emptyLabel: string;
  /** Adds the first one. */
  readonly onAdd?: () => void;
}

/** What matters most stands in a section of its own, above the others. */
export function ArticleList<T extends { readonly id: Id }>(props: Props<T>) {
  const { articles, sections, renderRow, emptyLabel, onAdd } = props;
  const { pages, onSearch, isNarrowed } = articles;
  const { formatMessage } = useIntl();
  const empty = isNarrowed ? (
    <EmptyState emptyLabel={formatMessage(Messages.no_results)} />
  ) : (
    <EmptyState emptyLabel={emptyLabel} onAdd={onAdd} />
  );
  return (
    <>
      <SearchBox onChangeText={onSearch} style={styles.search} />
      <PagedList
        pages={pages}
        grouping={{
          groups: sections.filter(({ rows }) => rows.length > 0),
          renderHead: ({ key }) => <GroupHead title={key} />,
        }}
        empty={empty}
        renderRow={renderRow}
      />
    </>
  );
}

const styles = StyleSheet.create({
  search: { paddingHorizontal: theme.space.page, paddingVertical: theme.space.label },
});
