import { Text as NativeText, StyleSheet, type TextProps, type TextStyle } from 'react-native';
import { type FontWeight, font } from '@/platform/drawing/fonts';
import { lineHeights, type TextColor, type TextSize, textColors } from '@/theme';

interface Props extends TextProps {
  readonly size?: TextSize;
  readonly weight?: FontWeight;
  readonly color?: TextColor;
  readonly align?: 'left' | 'center' | 'right';
}

const looks: Record<string, TextStyle> = {};

/** Each style is created only once, because a list draws hundreds of texts while it scrolls. */
function lookOf(size: TextSize, weight: FontWeight, color: TextColor) {
  const key = `${size} ${weight} ${color}`;
  looks[key] ??= StyleSheet.create({
    look: { ...font(weight), fontSize: size, lineHeight: lineHeights[size], color: textColors[color] },
  }).look;
  return looks[key];
}

export const Text = ({
  size = 16,
  weight = 'regular',
  color = 'neutral80',
  align,
  style,
  ...props
}: Props) => (
  <NativeText
    allowFontScaling={false}
    {...props}
    style={[lookOf(size, weight, color), align && styles[align], style]}
  />
);

const styles = StyleSheet.create({
  left: { textAlign: 'left' },
  center: { textAlign: 'center' },
  right: { textAlign: 'right' },
});
