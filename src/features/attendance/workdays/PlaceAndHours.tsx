/*
 * Puts the branches of a shift and its counted hours on one wrapping line. The hours are bold and
 * dark until there is a clock-in time, and muted afterwards. A shift without branches shows the
 * hours alone.
 */
import { StyleSheet, View } from 'react-native';
import { IconShopFront } from '@/icons/attendance';
import { IconClock } from '@/icons/records';
import type { WorkDayShift } from '@/state';
import { theme } from '@/theme';
import { Text } from '@/ui/Text';
import { formatCountedHours } from '../countedTimes';

const icon = { width: 16, height: 16, color: theme.colorSecondaryLight };

/** Where a shift is, and from when to when it counts. A branch with a long name sends the times to their own line. */
export const PlaceAndHours = ({ shift }: { readonly shift: WorkDayShift }) => (
  <View style={styles.lines}>
    {shift.branches_obj?.map(({ name }, at) => (
      <View key={at} style={styles.part}>
        <IconShopFront {...icon} />
        <Text look="note" style={styles.name}>
          {name}
        </Text>
      </View>
    ))}
    <View style={[styles.part, styles.hours]}>
      <IconClock {...icon} />
      <Text look="note" bold={!shift.checkin_time} color={shift.checkin_time ? 'neutral60' : 'secondary'}>
        {formatCountedHours(shift)}
      </Text>
    </View>
  </View>
);

/**
 * The automatic left margin pushes the hours to the right edge of whichever line they land on. A
 * part can't grow wider than the row, and the name may shrink inside it, so a long name breaks
 * into lines instead of running out of the card. React Native doesn't shrink items unless told to.
 */
const styles = StyleSheet.create({
  lines: { flexDirection: 'row', flexWrap: 'wrap', columnGap: theme.space.card, rowGap: theme.space.tight },
  part: { maxWidth: '100%', flexDirection: 'row', alignItems: 'center', gap: theme.space.label },
  name: { flexShrink: 1 },
  hours: { marginLeft: 'auto' },
});
