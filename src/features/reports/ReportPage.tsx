import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { theme } from '@/theme';

/** The content of a tab: cards on grey. */
export const ReportPage = ({ children }: { readonly children: ReactNode }) => (
  <ScrollView style={styles.page} contentContainerStyle={styles.content}>
    {children}
  </ScrollView>
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: theme.background },
  content: {
    flexGrow: 1,
    gap: theme.space.page,
    padding: theme.space.page,
    paddingBottom: theme.space.end,
  },
});
