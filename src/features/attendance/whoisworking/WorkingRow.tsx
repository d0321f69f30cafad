/*
 * Draws one person's row: avatar, employee name and clock-in time, with the shift's name and
 * branch below. Whether the shift holds at least one location decides both if the pin may show and
 * if the row can be pressed. A press hands the whole shift on to the map route, so that screen
 * gets the record this row was drawn from.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { IconShopFront } from '@/icons/attendance';
import { IconTabCalendar } from '@/icons/controls';
import { IconLocationPin } from '@/icons/records';
import { toShiftClock } from '@/services/dates/shiftTimes';
import { gotoRoute } from '@/services/navigation';
import { theme } from '@/theme';
import { Avatar } from '@/ui/cards/Avatar';
import { ListRow } from '@/ui/lists/ListRow';
import { Text } from '@/ui/Text';
import type { WorkingShift } from '../props';

const icon = { width: 16, height: 16, color: theme.colorSecondaryLight };

/**
 * Without a name the icon goes, but the text stays and keeps its flex, so the other half doesn't
 * move across.
 */
const Half = ({ mark, name }: { readonly mark: ReactNode; readonly name?: string }) => (
  <View style={styles.half}>
    {name ? mark : null}
    <Text look="note" numberOfLines={1} style={styles.text}>
      {name}
    </Text>
  </View>
);

/** Only those who share their position can be followed on the map. */
export function WorkingRow({ item }: { readonly item: WorkingShift }) {
  const { employee, name, branch_obj, checkin_time, shift, locations = [] } = item;
  // Anything other than a string, such as null or an object, becomes undefined before it gets to
  // `toShiftClock`.
  const timezone = typeof shift?.timezone === 'string' ? shift.timezone : undefined;
  const isSeen = locations.length > 0;
  // Stays undefined when there is no location, so the list row gets no press handler at all.
  const open = isSeen
    ? () => gotoRoute('ACTIVITY_EMPLOYEE_MAP', { shift: item, showEmployee: true })
    : undefined;
  // `slice(11, 16)` keeps the characters that are "HH:mm" in a text laid out as "YYYY-MM-DD
  // HH:mm:ss". The pin needs a clock-in time as well as a location, while the press needs the
  // location alone.
  return (
    <ListRow left={<Avatar size={44} user={employee} />} onPress={open}>
      <View style={styles.line}>
        <Text color="secondary" numberOfLines={1} style={styles.text}>
          {employee?.name}
        </Text>
        {checkin_time && isSeen ? <IconLocationPin {...icon} color={theme.colorPrimary} /> : null}
        {checkin_time ? (
          <Text bold color="secondary">
            {toShiftClock(checkin_time, timezone).slice(11, 16)}
          </Text>
        ) : null}
      </View>
      <View style={styles.line}>
        <Half mark={<IconTabCalendar {...icon} />} name={name} />
        <Half mark={<IconShopFront {...icon} />} name={branch_obj?.name} />
      </View>
    </ListRow>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: theme.space.label },
  half: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: theme.space.tight },
  text: { flex: 1 },
});
