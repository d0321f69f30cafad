/*
 * Draws three icons on a square of 24, each as a single path with a line width of 1.8, and passes
 * no colour for any of them.
 */
import { drawing } from './drawing';
import { box, line } from './shapes';

export const IconPrinter = drawing(24, 24, color =>
  line(`M7 8V3.5h10V8M7 17H4.5V8h15v9H17M16.5 11.2h.01${box(7, 14, 10, 6.5, 1)}`, color, 1.8),
);
export const IconComment = drawing(24, 24, color =>
  line('M4 4.5h16v12.5h-9L7 20.5V17H4zM8 9h8M8 12.5h5', color, 1.8),
);
/** Two boxes with a tick. */
export const IconSelectSeveral = drawing(24, 24, color =>
  line(`${box(7.5, 3.5, 13, 13, 2)}M16.5 20.5h-11a2 2 0 0 1-2-2v-11M10.8 10l2.4 2.4 4-4.6`, color, 1.8),
);
