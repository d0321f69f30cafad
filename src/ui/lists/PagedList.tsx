import type { ReactElement, ReactNode } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import type { Pages } from '@/records/usePages';
import { theme } from '@/theme';
import { EmptyState } from '../states/EmptyState';
import { FailedLoad } from '../states/FailedLoad';
import { FailedReload } from '../states/FailedReload';
import { GreyLines } from '../states/GreyLines';
import { type Grouping, LongList } from './LongList';
import { PullToReload } from './PullToReload';

interface Props<T> {
  readonly pages: Omit<Pages<T>, 'all' | 'again' | 'renew' | 'put' | 'remove' | 'update'>;
  readonly renderRow: (row: T) => ReactElement | null;
  readonly grouping?: Grouping<T>;
  /** Above the rows; scrolls with them. */
  readonly header?: ReactNode;
  /** The same below the rows. */
  readonly footer?: ReactNode;
  /** Shown when there are no rows. */
  readonly empty?: ReactNode;
}

/** As an inline default value it would keep the React Compiler from optimising the list. */
const nothing = <EmptyState />;

/** A list of any length, with its loading, empty and failed states. */
export function PagedList<T>({ pages, renderRow, grouping, header, footer, empty = nothing }: Props<T>) {
  const { rows, loading, failure, isStale, keyOf } = pages;
  const failed = failure && <FailedLoad error={failure.error} retry={pages.retry} />;
  if (!rows.length && loading === 'first') return <GreyLines />;
  if (!rows.length && !grouping?.groups.length)
    return (
      <View style={styles.all}>
        {header}
        {failed ?? empty}
      </View>
    );
  return (
    <View aria-busy={isStale} style={[styles.all, isStale && styles.stale]}>
      {/* Not inside the list, where the head of a group would cover it. */}
      {failure?.load === 'first' && <FailedReload error={failure.error} retry={pages.retry} />}
      <LongList
        rows={rows}
        keyOf={keyOf}
        renderRow={renderRow}
        grouping={grouping}
        isStale={isStale}
        onEnd={pages.more}
        refreshControl={<PullToReload isLoading={loading === 'first'} reload={pages.reload} />}
        header={<View>{header}</View>}
        footer={
          <>
            {failure?.load === 'more' && <FailedLoad isRow error={failure.error} retry={pages.retry} />}
            {loading === 'more' && <ActivityIndicator color={theme.colorPrimary} style={styles.more} />}
            {footer}
          </>
        }
      />
    </View>
  );
}

const styles = StyleSheet.create({
  all: { flex: 1 },
  stale: { opacity: 0.5 },
  more: { padding: theme.space.page },
});
