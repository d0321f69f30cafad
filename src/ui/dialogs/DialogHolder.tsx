import type { ReactNode } from 'react';
import { KeyboardAvoidingView, ScrollView, StyleSheet } from 'react-native';
import { useSafeArea } from '../safeArea';

/** Centres a dialog above the keyboard. One that is too tall for the window scrolls. */
export function DialogHolder({ children }: { readonly children: ReactNode }) {
  const { top, bottom } = useSafeArea();
  return (
    <KeyboardAvoidingView behavior="padding" style={styles.holder}>
      <ScrollView
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={[styles.content, { paddingTop: top + 24, paddingBottom: bottom + 24 }]}
      >
        {children}
      </ScrollView>
    </KeyboardAvoidingView>
  );
}

const styles = StyleSheet.create({
  holder: { flex: 1 },
  content: { flexGrow: 1, justifyContent: 'center', alignItems: 'center', paddingHorizontal: 24 },
});
