import { StyleSheet } from 'react-native';
import { IconPlus } from '@/icons/signs';
import { Messages as Common } from '@/messages/common';
import { nameDay } from '@/subjects/shifts/namedDay';
import { theme } from '@/theme';
import { MaybePressable } from '@/ui/buttons/MaybePressable';
import type { Day } from '@/ui/calendar/period';
import { useIntl } from '@/ui/intl';
import { Text } from '@/ui/Text';

interface Props {
  readonly day: Day;
  /** Whose place is free, if it is somebody's. */
  readonly name?: string;
  /** As much of the name as there is room for. */
  readonly shown?: string;
  /** Missing for people who can't plan. */
  readonly onPress?: () => void;
}

/** A gap in the week, which leaders can fill. */
export function FreeCell({ day, name, shown, onPress }: Props) {
  const { formatMessage } = useIntl();
  const label = [formatMessage(Common.add), name, nameDay(day)].filter(Boolean).join(', ');
  return (
    <MaybePressable aria-label={onPress && label} onPress={onPress} style={styles.cell}>
      {onPress && <IconPlus width={16} height={16} color={theme.colorSecondaryLight} />}
      {shown ? (
        <Text look="caption" align="center" numberOfLines={2}>
          {shown}
        </Text>
      ) : null}
    </MaybePressable>
  );
}

const styles = StyleSheet.create({
  cell: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: theme.colorSecondary40,
    borderRadius: theme.radiusSmall,
  },
});
