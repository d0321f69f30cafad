import { drawing } from './drawing';
import { line } from './shapes';

/** A drawing of one even line on a square of 24. */
export const symbol = (path: string) => drawing(24, 24, color => line(path, color, 1.8));
