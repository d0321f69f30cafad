import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { Pressable } from './Pressable';

interface Props {
  /** Without it, the content can't be pressed. */
  readonly onPress?: () => void;
  /** Announced instead of the texts inside. */
  readonly 'aria-label'?: string;
  readonly style?: StyleProp<ViewStyle>;
  readonly children: ReactNode;
}

export const MaybePressable = (props: Props) =>
  props.onPress ? <Pressable {...props} /> : <View accessible={Boolean(props['aria-label'])} {...props} />;
