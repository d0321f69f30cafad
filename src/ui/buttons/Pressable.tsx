import type { Ref } from 'react';
import {
  Pressable as NativePressable,
  type PressableProps,
  type Role,
  type StyleProp,
  type ViewInstance,
  type ViewStyle,
} from 'react-native';
import { spaceKey } from '@/platform/keyboard/spaceKey';

interface Props extends Omit<PressableProps, 'style' | 'role'> {
  readonly ref?: Ref<ViewInstance>;
  readonly role?: Role;
  readonly style?: StyleProp<ViewStyle>;
}

/** For what has no room around it, where the ring that shows the keyboard's place would be cut. */
export const ringInside = { outlineOffset: -2 } as const;

/** Gives everything that can be pressed the same feedback. */
export const Pressable = ({ role = 'button', style, ...props }: Props) => (
  <NativePressable
    role={role}
    {...spaceKey}
    {...props}
    style={({ pressed }) => [style, pressed && { opacity: 0.6 }]}
  />
);
