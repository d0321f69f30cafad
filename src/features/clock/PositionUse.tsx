import { StyleSheet, View } from 'react-native';
import type { MessageEntry } from '@/messages/catalogue';
import { Messages } from '@/messages/positionUse';
import { config } from '@/platform/config';
import { theme } from '@/theme';
import { useIntl } from '@/ui/intl';
import { Text } from '@/ui/Text';

const app = config.APP_DISPLAY_NAME;
const points = [
  Messages.position_use_1,
  Messages.position_use_2,
  Messages.position_use_3,
  Messages.position_use_4,
  Messages.position_use_5,
];

function Point({ message }: { readonly message: MessageEntry }) {
  const parts = useIntl().formatMessage(message, { app }).split('*');
  return (
    <View style={styles.point}>
      <Text bold color="primary">
        •
      </Text>
      <Text look="note" style={styles.text}>
        {parts.map((part, index) =>
          index % 2 ? (
            <Text key={part} look="note" bold>
              {part}
            </Text>
          ) : (
            part
          ),
        )}
      </Text>
    </View>
  );
}

/** Explains what the app does with the location, and what it doesn't. */
export function PositionUse() {
  const { formatMessage } = useIntl();
  return (
    <View style={styles.all}>
      <Text look="note">{formatMessage(Messages.position_use, { app })}</Text>
      {points.map(message => (
        <Point key={message.id} message={message} />
      ))}
      <Text look="note">{formatMessage(Messages.position_use_more)}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  all: { gap: theme.space.label },
  point: { flexDirection: 'row', gap: theme.space.label },
  text: { flex: 1 },
});
