import { StyleSheet, View } from 'react-native';
import type { MessageEntry } from '@/messages/catalogue';
import { theme } from '@/theme';
import { useIntl } from '@/ui/intl';
import { Text } from '@/ui/Text';

interface Props {
  readonly title?: MessageEntry;
  readonly text: MessageEntry;
}

/** Explains a page of the set-up. */
export function Hint({ title, text }: Props) {
  const { formatMessage } = useIntl();
  return (
    <View style={styles.box}>
      {title && <Text bold>{formatMessage(title)}</Text>}
      <Text>{formatMessage(text)}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    gap: theme.space.tight,
    padding: theme.space.card,
    borderRadius: theme.radius,
    backgroundColor: theme.background,
  },
});
