import type { FlashListRef } from '@shopify/flash-list';
import type { RefObject } from 'react';
import type { ScrollViewInstance, ViewInstance } from 'react-native';
import { type ArrowKey, focusGrip, type Point } from '@/platform/drag/Grip';
import { createValue } from '@/platform/value';
import type { Id } from '@/state';
import { isSameId } from '@/state/rows';
import type { Task } from '../props';
import { type Place, toDrop, withoutCard } from './boardDrop';
import type { TaskGroup, TaskGroups } from './groups';

export interface Drag {
  readonly task: Task;
  /** Where the card would lie. */
  readonly over: Place;
  /** The room that the card takes, with its margin. */
  readonly room: number;
  readonly width: number;
}

interface Column {
  readonly frame: ViewInstance;
  readonly list: RefObject<FlashListRef<Task> | null>;
}

/** So near to an edge, whatever lies below the card scrolls. */
const EDGE = 80;
const PACE = 10;

const boxOf = (view: Pick<ViewInstance, 'getBoundingClientRect'>) => view.getBoundingClientRect();
const limit = (value: number, most: number) => Math.max(0, Math.min(value, most));

/** Follows a card from column to column. Views tell where they lie, so that nothing has to be calculated twice. */
export function createBoardDrag() {
  const drag = createValue<Drag | undefined>(undefined);
  /** The upper left corner of the lifted card, on the board. */
  const corner = createValue<Point>({ x: 0, y: 0 });
  const cards = new Map<string, ViewInstance>();
  const columns = new Map<string, Column>();
  let scroller: ScrollViewInstance | null = null;
  let scrolled = 0;
  let groups: TaskGroups = [];
  /** Where the finger is, and where on the card. Without one, the card is moved by keyboard. */
  let held: { readonly finger: Point; readonly x: number; readonly y: number } | undefined;
  let frame = 0;

  /** Places the lifted card by its corner in the window. */
  function put(x: number, y: number) {
    if (!scroller) return;
    const { left, top } = boxOf(scroller);
    corner.set({ x: x - left, y: y - top });
  }

  const groupOf = (id: Id) => groups.find(group => isSameId(group.id, id));

  /** The loaded cards that are in sight, without the gap that the lifted one has left. */
  function boxesIn(group: TaskGroup, { task, room }: Drag) {
    const from = group.items.findIndex(({ id }) => isSameId(id, task.id));
    return withoutCard(group, task).flatMap((card, at) => {
      const view = cards.get(String(card.id));
      if (!view) return [];
      const { top, height } = boxOf(view);
      return { at, top: from >= 0 && at >= from ? top - room : top, height };
    });
  }

  function columnUnder({ x }: Point) {
    const away = ({ frame: view }: Column) => {
      const { left, width } = boxOf(view);
      return Math.abs(left + width / 2 - x);
    };
    const [nearest] = [...columns].toSorted(([, one], [, other]) => away(one) - away(other));
    return groups.find(({ id }) => String(id) === nearest?.[0]);
  }

  function lay(now: Drag, over: Place) {
    if (over.column !== now.over.column || over.at !== now.over.at) drag.set({ ...now, over });
  }

  function follow() {
    const now = drag.get();
    const group = held && columnUnder(held.finger);
    if (!now || !held || !group) return;
    const y = held.finger.y - held.y;
    const boxes = boxesIn(group, now);
    const below = boxes.find(({ top, height }) => top + height / 2 > y);
    lay(now, { column: group.id, at: below?.at ?? (boxes.at(-1)?.at ?? -1) + 1 });
  }

  /** Scrolls for as long as the finger stays near an edge. */
  function scroll() {
    const now = drag.get();
    const column = now && columns.get(String(now.over.column));
    if (!now || !held || !scroller || !column) return;
    const { x, y } = held.finger;
    const pace = (at: number, from: number, to: number) =>
      at < from + EDGE ? -PACE : at > to - EDGE ? PACE : 0;
    const board = boxOf(scroller);
    const across = pace(x, board.left, board.right);
    if (across) scroller.scrollTo({ x: Math.max(0, scrolled + across), animated: false });
    const { top, bottom } = boxOf(column.frame);
    const along = pace(y, top, bottom);
    const list = column.list.current;
    if (along && list)
      list.scrollToOffset({
        offset: Math.max(0, list.getAbsoluteLastScrollOffset() + along),
        animated: false,
      });
    if (across || along) follow();
    frame = requestAnimationFrame(scroll);
  }

  function focus({ id }: Task) {
    const view = cards.get(String(id));
    if (view) focusGrip(view);
  }

  /** Brings the gap into sight, and the card into the gap. */
  async function reveal() {
    const now = drag.get();
    const column = now && columns.get(String(now.over.column));
    const group = now && groupOf(now.over.column);
    if (!now || !column || !group || !scroller) return;
    const { left, width } = boxOf(column.frame);
    const board = boxOf(scroller);
    const middle = left + width / 2 - (board.left + board.width / 2);
    scroller.scrollTo({ x: Math.max(0, scrolled + middle), animated: false });
    const index = Math.min(now.over.at, group.items.length - 1);
    if (index >= 0) await column.list.current?.scrollToIndex({ index, viewPosition: 0.5, animated: false });
    requestAnimationFrame(() => {
      const frameNow = boxOf(column.frame);
      const boxes = boxesIn(group, now);
      const below = boxes.find(({ at }) => at >= now.over.at);
      const last = boxes.at(-1);
      const top = below?.top ?? (last ? last.top + last.height : frameNow.top);
      put(frameNow.left + (frameNow.width - now.width) / 2, top);
    });
  }

  return {
    drag,
    corner,
    follows(next: TaskGroups) {
      groups = next;
    },
    setScroller(view: ScrollViewInstance | null) {
      scroller = view;
    },
    onScroll(x: number) {
      scrolled = x;
    },
    setCard(id: Id, view: ViewInstance | null) {
      if (view) cards.set(String(id), view);
      else cards.delete(String(id));
    },
    setColumn(id: Id, column: Column | undefined) {
      if (column) columns.set(String(id), column);
      else columns.delete(String(id));
    },

    lift(task: Task, column: Id, finger?: Point) {
      const view = cards.get(String(task.id));
      const at = groupOf(column)?.items.findIndex(({ id }) => isSameId(id, task.id)) ?? -1;
      if (!view || at < 0) return;
      const { left, top, width, height } = boxOf(view);
      put(left, top);
      drag.set({ task, over: { column, at }, room: height, width });
      held = finger && { finger, x: finger.x - left, y: finger.y - top };
      if (!held) return;
      frame = requestAnimationFrame(scroll);
    },
    move(finger: Point) {
      if (!held) return;
      held = { ...held, finger };
      put(finger.x - held.x, finger.y - held.y);
      follow();
    },
    step(key: ArrowKey) {
      const now = drag.get();
      if (!now) return;
      const { column, at } = now.over;
      const index = groups.findIndex(({ id }) => isSameId(id, column));
      const aside = key === 'ArrowLeft' ? -1 : key === 'ArrowRight' ? 1 : 0;
      const down = key === 'ArrowUp' ? -1 : key === 'ArrowDown' ? 1 : 0;
      const group = groups[limit(index + aside, groups.length - 1)];
      if (!group) return;
      lay(now, { column: group.id, at: limit(at + down, withoutCard(group, now.task).length) });
      void reveal();
    },
    /** Returns what the drop changes, if anything. */
    drop(isWanted: boolean) {
      cancelAnimationFrame(frame);
      const now = drag.get();
      drag.set(undefined);
      if (now && !held) setTimeout(focus, 100, now.task);
      return now && isWanted ? toDrop(groups, now.task, now.over) : undefined;
    },
  };
}

export type BoardDrag = ReturnType<typeof createBoardDrag>;
