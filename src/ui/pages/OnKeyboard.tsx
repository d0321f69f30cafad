import type { ReactNode } from 'react';
import { KeyboardAvoidingView, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { useCovered } from '@/platform/keyboard/useCovered';
import { theme } from '@/theme';
import { useSafeArea } from '../safeArea';

interface Props {
  readonly style?: StyleProp<ViewStyle>;
  readonly children: ReactNode;
}

/** A page below a top bar, whose lower edge lies on the keyboard while it is open. */
export function OnKeyboard({ style, children }: Props) {
  const { top } = useSafeArea();
  const paddingBottom = useCovered();
  return (
    <KeyboardAvoidingView
      behavior="padding"
      keyboardVerticalOffset={top + theme.toolbarHeight}
      style={[styles.all, { paddingBottom }, style]}
    >
      {children}
    </KeyboardAvoidingView>
  );
}

const styles = StyleSheet.create({ all: { flex: 1 } });
