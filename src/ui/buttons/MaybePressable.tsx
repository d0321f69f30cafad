import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { Pressable } from './Pressable';

interface Props {
  /** Missing as long as the target screen doesn't exist. The content then can't be pressed. */
  readonly onPress?: () => void;
  /** Announced instead of the texts inside. */
  readonly 'aria-label'?: string;
  readonly style?: StyleProp<ViewStyle>;
  readonly children: ReactNode;
}

export const MaybePressable = (props: Props) =>
  props.onPress ? <Pressable {...props} /> : <View accessible={Boolean(props['aria-label'])} {...props} />;
