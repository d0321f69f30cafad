import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { Pressable } from '@/ui/Pressable';

interface Props {
  /** Missing while the screen that it leads to doesn't exist: then this only informs. */
  readonly onPress?: () => void;
  /** What is read out as one, in place of the texts within. */
  readonly 'aria-label'?: string;
  readonly style?: StyleProp<ViewStyle>;
  readonly children: ReactNode;
}

export const Way = (props: Props) =>
  props.onPress ? <Pressable {...props} /> : <View accessible={Boolean(props['aria-label'])} {...props} />;
