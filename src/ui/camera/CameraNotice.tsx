/*
 * Fills the camera's place with a title, an explanation and two buttons. `CameraGate` shows it
 * both for a failed camera and for a missing permission, and chooses the texts and what the first
 * button does. The second button is the same in both cases and calls `onCancel`. The texts are
 * white and no background is set here, so it has to stand on a dark screen.
 */
import { StyleSheet, View } from 'react-native';
import { Messages } from '@/messages/common';
import { theme } from '@/theme';
import { AppButton } from '../buttons/Button';
import { useIntl } from '../intl';
import { Text } from '../Text';

interface Props {
  readonly title: string;
  readonly content: string;
  /**
   * Names the remedy, for example to retry or to continue.
   */
  readonly label: string;
  readonly onPress: () => void;
  readonly onCancel: () => void;
}

/** Explains why there is no picture, and offers a remedy and a way to leave. */
export function CameraNotice({ title, content, label, onPress, onCancel }: Props) {
  const { formatMessage } = useIntl();
  return (
    <View style={styles.place}>
      <Text role="heading" size={20} weight="bold" color="white" align="center">
        {title}
      </Text>
      <Text color="white" align="center">
        {content}
      </Text>
      <View style={styles.buttons}>
        <AppButton label={label} onPress={onPress} style={styles.white}>
          <Text weight="semiBold" color="secondary">
            {label}
          </Text>
        </AppButton>
        <AppButton transparent label={formatMessage(Messages.cancel)} onPress={onCancel}>
          <Text weight="semiBold" color="white">
            {formatMessage(Messages.cancel)}
          </Text>
        </AppButton>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  place: { flex: 1, justifyContent: 'center', gap: 12, padding: 32 },
  buttons: { gap: 8, paddingTop: 12 },
  white: { borderColor: theme.white, backgroundColor: theme.white },
});
