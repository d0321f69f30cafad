/*
 * Lists what is planned for a shift: name, time zone, start and end, the rules for clocking,
 * branches and projects. The data comes from two records, the shift itself and the definition it
 * is based on. `ShiftFacts` lays out the card and leaves the part that rests on the definition
 * alone to `ClockRules`, which may draw nothing.
 */
import { StyleSheet, View } from 'react-native';
import { Messages as Common } from '@/messages/common';
import { Messages as Lists } from '@/messages/lists';
import { Messages } from '@/messages/workDays';
import { formatShiftHours, nameZone } from '@/services/dates/shiftTimes';
import { writeMinutes } from '@/services/dates/writeMinutes';
import type { WorkDayShift } from '@/state';
import { theme } from '@/theme';
import { Card } from '@/ui/cards/Card';
import { Fact } from '@/ui/cards/Fact';
import { useIntl } from '@/ui/intl';
import { Section } from '@/ui/Section';
import type { ShiftDefinition } from '../endpoints';
import { ShiftMoment } from '../ShiftMoment';
import { Band } from './ShiftBands';

interface Props {
  readonly shift: WorkDayShift;
  readonly definition: ShiftDefinition;
}

/** Within which times a clock-in or clock-out counts. */
function ClockRules({ shift: { timezone }, definition }: Props) {
  const intl = useIntl();
  const { formatMessage } = intl;
  // A missing count is written as zero minutes, which is why the check for a definition below
  // matters.
  const minutes = (count = 0) => writeMinutes(count, intl);
  // Binds the shift's time zone, so that both windows are written in the same one.
  const window = (from?: string, to?: string) => formatShiftHours({ timezone }, from, to);
  // A definition without a name counts as absent. Without this return its missing limits would be
  // shown as zero minutes, as if they were real rules. It stands after `useIntl` because a hook
  // may not be skipped between renders.
  if (!definition.name) return null;
  return (
    <>
      <View style={styles.group}>
        <Fact
          label={formatMessage(Messages.time_record_clockin)}
          value={window(definition.start_check_in_time, definition.end_check_in_time)}
        />
        <Fact
          label={formatMessage(Messages.time_record_clockout)}
          value={window(definition.start_check_out_time, definition.end_check_out_time)}
        />
      </View>
      <View style={styles.group}>
        <Fact
          label={formatMessage(Messages.allow_clockin_late_after)}
          value={minutes(definition.lately_check_in)}
        />
        <Fact
          label={formatMessage(Messages.allow_clockout_early_before)}
          value={minutes(definition.early_check_out)}
        />
      </View>
    </>
  );
}

/** When and where the shift is. */
export function ShiftFacts({ shift, definition }: Props) {
  const { formatMessage } = useIntl();
  // The defaults let a shift without branches or projects through: the branch value is then an
  // empty text and there are no bands.
  const { timezone, branches_obj = [], projects_obj = [] } = shift;
  // The name in the definition goes before the one in the shift, which fills in while the former
  // is missing or empty. Several branches share one fact, one to a line: "A" and "B" become
  // "A\nB".
  return (
    <Section title={formatMessage(Common.shift_info)}>
      <Card>
        <View style={styles.group}>
          <Fact bold label={formatMessage(Common.shift_name)} value={definition.name || shift.name} />
          <Fact label={formatMessage(Common.timezone)} value={nameZone(timezone, shift.start_time)} />
        </View>
        <View style={styles.group}>
          <ShiftMoment label={formatMessage(Common.start_time)} time={shift.start_time} shift={shift} />
          <ShiftMoment label={formatMessage(Common.end_time)} time={shift.end_time} shift={shift} />
        </View>
        <ClockRules shift={shift} definition={definition} />
        <Fact label={formatMessage(Lists.branch)} value={branches_obj.map(({ name }) => name).join('\n')} />
        {projects_obj.map((project, at) => (
          <Band key={at} {...project} />
        ))}
      </Card>
    </Section>
  );
}

/**
 * Holds facts that belong together, such as start and end, at a tight distance within the card.
 */
const styles = StyleSheet.create({ group: { gap: theme.space.tight } });
