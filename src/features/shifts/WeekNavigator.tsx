import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { IconChevronLeftSmall, IconChevronRightSmall } from '@/icons/schedule';
import { Messages } from '@/messages/shifts';
import { theme } from '@/theme';
import { Pressable } from '@/ui/buttons/Pressable';
import { useIntl } from '@/ui/intl';

interface Props {
  /** Called with the number of days by which to move. */
  readonly onMove: (days: -7 | 7) => void;
  /** What names the week, between the arrows. */
  readonly children: ReactNode;
}

/** The week that a screen shows, with arrows to the ones before and after. */
export function WeekNavigator({ onMove, children }: Props) {
  const { formatMessage } = useIntl();
  return (
    <View style={styles.bar}>
      <Pressable
        aria-label={formatMessage(Messages.previous_week)}
        onPress={() => onMove(-7)}
        style={styles.arrow}
      >
        <IconChevronLeftSmall color={theme.colorPrimary} />
      </Pressable>
      <View aria-live="polite" style={styles.week}>
        {children}
      </View>
      <Pressable
        aria-label={formatMessage(Messages.next_week)}
        onPress={() => onMove(7)}
        style={styles.arrow}
      >
        <IconChevronRightSmall color={theme.colorPrimary} />
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center', backgroundColor: theme.white },
  arrow: { width: theme.touch, height: theme.touch, alignItems: 'center', justifyContent: 'center' },
  week: { flex: 1, alignItems: 'center' },
});
