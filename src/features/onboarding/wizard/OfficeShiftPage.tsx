import { StyleSheet, View } from 'react-native';
import { Messages as Common } from '@/messages/common';
import { Messages } from '@/messages/organization';
import { dayjs } from '@/services/dates/dayjs';
import type { ElementItem } from '@/state';
import { theme } from '@/theme';
import { CheckBox } from '@/ui/fields/CheckBox';
import { FormChoice } from '@/ui/form/FormChoice';
import { useIntl } from '@/ui/intl';
import { Loaded } from '@/ui/states/Loaded';
import { Text } from '@/ui/Text';
import { Hint } from './Hint';
import type { Wizard } from './useWizard';

const nameOf = (day: number) => dayjs().isoWeekday(day).format('ddd');

function Days({ setup: { days }, change }: Wizard) {
  const { formatMessage } = useIntl();
  return (
    <View role="group" aria-label={formatMessage(Messages.active_in)} style={styles.days}>
      {days.map((day, at) => (
        <CheckBox
          key={nameOf(at + 1)}
          size="large"
          label={nameOf(at + 1)}
          checked={day === 1}
          onToggle={isOn => change({ days: days.with(at, isOn ? 1 : 0) })}
          style={styles.day}
        />
      ))}
    </View>
  );
}

interface TimeProps extends Wizard {
  readonly end: 'start' | 'end';
}

function Time({ end, setup, change, context, lists }: TimeProps) {
  const { formatMessage } = useIntl();
  const label = formatMessage(end === 'start' ? Common.start_at : Common.end_at);
  const row = (unit: 'hour' | 'minute', data: readonly ElementItem[] = []) => (
    <FormChoice<ElementItem>
      name={`${label}: ${formatMessage(Common[unit])}`}
      placeholder={formatMessage(Common[unit])}
      list={{ data, search: unit === 'hour', title: label }}
      selected={context.times[`${end}_${unit}`]}
      onSelect={choice => change({ times: { ...setup.times, [`${end}_${unit}`]: choice } })}
      style={styles.unit}
    />
  );
  return (
    <View role="group" aria-label={label} style={styles.time}>
      <Text look="note">
        {label}
        <Text look="note" color="error">
          {' *'}
        </Text>
      </Text>
      <View style={styles.units}>
        {row('hour', lists.hours.data)}
        <Text bold>:</Text>
        {row('minute', lists.minutes.data)}
      </View>
    </View>
  );
}

export function OfficeShiftPage(wizard: Wizard) {
  const { formatMessage } = useIntl();
  const { hours, minutes } = wizard.lists;
  return (
    <>
      <Hint text={Messages.organization_description_6} />
      <Text look="note">{formatMessage(Messages.active_in)}</Text>
      <Days {...wizard} />
      <Loaded load={hours.data ? minutes : hours}>
        {() => (
          <>
            <Time {...wizard} end="start" />
            <Time {...wizard} end="end" />
          </>
        )}
      </Loaded>
    </>
  );
}

const styles = StyleSheet.create({
  days: { flexDirection: 'row', flexWrap: 'wrap' },
  day: { width: '25%', minWidth: 88 },
  time: { gap: theme.space.label },
  units: { flexDirection: 'row', alignItems: 'center', gap: theme.space.label },
  unit: { flex: 1 },
});
