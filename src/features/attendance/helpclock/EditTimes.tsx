import { StyleSheet } from 'react-native';
import { IconEditClockTime } from '@/icons/lists';
import { Messages } from '@/messages/helpClock';
import { theme } from '@/theme';
import { Pressable } from '@/ui/buttons/Pressable';
import { useIntl } from '@/ui/intl';

/** Opens the form for both times. */
export const EditTimes = ({
  name = '',
  onPress,
}: {
  readonly name?: string;
  readonly onPress: () => void;
}) => (
  <Pressable
    aria-label={useIntl().formatMessage(Messages.edit_clock_times, { name })}
    onPress={onPress}
    style={styles.button}
  >
    <IconEditClockTime color={theme.colorPrimary} />
  </Pressable>
);

const styles = StyleSheet.create({
  button: {
    width: theme.touch,
    height: theme.touch,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
