import { IconEditClockTime } from '@/icons/lists';
import { Messages } from '@/messages/helpClock';
import { theme } from '@/theme';
import { IconButton } from '@/ui/buttons/IconButton';
import { useIntl } from '@/ui/intl';

/** Opens the form for both times. */
export const EditTimes = ({
  name = '',
  onPress,
}: {
  readonly name?: string;
  readonly onPress: () => void;
}) => (
  <IconButton label={useIntl().formatMessage(Messages.edit_clock_times, { name })} onPress={onPress}>
    <IconEditClockTime color={theme.colorPrimary} />
  </IconButton>
);
