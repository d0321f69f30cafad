import { Text as NativeText, StyleSheet, type TextProps, type TextStyle } from 'react-native';
import { type FontWeight, font } from '@/platform/drawing/fonts';
import { lineHeights, type TextColor, type TextSize, textColors } from '@/theme';

interface Look {
  readonly size: TextSize;
  readonly weight: FontWeight;
  readonly color: TextColor;
}

/** What a text is for decides how it looks. */
const looks = {
  /** The figure, the button or the greeting that a screen is there for. */
  large: { size: 24, weight: 'bold', color: 'secondary' },
  title: { size: 18, weight: 'semiBold', color: 'secondary' },
  section: { size: 18, weight: 'bold', color: 'secondary' },
  row: { size: 16, weight: 'regular', color: 'neutral80' },
  note: { size: 14, weight: 'regular', color: 'neutral60' },
  caption: { size: 12, weight: 'regular', color: 'neutral60' },
} as const satisfies Record<string, Look>;

export type TextLook = keyof typeof looks;

interface Props extends TextProps, Partial<Look> {
  readonly look?: TextLook;
  /** For the value that people came for. */
  readonly bold?: boolean;
  readonly align?: 'left' | 'center' | 'right';
}

const styled: Record<string, TextStyle> = {};

/** Each style is created only once, because a list draws hundreds of texts while it scrolls. */
function styleOf({ size, weight, color }: Look) {
  const key = `${size} ${weight} ${color}`;
  styled[key] ??= StyleSheet.create({
    text: { ...font(weight), fontSize: size, lineHeight: lineHeights[size], color: textColors[color] },
  }).text;
  return styled[key];
}

/** Screens choose a look and a colour; sizes and weights of their own are for the controls in this folder. */
export function Text({ look = 'row', bold, size, weight, color, align, style, ...props }: Props) {
  const usual = looks[look];
  const text = styleOf({
    size: size ?? usual.size,
    weight: weight ?? (bold ? 'bold' : usual.weight),
    color: color ?? usual.color,
  });
  return <NativeText allowFontScaling={false} {...props} style={[text, align && styles[align], style]} />;
}

const styles = StyleSheet.create({
  left: { textAlign: 'left' },
  center: { textAlign: 'center' },
  right: { textAlign: 'right' },
});
