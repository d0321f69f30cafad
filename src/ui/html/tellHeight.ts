import type { Bridge } from '@/platform/webPage/page';

/**
 * Runs in the page: tells how high its content is, and each time that this changes. Content that is as high as the
 * view would make it grow for ever: after a few such steps in a row nothing is told.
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
