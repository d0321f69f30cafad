/*
 * Two 24 by 18 flags, each a ground with markup painted over it in fixed colours.
 */
import { drawing } from './drawing';
import { line, rect, shape } from './shapes';

/** Without rounded corners, which the component that shows a flag adds. */
const flag = (ground: string, cross: string) => drawing(24, 18, () => rect(0, 0, 24, 18, 0, ground) + cross);

/**
 * The white strokes must come before the narrower red ones on the same paths. The upright cross
 * keeps a white edge of (6 - 3.4) / 2 = 1.3 on both sides.
 */
export const FlagEnglish = flag(
  '#29377C',
  line('M0 0l24 18M24 0L0 18', '#FFFFFF', 3.6) +
    line('M0 0l24 18M24 0L0 18', '#D8343F', 1.2) +
    line('M12-2v22M-2 9h28', '#FFFFFF', 6) +
    line('M12-2v22M-2 9h28', '#D8343F', 3.4),
);
export const FlagVietnamese = flag(
  '#DA251D',
  shape(
    'M12 3.6l1.26 3.87h4.07l-3.29 2.39 1.26 3.87L12 11.34l-3.3 2.39 1.26-3.87-3.29-2.39h4.07z',
    '#FFEB3B',
  ),
);
