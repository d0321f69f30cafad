import { box, round } from './shapes';
import { symbol } from './symbol';

const cross = symbol('M5 5l14 14M19 5L5 19');

/** The signs that screens ask for by name. */
export const glyphs = {
  'arrow-left': symbol('M20 12H4.5M11 5.5L4.5 12l6.5 6.5'),
  cancel: cross,
  check: symbol('M4 12.5l5.5 5.5L20 6.5'),
  clear: cross,
  employee: symbol(`${round(12, 7.5, 4)}M4.5 20.5c0-3.8 3-6 7.5-6s7.5 2.2 7.5 6z`),
  'information-circle': symbol(`${round(12, 12, 9)}M12 11v5.5M12 7.5v.01`),
  'ios-add-circle-outline': symbol(`${round(12, 12, 9)}M12 8v8M8 12h8`),
  'ios-close-circle': symbol(`${round(12, 12, 9)}M9 9l6 6M15 9l-6 6`),
  'list-3': symbol('M9 6h11M9 12h11M9 18h11M4.5 6h.01M4.5 12h.01M4.5 18h.01'),
  plus: symbol('M12 4v16M4 12h16'),
  'share-arrow': symbol(
    'M12 15V3M7.5 7.5L12 3l4.5 4.5M8 11H6.5a2 2 0 0 0-2 2v5.5a2 2 0 0 0 2 2h11a2 2 0 0 0 2-2V13a2 2 0 0 0-2-2H16',
  ),
  'small-calendar': symbol(`${box(4, 5, 16, 15, 2.5)}M8 3v4M16 3v4M4 10h16M8 14h.01M12 14h.01M16 14h.01`),
  timer: symbol(`${round(12, 13.5, 7.5)}M12 9.5v4l2.5 1.5M9.5 2.5h5M18 6l1.5 1.5`),
  'verified-text-paper': symbol(
    'M19 10V5.5a2 2 0 0 0-2-2H6a2 2 0 0 0-2 2v13a2 2 0 0 0 2 2h5M8 8.5h7M8 12.5h3M13.5 17l2.5 2.5 5-5.5',
  ),
  /** Who is working. */
  whatthe: symbol(
    `${round(9.5, 8, 3.8)}M2.5 20c0-3.5 2.8-5.5 7-5.5 1.2 0 2.3.2 3.2.5M15 18l2.2 2.2L21.5 15.5`,
  ),
} as const;
export type GlyphName = keyof typeof glyphs;

interface Props {
  readonly name: GlyphName;
  readonly size: number;
  readonly color?: string;
}

export function CustomIcon({ name, size, color }: Props) {
  const Glyph = glyphs[name];
  return <Glyph width={size} height={size} color={color} />;
}
