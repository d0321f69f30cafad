import type { Bridge } from '@/platform/webPage/page';
import type { tellHeight as TellHeight } from './tellHeight';

/** Runs in the page. Tables that are wider than the page scroll sideways, each in a box of its own. */
export function showText(bridge: Bridge, tellHeight: typeof TellHeight) {
  'show source';
  for (const table of Array.from(document.querySelectorAll('table'))) {
    const box = document.createElement('div');
    box.style.overflowX = 'auto';
    table.replaceWith(box);
    box.append(table);
  }
  tellHeight(bridge);
}
