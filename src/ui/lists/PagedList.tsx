import { FlashList, type FlashListRef } from '@shopify/flash-list';
import { type ReactElement, type ReactNode, useEffect, useRef } from 'react';
import { ActivityIndicator, RefreshControl, StyleSheet, View } from 'react-native';
import { besideKeyboard } from '@/platform/keyboard/besideKeyboard';
import { useReadingOrder } from '@/platform/keyboard/readingOrder';
import { theme } from '@/theme';
import { EmptyState } from '../states/EmptyState';
import { FailedLoad } from '../states/FailedLoad';
import { LoadingOverlay } from '../states/LoadingOverlay';
import type { Pages } from './usePages';

interface Props<T> {
  readonly pages: Pages<T>;
  readonly renderRow: (row: T) => ReactElement | null;
  /** Above the rows; scrolls with them. */
  readonly header?: ReactNode;
  /** Shown when there are no rows. */
  readonly empty?: ReactNode;
}

/** As an inline default value it would keep the React Compiler from optimising the list. */
const nothing = <EmptyState />;

/** A list of any length, with its loading, empty and failed states. */
export function PagedList<T>({ pages, renderRow, header, empty = nothing }: Props<T>) {
  const { rows, loading, failure, isStale, keyOf } = pages;
  const list = useRef<FlashListRef<T>>(null);
  useEffect(() => {
    if (isStale) list.current?.scrollToOffset({ offset: 0, animated: false });
  }, [isStale]);
  useReadingOrder(list, rows);

  const failed = failure && <FailedLoad error={failure.error} retry={pages.retry} />;
  const failedRow = failure && <FailedLoad isRow error={failure.error} retry={pages.retry} />;
  if (!rows.length && loading === 'first') return <LoadingOverlay />;
  if (!rows.length)
    return (
      <View style={styles.all}>
        {header}
        {failed ?? empty}
      </View>
    );
  return (
    <View aria-busy={isStale} style={[styles.all, isStale && styles.stale]}>
      <FlashList
        ref={list}
        data={rows}
        keyExtractor={keyOf}
        // Every scroll event renders the list: allow fewer of them, and prepare rows further ahead.
        scrollEventThrottle={48}
        drawDistance={500}
        renderItem={({ item }) => renderRow(item)}
        onEndReached={pages.more}
        onEndReachedThreshold={0.7}
        // Otherwise a new first row would stay hidden above the visible ones.
        maintainVisibleContentPosition={{ disabled: true }}
        {...besideKeyboard}
        refreshControl={
          <RefreshControl
            refreshing={loading === 'first'}
            onRefresh={pages.reload}
            colors={[theme.colorPrimary]}
            tintColor={theme.colorPrimary}
          />
        }
        ListHeaderComponent={
          <>
            {failure?.load === 'first' && failedRow}
            {header}
          </>
        }
        ListFooterComponent={
          <>
            {failure?.load === 'more' && failedRow}
            {loading === 'more' && <ActivityIndicator color={theme.colorPrimary} style={styles.more} />}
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
