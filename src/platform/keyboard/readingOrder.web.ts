import { useEffect } from 'react';
import type { UseReadingOrder } from './readingOrder.types';

/** Moves a row without taking its focus. Where browsers don't have this, the order stays as it is. */
interface Rows extends HTMLElement {
  moveBefore?(row: Element, next: Element | null): void;
}

const isRow = (element: Element | null) =>
  element instanceof HTMLElement && element.style.position === 'absolute';
const topOf = (row: Element) => Number.parseFloat((row as HTMLElement).style.top);

function sort(list: HTMLElement) {
  const parts: readonly Rows[] = Array.from(list.firstElementChild?.children ?? []) as HTMLElement[];
  const rows = parts.find(part => isRow(part.firstElementChild));
  // A row that is moved while it is being pressed would miss the click.
  if (!rows?.moveBefore || list.matches(':active')) return;
  const sorted = Array.from(rows.children).sort((one, other) => topOf(one) - topOf(other));
  for (const [at, row] of sorted.entries())
    if (rows.children[at] !== row) rows.moveBefore(row, rows.children[at] ?? null);
}

const IDLE_MS = 200;

/** The list adds new rows at its end, wherever they appear on screen, so they are sorted after scrolling. */
export const useReadingOrder: UseReadingOrder = (list, rows) =>
  useEffect(() => {
    const node = rows.length ? (list.current?.getScrollableNode() as HTMLElement | undefined) : undefined;
    if (!node) return;
    let timer: ReturnType<typeof setTimeout>;
    const wait = () => {
      clearTimeout(timer);
      timer = setTimeout(sort, IDLE_MS, node);
    };
    wait();
    node.addEventListener('scroll', wait, { passive: true });
    return () => {
      clearTimeout(timer);
      node.removeEventListener('scroll', wait);
    };
  }, [list, rows]);
