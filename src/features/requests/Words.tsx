import { View } from 'react-native';
import type { MessageEntry } from '@/messages/catalogue';
import { useIntl } from '@/ui/intl';
import { Text } from '@/ui/Text';

interface Props {
  readonly label: MessageEntry;
  /** Without any there is no row. */
  readonly words?: string | null;
}

/** What somebody has written, across the whole card. */
export function Words({ label, words }: Props) {
  const { formatMessage } = useIntl();
  if (!words) return null;
  return (
    <View>
      <Text look="note">{formatMessage(label)}</Text>
      <Text look="note" color="neutral80">
        {words}
      </Text>
    </View>
  );
}
