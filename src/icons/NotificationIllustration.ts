/*
 * Builds a phone with two message bubbles from SVG fragments. The bubbles are 172 wide and the
 * phone 120, so they stick out on both sides.
 */
import { paint } from '@/theme/palette';
import { drawing } from './drawing';
import { dot, line, place, rect, shape, tick, words } from './shapes';

const bell =
  shape('M0-11a8 8 0 0 1 8 8v4l2.5 4h-21l2.5-4v-4a8 8 0 0 1 8-8z', paint.white) +
  line('M-2 9.5h4', paint.white, 4);

/**
 * `sign` has to be drawn around 0,0, because it is moved to the centre of the dot at 28,26.
 */
const message = (color: string, sign: string, widths: readonly number[]) =>
  rect(0, 0, 172, 52, 16, paint.white) + dot(28, 26, 16, color) + place(28, 26, sign) + words(56, 14, widths);

/** A phone that shows a notification. */
export const NotificationIllustration = drawing(
  280,
  168,
  () =>
    rect(0, 0, 280, 168, 20, paint.pale) +
    rect(80, 18, 120, 190, 22, paint.ink) +
    rect(88, 26, 104, 182, 15, paint.brandSoft) +
    place(74, 44, message(paint.rose, bell, [96, 60])) +
    place(34, 106, message(paint.green, tick(0, 0, paint.white), [80, 48])),
);
