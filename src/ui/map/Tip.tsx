import { View } from 'react-native';
import { theme } from '@/theme';

/** The point at the bottom of pins and bubbles: a triangle, drawn as the top border of an empty box. */
export const Tip = ({ width, height }: Readonly<Record<'width' | 'height', number>>) => (
  <View
    style={{
      width: 0,
      height: 0,
      marginTop: -1,
      borderLeftWidth: width / 2,
      borderRightWidth: width / 2,
      borderTopWidth: height,
      borderColor: 'transparent',
      borderTopColor: theme.colorPrimary,
    }}
  />
);
