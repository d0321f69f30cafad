/*
 * Lays out rows and columns as a table that scrolls sideways. Columns are first widened to fit
 * their numbers, and the heading and each row then use the same widths, which keeps the cells
 * aligned. The rows are either drawn all at once or handed to a list that scrolls by itself.
 */
import { FlashList, type FlashListRef } from '@shopify/flash-list';
import { type ReactElement, useRef } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useReadingOrder } from '@/platform/keyboard/readingOrder';
import { theme } from '@/theme';
import { Text } from '../Text';

interface Column<T> {
  readonly title: string;
  /**
   * The least width, and also the column's share of any space left over.
   */
  readonly width: number;
  /** Numbers stand at the right, so that they can be compared. */
  readonly isNumber?: boolean;
  /**
   * Called without its object when cells are drawn, so it can't rely on `this`. `at` is the index
   * of the row.
   */
  read(row: T, at: number): string | number | undefined | null;
}

interface Props<T> {
  readonly columns: readonly Column<T>[];
  readonly rows: readonly T[];
  /** Scrolls up and down by itself, for any number of rows. Otherwise the page scrolls. */
  readonly isPage?: boolean;
}

/**
 * The width reckoned for one character of a number, separators included.
 */
const DIGIT = 9;

/** Wide enough for its longest number, as none is ever broken. */
function toWhole<T>(rows: readonly T[], column: Column<T>): Column<T> {
  if (!column.isNumber) return column;
  // A missing value counts as no characters, but 0 counts as one.
  const lengthOf = (row: T, at: number) => String(column.read(row, at) ?? '').length;
  // If the longest number is "1.250.000", its 9 characters need 9 × 9 = 81, plus the padding on
  // both sides. A column of 60 grows to that, while one that is already wider keeps its width.
  const longest = rows.reduce((most, row, at) => Math.max(most, lengthOf(row, at)), 0);
  return { ...column, width: Math.max(column.width, longest * DIGIT + 2 * theme.space.tight) };
}

/** The columns share what is left of a wide window. */
const Line = <T,>({
  columns,
  role,
  draw,
}: Pick<Props<T>, 'columns'> & {
  readonly role: 'columnheader' | 'cell';
  draw: (column: Column<T>) => ReactElement;
}) => (
  <View role="row" style={styles.line}>
    {columns.map((column, at) => (
      <View key={at} role={role} style={[styles.cell, { width: column.width, flexGrow: column.width }]}>
        {draw(column)}
      </View>
    ))}
  </View>
);

/** Records side by side: wider than the screen, if need be, and scrolled sideways as a whole. */
export function DataTable<T>({ columns: wanted, rows, isPage = false }: Props<T>) {
  const { height } = useWindowDimensions();
  const list = useRef<FlashListRef<T>>(null);
  // Called in both modes, since hooks can't be conditional; without `isPage` no list is attached
  // to the ref.
  useReadingOrder(list, rows);
  // Looks through all rows, not just those in view, so that a column doesn't change its width
  // while the list scrolls.
  const columns = wanted.map(column => toWhole(rows, column));
  // The table gets at least this width. If 90 is left over beside columns of 100 and 200, they
  // grow by 30 and 60.
  const width = columns.reduce((sum, column) => sum + column.width, 0);
  // Stands outside the list, so it stays in place while the list's rows scroll.
  const heading = (
    <View style={styles.heading}>
      <Line
        columns={columns}
        role="columnheader"
        draw={({ title, isNumber }) => (
          <Text look="note" weight="medium" color="neutral80" align={isNumber ? 'right' : 'left'}>
            {title}
          </Text>
        )}
      />
    </View>
  );
  const drawRow = (row: T, at: number) => (
    <Line
      columns={columns}
      role="cell"
      draw={({ read, isNumber }) => (
        <Text look="note" color="secondary" align={isNumber ? 'right' : 'left'}>
          {read(row, at)}
        </Text>
      )}
    />
  );
  // Rows are keyed by index, as `T` promises no id. The list also draws rows up to one window
  // height beyond what is visible.
  return (
    <ScrollView horizontal style={isPage && styles.page} contentContainerStyle={styles.content}>
      <View role="table" style={[styles.table, { minWidth: width }]}>
        {heading}
        {isPage ? (
          <FlashList
            ref={list}
            data={rows}
            keyExtractor={(_, at) => String(at)}
            drawDistance={height}
            renderItem={({ item, index }) => drawRow(item, index)}
          />
        ) : (
          rows.map((row, at) => <View key={at}>{drawRow(row, at)}</View>)
        )}
      </View>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { flexGrow: 1 },
  table: { flex: 1 },
  heading: { backgroundColor: theme.background },
  line: {
    minHeight: theme.touch,
    paddingHorizontal: theme.space.label,
    flexDirection: 'row',
    alignItems: 'center',
    borderBottomWidth: 1,
    borderColor: theme.colorNeutral10,
  },
  cell: { paddingHorizontal: theme.space.tight, paddingVertical: theme.space.label },
});
