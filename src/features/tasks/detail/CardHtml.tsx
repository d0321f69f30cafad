import { StyleSheet, View } from 'react-native';
import { theme } from '@/theme';
import { HtmlWebView } from '@/ui/html/HtmlWebView';

/** Formatted text in a card, in line with the card's other texts. */
export const CardHtml = ({ html }: { readonly html: string }) => (
  <View style={styles.text}>
    <HtmlWebView isDynamicHeight fontSize={14} source={{ html }} style={styles.page} />
  </View>
);

// The page has a margin of its own, and some room below it.
const styles = StyleSheet.create({
  page: { marginBottom: -theme.space.page },
  text: { margin: -theme.space.page, overflow: 'hidden', borderRadius: theme.radius },
});
