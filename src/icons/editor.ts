/*
 * Builds 24 by 24 icons for text formatting, in the ink colour unless `color` is passed. `stroke`
 * serves those that are a single path of width 2, `heading` those that pair an H with a digit, and
 * `rows` the three alignments. The rest join several pieces of markup in one `sign`, mostly
 * because their parts need different widths.
 */
import { drawing } from './drawing';
import { line, rect, shape } from './shapes';

/** Icons of the formatting bar. */
const sign = (draw: (color: string) => string) => drawing(24, 24, draw);

/**
 * Only for icons that are one path. A second width, a fill or a dash pattern needs `sign`
 * directly.
 */
const stroke = (path: string) => sign(color => line(path, color, 2));

/** Lines of text, each from one x position to another. */
const rows = (color: string, ends: readonly (readonly [from: number, to: number])[]) =>
  ends.map(([from, to], row) => line(`M${from} ${5 + row * 4.7}H${to}`, color, 2)).join('');

/**
 * `digit` is the path of the numeral, not its character, and belongs to the right of the H, which
 * ends at x = 12.
 */
const heading = (digit: string) =>
  sign(color => line('M4 6v12M12 6v12M4 12h8', color, 2.2) + line(digit, color, 1.8));

export const IconUndo = stroke('M8 4.5L4 8.5l4 4M4.5 8.5h9.5a5.25 5.25 0 0 1 0 10.5H8');
export const IconRedo = stroke('M16 4.5l4 4-4 4M19.5 8.5H10a5.25 5.25 0 0 0 0 10.5h6');
export const IconBold = sign(color =>
  line('M7.5 5v14M7.5 5h5a3.4 3.4 0 0 1 0 6.8h-5M7.5 11.8h6a3.6 3.6 0 0 1 0 7.2h-6', color, 2.8),
);
export const IconItalic = stroke('M10.5 5H17M7 19h6.5M13.8 5l-3.6 14');
/**
 * The S is drawn as two open curves, ending at y = 10.8 and 15.5, so that the bar at 13 passes
 * through a gap.
 */
export const IconStrikethrough = sign(
  color =>
    line('M16.8 7.5C16 5.7 14.3 5 12 5c-2.7 0-4.7 1.3-4.7 3.4 0 1 .5 1.8 1.3 2.4', color, 2) +
    line('M7 16.2C7.7 18 9.5 19 12 19c2.8 0 4.9-1.3 4.9-3.5', color, 2) +
    line('M4 13h16', color, 1.8),
);
export const IconCheckList = sign(color =>
  line('M3.5 6.5l1.8 1.8 3.2-3.6M3.5 16l1.8 1.8 3.2-3.6M12.5 7H21M12.5 16.5H21', color, 2),
);
export const IconNumberedList = sign(
  color =>
    line('M10 6h11M10 12h11M10 18h11', color, 2) +
    line('M3.8 5L5.3 4v5M3.5 15.6c.2-1.4 2.9-1.4 2.9.2 0 1.3-2.9 2.2-2.9 3.7h3', color, 1.5),
);
/**
 * After the first point the path has only relative commands, so changing x moves the whole mark.
 */
export const IconQuote = sign(color =>
  [3.5, 13]
    .map(x => shape(`M${x} 13.5c0-4.2 1.8-6.8 5.7-8l.7 1.7c-1.9.8-2.8 2-2.9 3.8h2.5v7h-6z`, color))
    .join(''),
);
/**
 * The four rows lie at y = 5, 9.7, 14.4 and 19.1. In all three alignments the short rows are 9
 * long and only their start differs: 4, 7.5 or 11.
 */
export const IconAlignLeft = sign(color =>
  rows(color, [
    [4, 20],
    [4, 13],
    [4, 20],
    [4, 13],
  ]),
);
export const IconAlignCenter = sign(color =>
  rows(color, [
    [4, 20],
    [7.5, 16.5],
    [4, 20],
    [7.5, 16.5],
  ]),
);
export const IconAlignRight = sign(color =>
  rows(color, [
    [4, 20],
    [11, 20],
    [4, 20],
    [11, 20],
  ]),
);
export const IconCode = stroke('M8.5 7L3.5 12l5 5M15.5 7l5 5-5 5');
/**
 * The pattern repeats every 0.1 + 4.9 = 5 units, which turns the outer lines into marks 5 apart
 * around the solid one.
 */
export const IconHorizontalLine = sign(
  color => line('M4 12h16', color, 2.2) + line('M7 6.5h10M7 17.5h10', color, 2, '0.1 4.9'),
);
/**
 * Letter and bar share `color`, so passing the chosen text colour tints the whole icon.
 */
export const IconTextColor = sign(
  color => line('M7 15L12 4l5 11M8.7 11.5h6.6', color, 2) + rect(4, 18, 16, 3.2, 1.6, color),
);
export const IconHighlightColor = sign(
  color =>
    line('M14.5 4.5l5 5-7.5 6.5-3.7.2-.2-3.8zM8 12.5l3.8 3.6', color, 1.9) + rect(4, 18, 16, 3.2, 1.6, color),
);
export const IconHeading1 = heading('M16.5 11.5L18.8 10v8');
export const IconHeading4 = heading('M19.3 18v-8l-3.8 5.5h5.2');
