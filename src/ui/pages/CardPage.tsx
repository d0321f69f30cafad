import { ScrollView, StyleSheet } from 'react-native';
import { theme } from '@/theme';
import { Page, type PageProps } from './Page';

/** A menu, an overview or a record: white cards on grey, in sections. */
export const CardPage = ({ children, ...page }: PageProps) => (
  <Page {...page} isGrey>
    <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
      {children}
    </ScrollView>
  </Page>
);

const styles = StyleSheet.create({
  content: {
    flexGrow: 1,
    gap: theme.space.section,
    padding: theme.space.page,
    paddingBottom: theme.space.end,
  },
});
