import { drawing } from './drawing';
import { line } from './shapes';
import { symbol } from './symbol';

/** At the end of form rows that open a chooser. */
export const IconFieldChevron = symbol('M9.5 5l7 7-7 7');

const pale = '#DCE7F9';

export const IconLink = drawing(
  25,
  24,
  color =>
    line(
      'M10.5 14a4.5 4.5 0 0 0 6.4 0l4-4a4.53 4.53 0 0 0-6.4-6.4l-1.5 1.5M14.5 10a4.5 4.5 0 0 0-6.4 0l-4 4a4.53 4.53 0 0 0 6.4 6.4l1.5-1.5',
      color,
      2.6,
    ),
  pale,
);
