import type { Bridge } from '@/platform/webPage/page';

/**
 * Runs in the page and reports the height of its content whenever it changes. Content that is as tall as the
 * view would make both grow forever, so the reports stop after a few such steps in a row.
 */
export function tellHeight({ tell }: Bridge) {
  'show source';
  let width = innerWidth;
  let isStep = false;
  let steps = 0;
  addEventListener('resize', () => {
    isStep = innerWidth === width;
    width = innerWidth;
    setTimeout(() => {
      isStep = false;
    });
  });
  new ResizeObserver(() => {
    steps = isStep ? steps + 1 : 0;
    if (steps < 4) tell(document.body.scrollHeight);
  }).observe(document.body);
}
