import { StyleSheet, View } from 'react-native';
import { Messages } from '@/messages/common';
import { useIntl } from '@/ui/intl';
import { Text } from '@/ui/Text';

export function Total({ value }: { readonly value: string }) {
  const { formatMessage } = useIntl();
  return (
    <View accessible style={styles.total}>
      <Text look="section">{formatMessage(Messages.total)}</Text>
      <Text look="section" color="error">
        {value}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  total: { flex: 1, flexDirection: 'row', justifyContent: 'space-between' },
});
