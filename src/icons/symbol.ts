import { drawing } from './drawing';
import { line } from './shapes';

/** An icon drawn with lines of one width on a 24 × 24 square. */
export const symbol = (path: string) => drawing(24, 24, color => line(path, color, 1.8));
