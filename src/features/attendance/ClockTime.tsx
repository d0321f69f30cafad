import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { readShiftTime } from '@/services/dates/shiftTimes';
import type { EmployeeShift } from '@/state';
import { theme } from '@/theme';
import { Text } from '@/ui/Text';

interface Props extends Pick<ComponentProps<typeof Text>, 'look' | 'color'> {
  /** As the service writes it. */
  readonly time?: string;
  /** Without its working day, no time is marked. */
  readonly shift: Pick<EmployeeShift, 'timezone' | 'working_day'>;
}

/** A time at the shift. "Next day" stands below it, so that the times below each other form a column. */
export function ClockTime({ time, shift, ...look }: Props) {
  const [clock, mark] = readShiftTime(time, shift);
  return (
    <View style={styles.time}>
      <Text bold {...look}>
        {clock}
      </Text>
      {mark ? <Text look="caption">{mark}</Text> : null}
    </View>
  );
}

const styles = StyleSheet.create({ time: { minWidth: theme.touch, alignItems: 'flex-end' } });
