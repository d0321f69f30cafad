import type { ReactNode } from 'react';
import { KeyboardAvoidingView, StyleSheet, View } from 'react-native';
import { theme } from '@/theme';
import { useSafeArea } from '../safeArea';
import { useScreenEnd, WHOLE } from '../states/screenEnd';

/** Centres a dialog above the keyboard. One that is too tall has to shrink. */
export function DialogHolder({ children }: { readonly children: ReactNode }) {
  const { top, bottom } = useSafeArea();
  useScreenEnd(WHOLE);
  return (
    <KeyboardAvoidingView behavior="padding" style={styles.holder}>
      <View style={[styles.content, { paddingTop: top + 24, paddingBottom: bottom + 24 }]}>{children}</View>
    </KeyboardAvoidingView>
  );
}

const styles = StyleSheet.create({
  holder: { flex: 1 },
  content: {
    flex: 1,
    justifyContent: 'center',
    alignItems: 'center',
    paddingHorizontal: theme.space.section,
  },
});
