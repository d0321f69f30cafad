import type { ReactNode } from 'react';
import { KeyboardAvoidingView, ScrollView, StyleSheet } from 'react-native';
import { useSafeArea } from '../safeArea';

/** Centres what lies over a screen, clear of the keyboard; what is too high for the window scrolls. */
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
