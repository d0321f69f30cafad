import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { isOtherTimezone } from '@/services/dates/shiftTimes';
import type { ShiftChoice } from '@/state';
import { theme } from '@/theme';
import { useIntl } from '@/ui/intl';
import { Spoken } from '@/ui/states/Spoken';
import { Text } from '@/ui/Text';
import { formatTimes, nameShift } from '../shiftTexts';
import { TimezoneClockLabel } from '../TimezoneClockLabel';
import type { Summary } from './summary';

function Shift({ choice }: { readonly choice: ShiftChoice }) {
  const intl = useIntl();
  const times = formatTimes(choice, intl);
  return (
    <View style={styles.shift}>
      <Text look="section" style={styles.name}>
        {nameShift(choice, intl)}
      </Text>
      {times ? <Text bold>{times}</Text> : null}
    </View>
  );
}

interface Props extends Summary {
  /** Of the workplace, whose clocks the times of a shift and of what was recorded follow. */
  readonly timezone?: string;
  /** Shown at the end of the first line. */
  readonly children?: ReactNode;
}

export const ClockSummary = ({ hasClocked, title, choice, note, timezone, children }: Props) => (
  <View style={styles.summary}>
    <Spoken onlyChanges text={title} />
    <View style={styles.line}>
      <View style={[styles.dot, hasClocked && styles.clocked]} />
      <Text role="heading" look="note" bold color={hasClocked ? 'active' : 'neutral60'} style={styles.title}>
        {title}
      </Text>
      {children}
    </View>
    {choice && <Shift choice={choice} />}
    {note ? (
      <Text look={choice ? 'note' : 'title'} color="neutral60">
        {note}
      </Text>
    ) : null}
    {(hasClocked || choice) && isOtherTimezone(timezone) && <TimezoneClockLabel timezone={timezone} />}
  </View>
);

/** Reserves the space of a summary that is still loading, so that the button below it doesn't move. */
export const SummaryPlaceholder = () => (
  <View aria-hidden style={styles.placeholder}>
    <View style={[styles.bar, { width: 100, height: 12 }]} />
    <View style={[styles.bar, { width: 160, height: 16 }]} />
  </View>
);

const styles = StyleSheet.create({
  summary: { gap: theme.space.tight },
  line: { minHeight: 24, flexDirection: 'row', gap: theme.space.label },
  dot: {
    width: 10,
    height: 10,
    marginTop: theme.space.tight,
    borderRadius: 5,
    backgroundColor: theme.colorNeutral20,
  },
  clocked: { backgroundColor: theme.ColorMalachite },
  title: { flex: 1 },
  // A long name gets its own line, a short one shares it with the times.
  shift: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'baseline',
    justifyContent: 'space-between',
    columnGap: theme.space.card,
  },
  name: { maxWidth: '100%' },
  placeholder: { height: 56, justifyContent: 'space-around' },
  bar: { borderRadius: theme.radiusSmall, backgroundColor: theme.colorNeutral10 },
});
