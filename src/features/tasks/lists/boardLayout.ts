import type { FlashListRef } from '@shopify/flash-list';
import type { RefObject } from 'react';
import type { ScrollViewInstance, ViewInstance } from 'react-native';
import { focusGrip, type Point } from '@/platform/drag/Grip';
import type { Id } from '@/state';
import type { Task } from '../props';

interface Column {
  readonly frame: ViewInstance;
  readonly list: RefObject<FlashListRef<Task> | null>;
}

/** So near to an edge, whatever lies below a dragged card scrolls. */
const EDGE = 80;
const PACE = 10;

const boxOf = (view: Pick<ViewInstance, 'getBoundingClientRect'>) => view.getBoundingClientRect();

const paceAt = (at: number, from: number, to: number) =>
  at < from + EDGE ? -PACE : at > to - EDGE ? PACE : 0;

/** Knows where the columns and cards of a board lie in the window, and scrolls them. */
export function createBoardLayout() {
  const cards = new Map<string, ViewInstance>();
  const columns = new Map<string, Column>();
  let board: ScrollViewInstance | null = null;
  let scrolled = 0;

  const scrollBy = (way: number) => board?.scrollTo({ x: Math.max(0, scrolled + way), animated: false });

  return {
    setBoard(view: ScrollViewInstance | null) {
      board = view;
    },
    onScroll(x: number) {
      scrolled = x;
    },
    setCard(id: Id, view: ViewInstance | undefined) {
      if (view) cards.set(String(id), view);
      else cards.delete(String(id));
    },
    setColumn(id: Id, column: Column | undefined) {
      if (column) columns.set(String(id), column);
      else columns.delete(String(id));
    },

    /** Undefined for cards that are out of sight. */
    boxOfCard(id: Id) {
      const view = cards.get(String(id));
      return view && boxOf(view);
    },
    focusCard(id: Id) {
      const view = cards.get(String(id));
      if (view) focusGrip(view);
    },
    /** A place of the window, as seen from the board's corner. */
    onBoard({ x, y }: Point): Point {
      const { left, top } = board ? boxOf(board) : { left: 0, top: 0 };
      return { x: x - left, y: y - top };
    },
    boxOfColumn(id: Id) {
      const column = columns.get(String(id));
      return column && boxOf(column.frame);
    },
    columnUnder({ x }: Point) {
      const away = ({ frame }: Column) => {
        const { left, width } = boxOf(frame);
        return Math.abs(left + width / 2 - x);
      };
      return [...columns].sort(([, one], [, other]) => away(one) - away(other))[0]?.[0];
    },

    /** Scrolls a little if the finger is near an edge. Returns whether it is. */
    scrollNear({ x, y }: Point, id: Id) {
      const column = columns.get(String(id));
      if (!board || !column) return false;
      const { left, right } = boxOf(board);
      const across = paceAt(x, left, right);
      if (across) scrollBy(across);
      const { top, bottom } = boxOf(column.frame);
      const along = paceAt(y, top, bottom);
      const list = column.list.current;
      const offset = Math.max(0, (list?.getAbsoluteLastScrollOffset() ?? 0) + along);
      if (along) list?.scrollToOffset({ offset, animated: false });
      return across !== 0 || along !== 0;
    },
    /** Brings a place of a column into sight. */
    async reveal(id: Id, index: number) {
      const column = columns.get(String(id));
      if (!board || !column) return;
      const [around, own] = [boxOf(board), boxOf(column.frame)];
      scrollBy(own.left + own.width / 2 - (around.left + around.width / 2));
      if (index >= 0) await column.list.current?.scrollToIndex({ index, viewPosition: 0.5, animated: false });
      await new Promise(requestAnimationFrame);
    },
  };
}
