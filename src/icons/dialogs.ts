/*
 * Draws three 75 by 75 pictures for the outcome of a dialog, each a hatched disc, then a ring,
 * then a sign on top. `color` changes the ring and the sign, while the disc keeps its two pastels.
 */
import { drawing } from './drawing';
import { hatching, slice } from './pencil';
import { dot, line } from './shapes';

/**
 * The hatching has a radius of 32 against the disc's 33, so a thin plain rim remains.
 */
const disc = (ground: string, pencil: string) =>
  dot(37.5, 37.5, 33, ground) + hatching(slice(37.5, 37.5, 32), pencil, 6.4, 2);

/** A ring with a gap, as if drawn by hand. */
const ring = (color: string) => line('M53 8.4A33 33 0 1 1 42.1 4.8', color, 1.6);

export const ModalSuccessIllustration = drawing(
  75,
  75,
  ink => disc('#D9F7E8', '#A5EBC9') + ring(ink) + line('M25 38.5l9 9 17-19', ink, 5),
);

export const ModalErrorIllustration = drawing(
  75,
  75,
  ink => disc('#FFE7EB', '#FFCFD7') + ring(ink) + line('M27.5 27.5l20 20M47.5 27.5l-20 20', ink, 5),
);

export const ModalWarningIllustration = drawing(
  75,
  75,
  ink => disc('#FFE6DB', '#FFC9B3') + ring(ink) + line('M37.5 22v19M37.5 52.5v.1', ink, 6),
);
