import { FlashList, type FlashListRef } from '@shopify/flash-list';
import {
  type ReactElement,
  type Ref,
  useEffect,
  useEffectEvent,
  useImperativeHandle,
  useRef,
  useState,
} from 'react';
import { View } from 'react-native';
import { besideKeyboard } from '@/platform/keyboard/besideKeyboard';
import { useReadingOrder } from '@/platform/keyboard/readingOrder';
import { TouchCopy } from '@/platform/keyboard/TouchCopy';
import { allowsMotion } from '@/platform/motion/allowsMotion';
import { ErrorBoundary } from '../states/ErrorBoundary';
import { FailedLoad } from '../states/FailedLoad';
import type { Group } from './groups';

export interface Grouping<T> {
  readonly groups: readonly Group<T>[];
  /** The head stays in sight while its rows pass. */
  readonly renderHead: (group: Group<T>) => ReactElement;
  /** Scrolls to the group with this key, once for each object. */
  readonly current?: { readonly key: string };
}

interface Props<T> {
  readonly ref?: Ref<FlashListRef<T>>;
  readonly rows: readonly T[];
  readonly keyOf: (row: T) => string;
  /** While people scroll, rows take over each other's view: one with a state of its own needs a `key`. */
  readonly renderRow: (row: T) => ReactElement | null;
  /** Shows the rows of these groups. */
  readonly grouping?: Grouping<T>;
  readonly header?: ReactElement;
  readonly footer?: ReactElement;
  readonly onEnd?: () => void;
  readonly refreshControl?: ReactElement<object>;
  /** Other rows take the place of these, and begin at the top. */
  readonly isStale?: boolean;
  readonly scrollEnabled?: boolean;
}

type RowProps<T> = Pick<Props<T>, 'renderRow'> & { readonly row: T };

const Row = <T,>({ row, renderRow }: RowProps<T>) => renderRow(row);

/** One that can't be drawn never hides the others. */
const SafeRow = <T,>(props: RowProps<T>) => (
  <ErrorBoundary subject={props.row} fallback={() => null}>
    <Row {...props} />
  </ErrorBoundary>
);

/** Draws only the rows in sight, however many there are. */
export function LongList<T>({
  ref,
  rows,
  keyOf,
  renderRow,
  grouping,
  isStale,
  onEnd,
  scrollEnabled,
  ...props
}: Props<T>) {
  const list = useRef<FlashListRef<T | Group<T>>>(null);
  useImperativeHandle(ref, () => list.current as FlashListRef<T>);
  const heads = new Set<unknown>(grouping?.groups);
  const items = grouping ? grouping.groups.flatMap(group => [group, ...group.rows]) : rows;
  const isHead = (item: T | Group<T>): item is Group<T> => heads.has(item);
  const current = grouping?.current;
  const goTo = useEffectEvent((key?: string) => {
    const index = items.findIndex(item => isHead(item) && item.key === key);
    if (index >= 0) void list.current?.scrollToIndex({ index, animated: allowsMotion() });
  });
  useEffect(() => {
    if (isStale) list.current?.scrollToOffset({ offset: 0, animated: false });
  }, [isStale]);
  useEffect(() => goTo(current?.key), [current]);
  useReadingOrder(list, items);
  const [held, hold] = useState<string>();
  const typeOf = (row: T) => (keyOf(row) === held ? 'held' : 'row');
  const shown = (
    <FlashList
      ref={list}
      // The list reads the types only of rows that it takes for new.
      data={held === undefined ? items : [...items]}
      keyExtractor={item => (isHead(item) ? `head ${item.key}` : keyOf(item))}
      // Only rows of the same type take over each other's view, and with it the focus.
      getItemType={item => (isHead(item) ? 'head' : typeOf(item))}
      stickyHeaderIndices={grouping && items.flatMap((item, index) => (isHead(item) ? index : []))}
      renderItem={({ item, target }) => {
        if (!isHead(item))
          return (
            <View onFocus={() => hold(keyOf(item))}>
              <SafeRow row={item} renderRow={renderRow} />
            </View>
          );
        const head = grouping && <SafeRow row={item} renderRow={grouping.renderHead} />;
        return target === 'StickyHeader' ? <TouchCopy>{head}</TouchCopy> : (head ?? null);
      }}
      // Every scroll event renders the list: allow fewer of them, and prepare rows further ahead.
      scrollEventThrottle={48}
      drawDistance={500}
      scrollEnabled={scrollEnabled}
      onEndReached={onEnd}
      onEndReachedThreshold={0.7}
      // Otherwise a new first row would stay hidden above the visible ones.
      maintainVisibleContentPosition={{ disabled: true }}
      ListHeaderComponent={props.header}
      ListFooterComponent={props.footer}
      refreshControl={props.refreshControl}
      {...besideKeyboard}
    />
  );
  // The library sometimes loses count when rows go from a list that was scrolled: a new one then takes its place.
  return (
    <ErrorBoundary
      subject={rows}
      fallback={() => (
        // One that breaks as well would otherwise be replaced again and again, and the app would stand still.
        <ErrorBoundary fallback={retry => <FailedLoad error={undefined} retry={retry} />}>
          {shown}
        </ErrorBoundary>
      )}
    >
      {shown}
    </ErrorBoundary>
  );
}
