import { StyleSheet, View } from 'react-native';
import { IconBack } from '@/icons/controls';
import { IconCalendarOutline } from '@/icons/schedule';
import { IconChevronDown } from '@/icons/signs';
import { Messages } from '@/messages/calendar';
import { dayjs } from '@/services/dates/dayjs';
import { theme } from '@/theme';
import { MaybePressable } from '@/ui/buttons/MaybePressable';
import type { Day } from '@/ui/calendar/period';
import { useIntl } from '@/ui/intl';
import { Text } from '@/ui/Text';

interface Props {
  readonly day: Day;
  /** What a press does: it leads back to the month, or opens the choice of another one. */
  readonly press?: 'back' | 'choose';
  readonly onPress?: () => void;
}

export function CalendarTitle({ day, press, onPress }: Props) {
  const { formatMessage } = useIntl();
  return (
    <MaybePressable onPress={onPress} style={styles.title}>
      {press === 'back' ? <IconBack /> : <IconCalendarOutline color={theme.colorSecondaryLight} />}
      <Text look="title">{dayjs.utc(day).format(formatMessage(Messages.month_format))}</Text>
      {press === 'choose' && (
        <View>
          <IconChevronDown color={theme.colorSecondaryLight} />
        </View>
      )}
    </MaybePressable>
  );
}

const styles = StyleSheet.create({
  title: {
    width: '100%',
    minHeight: theme.touch,
    flexDirection: 'row',
    alignItems: 'center',
    gap: theme.space.card,
    paddingHorizontal: theme.space.card,
  },
});
