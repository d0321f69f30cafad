import { useEffect } from 'react';
import type { UseReadingOrder } from './readingOrder.types';

/** Keeps the focus of what it moves; browsers without it keep their order. */
interface Rows extends HTMLElement {
  moveBefore?(row: Element, next: Element | null): void;
}

const isRow = (element: Element | null) =>
  element instanceof HTMLElement && element.style.position === 'absolute';
const topOf = (row: Element) => Number.parseFloat((row as HTMLElement).style.top);

function sort(list: HTMLElement) {
  const parts: readonly Rows[] = Array.from(list.firstElementChild?.children ?? []) as HTMLElement[];
  const rows = parts.find(part => isRow(part.firstElementChild));
  // A row that moves while it is being pressed would miss the click.
  if (!rows?.moveBefore || list.matches(':active')) return;
  const sorted = Array.from(rows.children).sort((one, other) => topOf(one) - topOf(other));
  for (const [at, row] of sorted.entries())
    if (rows.children[at] !== row) rows.moveBefore(row, rows.children[at] ?? null);
}

const REST = 200;

/** The list draws new rows last in the page, wherever they are seen: they are put in order while it rests. */
export const useReadingOrder: UseReadingOrder = (list, rows) =>
  useEffect(() => {
    const node = rows.length ? (list.current?.getScrollableNode() as HTMLElement | undefined) : undefined;
    if (!node) return;
    let timer: ReturnType<typeof setTimeout>;
    const wait = () => {
      clearTimeout(timer);
      timer = setTimeout(sort, REST, node);
    };
    wait();
    node.addEventListener('scroll', wait, { passive: true });
    return () => {
      clearTimeout(timer);
      node.removeEventListener('scroll', wait);
    };
  }, [list, rows]);
