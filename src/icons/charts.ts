/*
 * Two 20 by 20 magnifiers: the shared lens already holds the minus, and zooming in adds the
 * upright that makes it a plus.
 */
import { drawing } from './drawing';
import { line, round } from './shapes';

const lens = `${round(8.5, 8.5, 6)}M13 13l4.5 4.5M5.8 8.5h5.4`;
export const IconZoomOut = drawing(20, 20, color => line(lens, color, 1.8));
export const IconZoomIn = drawing(20, 20, color => line(`${lens}M8.5 5.8v5.4`, color, 1.8));
