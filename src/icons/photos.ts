/*
 * Draws a camera in two sizes and a small picture sign. Both cameras use the same markup, so a
 * change shows in both.
 */
import { drawing } from './drawing';
import { box, dot, line, place, shape } from './shapes';

const body =
  'M9.4 3.5h5.2a2 2 0 0 1 1.7.9l1.2 1.8H19a3 3 0 0 1 3 3V17a3 3 0 0 1-3 3H5a3 3 0 0 1-3-3V9.2a3 3 0 0 1 3-3h1.5l1.2-1.8a2 2 0 0 1 1.7-.9z';
/** Drawn in the opposite direction to the body, which cuts a hole into it. */
const hole = 'M12 8.2a4.6 4.6 0 1 0 0 9.2a4.6 4.6 0 1 0 0-9.2z';
/**
 * The lens has radius 2.9 in a hole of radius 4.6, which leaves a see-through ring 1.7 wide.
 */
const camera = (color: string) => shape(body + hole, color) + dot(12, 12.8, 2.9, color);

export const IconCamera = drawing(24, 24, camera);
/**
 * 24 × 5/6 = 20, so the same paths fit the smaller square.
 */
export const IconCameraOutline = drawing(20, 20, color => place(0, 0, camera(color), { scale: 5 / 6 }));
export const IconPicture = drawing(
  12,
  12,
  color =>
    line(box(0.9, 0.9, 10.2, 10.2, 2.2), color, 1.1) +
    shape(
      'M2.4 9l2.4-3.2a.5.5 0 0 1 .8 0l1.5 2 .8-.9a.5.5 0 0 1 .8 0L10 9a.4.4 0 0 1-.3.7H2.7A.4.4 0 0 1 2.4 9z',
      color,
    ) +
    dot(7.9, 4, 1.1, color),
  '#8793B4',
);
