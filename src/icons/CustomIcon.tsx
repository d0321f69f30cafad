/*
 * Keeps a fixed set of named icons and renders the one asked for as a square.
 */
import { round } from './shapes';
import { symbol } from './symbol';

/** The icons that screens refer to by name. */
export const glyphs = {
  'arrow-left': symbol('M20 12H4.5M11 5.5L4.5 12l6.5 6.5'),
  'information-circle': symbol(`${round(12, 12, 9)}M12 11v5.5M12 7.5v.01`),
  'share-arrow': symbol(
    'M12 15V3M7.5 7.5L12 3l4.5 4.5M8 11H6.5a2 2 0 0 0-2 2v5.5a2 2 0 0 0 2 2h11a2 2 0 0 0 2-2V13a2 2 0 0 0-2-2H16',
  ),
} as const;
/**
 * Derived from the keys of `glyphs`: a new entry can be used at once, and removing one breaks
 * compilation wherever its name is still written.
 */
type GlyphName = keyof typeof glyphs;

interface Props {
  readonly name: GlyphName;
  readonly size: number;
  readonly color?: string;
}

export function CustomIcon({ name, size, color }: Props) {
  const Glyph = glyphs[name];
  return <Glyph width={size} height={size} color={color} />;
}
