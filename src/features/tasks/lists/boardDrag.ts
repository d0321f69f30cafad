import type { ArrowKey, Point } from '@/platform/drag/Grip';
import { createValue } from '@/platform/value';
import type { Id } from '@/state';
import { isSameId } from '@/state/rows';
import type { Task } from '../props';
import { type Place, toDrop, withoutCard } from './boardDrop';
import { createBoardLayout } from './boardLayout';
import type { TaskGroup, TaskGroups } from './groups';

export interface Drag {
  readonly task: Task;
  /** Where the card would lie. */
  readonly over: Place;
  /** The room that the card takes, with its margin. */
  readonly room: number;
  readonly width: number;
}

const steps: Readonly<Record<ArrowKey, readonly [aside: number, down: number]>> = {
  ArrowLeft: [-1, 0],
  ArrowRight: [1, 0],
  ArrowUp: [0, -1],
  ArrowDown: [0, 1],
};
const limit = (value: number, most: number) => Math.max(0, Math.min(value, most));

/** Follows a card from column to column. */
export function createBoardDrag() {
  const layout = createBoardLayout();
  const drag = createValue<Drag | undefined>(undefined);
  /** The upper left corner of the lifted card, on the board. */
  const corner = createValue<Point>({ x: 0, y: 0 });
  /** That of the place where it would lie. */
  const gap = createValue<Point>({ x: 0, y: 0 });
  let groups: TaskGroups = [];
  /** Where the finger is, and where on the card. Without one, the card is moved by keyboard. */
  let held: { readonly finger: Point; readonly onCard: Point } | undefined;
  let frame = 0;

  const groupOf = (id?: Id) => groups.find(group => isSameId(group.id, id));

  /** The other cards in sight, as they lie without the gap that the lifted one has left. */
  function boxesIn(group: TaskGroup, { task, room }: Drag) {
    const from = group.items.findIndex(({ id }) => isSameId(id, task.id));
    return withoutCard(group, task).flatMap(({ id }, at) => {
      const box = layout.boxOfCard(id);
      if (!box) return [];
      return { at, top: from >= 0 && at >= from ? box.top - room : box.top, height: box.height };
    });
  }

  function lay(now: Drag, over: Place) {
    if (over.column !== now.over.column || over.at !== now.over.at) drag.set({ ...now, over });
    const column = layout.boxOfColumn(over.column);
    const group = groupOf(over.column);
    if (!column || !group) return;
    const boxes = boxesIn(group, now);
    const last = boxes.at(-1);
    const end = last ? last.top + last.height : column.top;
    const y = boxes.find(({ at }) => at >= over.at)?.top ?? end;
    gap.set(layout.onBoard({ x: column.left + (column.width - now.width) / 2, y }));
  }

  /** Lays the card where the finger holds it. */
  function follow() {
    const now = drag.get();
    if (!now || !held) return;
    const { finger, onCard } = held;
    const top = finger.y - onCard.y;
    corner.set(layout.onBoard({ x: finger.x - onCard.x, y: top }));
    const group = groupOf(layout.columnUnder(finger));
    if (!group) return;
    const boxes = boxesIn(group, now);
    const below = boxes.find(box => box.top + box.height / 2 > top);
    lay(now, { column: group.id, at: below?.at ?? (boxes.at(-1)?.at ?? -1) + 1 });
  }

  function scroll() {
    const now = drag.get();
    if (!now || !held) return;
    if (layout.scrollNear(held.finger, now.over.column)) follow();
    frame = requestAnimationFrame(scroll);
  }

  /** Lays a card into the gap that is moved by keyboard. */
  async function showGap() {
    const now = drag.get();
    const group = groupOf(now?.over.column);
    if (!now || !group) return;
    const { column, at } = now.over;
    await layout.reveal(column, Math.min(at, group.items.length - 1));
    lay(now, now.over);
    corner.set(gap.get());
  }

  return {
    layout,
    drag,
    corner,
    gap,
    follows(next: TaskGroups) {
      groups = next;
    },

    lift(task: Task, column: Id, finger?: Point) {
      const box = layout.boxOfCard(task.id);
      const at = groupOf(column)?.items.findIndex(({ id }) => isSameId(id, task.id)) ?? -1;
      if (!box || at < 0) return;
      const { left, top, width, height } = box;
      const start = layout.onBoard({ x: left, y: top });
      corner.set(start);
      gap.set(start);
      drag.set({ task, over: { column, at }, room: height, width });
      held = finger && { finger, onCard: { x: finger.x - left, y: finger.y - top } };
      if (held) frame = requestAnimationFrame(scroll);
    },
    move(finger: Point) {
      held = held && { ...held, finger };
      follow();
    },
    step(key: ArrowKey) {
      const now = drag.get();
      if (!now) return;
      const [aside, down] = steps[key];
      const index = groups.findIndex(({ id }) => isSameId(id, now.over.column));
      const group = groups[limit(index + aside, groups.length - 1)];
      if (!group) return;
      const last = withoutCard(group, now.task).length;
      lay(now, { column: group.id, at: limit(now.over.at + down, last) });
      void showGap();
    },
    /** Returns what the drop changes, if anything. */
    drop(isWanted: boolean) {
      cancelAnimationFrame(frame);
      const now = drag.get();
      drag.set(undefined);
      // By then, the card is drawn at its new place.
      if (now && !held) setTimeout(layout.focusCard, 100, now.task.id);
      return now && isWanted ? toDrop(groups, now.task, now.over) : undefined;
    },
  };
}

export type BoardDrag = ReturnType<typeof createBoardDrag>;
