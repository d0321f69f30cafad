import type { ReactNode } from 'react';
import {
  KeyboardAvoidingView,
  Platform,
  ScrollView,
  type StyleProp,
  StyleSheet,
  type ViewStyle,
} from 'react-native';
import { theme } from '@/theme';
import { useSafeArea } from '../safeArea';

interface Props {
  readonly style?: StyleProp<ViewStyle>;
  readonly children: ReactNode;
}

/**
 * Keeps the rows of a form clear of the keyboard. iOS does that by itself and scrolls to the focused row;
 * Android only scrolls there once the page gets shorter. Rows can be pressed while the keyboard is open.
 */
export function FormPage({ style, children }: Props) {
  const { top } = useSafeArea();
  return (
    <KeyboardAvoidingView
      behavior="padding"
      enabled={Platform.OS === 'android'}
      keyboardVerticalOffset={top + theme.toolbarHeight}
      style={styles.all}
    >
      <ScrollView
        automaticallyAdjustKeyboardInsets
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={[styles.page, style]}
      >
        {children}
      </ScrollView>
    </KeyboardAvoidingView>
  );
}

const styles = StyleSheet.create({
  all: { flex: 1 },
  page: { gap: 16, padding: theme.contentPadding, paddingBottom: 32 },
});
