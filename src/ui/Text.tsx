import { Text as NativeText, type TextProps } from 'react-native';
import { type FontWeight, font } from '@/platform/fonts';
import { lineHeights, type TextColor, type TextSize, textColors } from './theme';

interface Props extends TextProps {
  readonly size?: TextSize;
  readonly weight?: FontWeight;
  readonly color?: TextColor;
  readonly align?: 'left' | 'center' | 'right';
}

export function Text({ size = 16, weight = 'regular', color = 'neutral80', align, style, ...props }: Props) {
  const look = {
    ...font(weight),
    fontSize: size,
    lineHeight: lineHeights[size],
    color: textColors[color],
    textAlign: align,
  };
  return <NativeText allowFontScaling={false} {...props} style={[look, style]} />;
}
