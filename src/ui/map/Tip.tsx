import { View } from 'react-native';
import { theme } from '../theme';

/** The point at the foot of pins and bubbles: of a box without a size only the upper border shows. */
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
