import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { IconClose } from '@/icons/signs';
import { Messages as Common } from '@/messages/common';
import { Messages } from '@/messages/tasks';
import type { PropsOf } from '@/services/navigation';
import { behindSpinner } from '@/services/notices/overlays';
import { theme } from '@/theme';
import { Pressable } from '@/ui/buttons/Pressable';
import { useClosing } from '@/ui/dialogs/useClosing';
import { FormChoice, FormChoices } from '@/ui/form/FormChoice';
import { FormDatePicker } from '@/ui/form/FormDatePicker';
import { FormInput } from '@/ui/form/FormInput';
import { useChecks } from '@/ui/form/useChecks';
import { useIntl } from '@/ui/intl';
import { FormPage } from '@/ui/pages/FormPage';
import { kinds, monthDays, readInterval, weekdays } from './detail/repeat';
import type { DueDate } from './props';

interface DateRowProps {
  readonly label: string;
  readonly mode: 'date' | 'time';
  readonly date?: string | null;
  readonly minDate?: string | null;
  readonly onChange: (date: string | null) => void;
}

/** A date or a time that can be taken out again. */
function DateRow({ label, mode, date, minDate, onChange }: DateRowProps) {
  const { formatMessage } = useIntl();
  return (
    <View style={styles.row}>
      <FormDatePicker
        label={label}
        mode={mode}
        date={date ?? undefined}
        minDate={minDate ?? undefined}
        outputFormat={mode === 'date' ? 'YYYY-MM-DD' : 'HH:mm'}
        onDateChange={onChange}
        style={styles.field}
      />
      {date ? (
        <Pressable
          aria-label={`${formatMessage(Common.clear)}: ${label}`}
          onPress={() => onChange(null)}
          style={styles.clear}
        >
          <IconClose width={18} height={18} color={theme.colorError} />
        </Pressable>
      ) : null}
    </View>
  );
}

/** When a task starts, until when it is to be done, and how it repeats. */
export default function DueDatePage({ componentId, given, onDone }: PropsOf<'TASK_DUE_DATE'>) {
  const { formatMessage } = useIntl();
  const { busy, closeAfter } = useClosing(componentId);
  const [due, setDue] = useState<DueDate>(given);
  const change = (part: Partial<DueDate>) => setDue(held => ({ ...held, ...part }));
  const { start_date, deadline_date, deadline_time, loop_type } = due;
  const interval = readInterval(due.loop_interval);
  const needsInterval = Boolean(loop_type) && loop_type !== 'yearly';
  const hasInterval =
    loop_type === 'periodically' ? /^[1-9]\d*$/.test(`${interval[0]}`) : interval.length > 0;
  const { errors, check } = useChecks({
    interval: needsInterval && !hasInterval && formatMessage(Messages.pls_select_repeat_value),
  });
  const never = { id: '', name: formatMessage(Messages.never) };
  const choices = Object.entries(kinds).map(([id, name]) => ({ id, name: formatMessage(name) }));
  const days = monthDays(formatMessage(Messages.end_of_month));
  const field = { label: formatMessage(Messages.repeat_on), required: true, error: errors.interval } as const;

  function finish() {
    if (!check()) return;
    const chosen = {
      start_date: start_date ?? null,
      deadline_date: deadline_date ?? null,
      deadline_time: deadline_time ?? null,
      loop_type: loop_type || null,
      loop_interval: loop_type && interval.length ? interval : null,
    };
    return closeAfter(() => behindSpinner(onDone(chosen)));
  }

  return (
    <FormPage
      componentId={componentId}
      title={formatMessage(Messages.due_date)}
      buttons={[{ label: formatMessage(Common.done), disabled: busy, onPress: finish }]}
    >
      <DateRow
        mode="date"
        label={formatMessage(Common.start_date)}
        date={start_date}
        onChange={start =>
          change({
            start_date: start,
            deadline_date: start && deadline_date && deadline_date < start ? start : deadline_date,
          })
        }
      />
      <DateRow
        mode="date"
        label={formatMessage(Common.end_date)}
        date={deadline_date}
        minDate={start_date}
        onChange={end => change({ deadline_date: end })}
      />
      <DateRow
        mode="time"
        label={formatMessage(Common.time)}
        date={deadline_time}
        onChange={time => change({ deadline_time: time })}
      />
      <FormChoice<typeof never>
        label={formatMessage(Messages.repeat)}
        list={{ data: [never, ...choices] }}
        selected={choices.find(({ id }) => id === loop_type) ?? never}
        onSelect={({ id }) => id === loop_type || change({ loop_type: id, loop_interval: null })}
      />
      {loop_type === 'weekly' && (
        <FormChoices
          {...field}
          list={{ data: weekdays() }}
          selected={weekdays().filter(({ id }) => interval.map(Number).includes(id))}
          onSelect={chosen => change({ loop_interval: chosen.map(({ id }) => id).sort() })}
        />
      )}
      {loop_type === 'monthly' && (
        <FormChoice
          {...field}
          list={{ data: days }}
          selected={days.find(({ id }) => id === Number(interval[0]))}
          onSelect={({ id }) => change({ loop_interval: [id] })}
        />
      )}
      {loop_type === 'periodically' && (
        <FormInput
          {...field}
          label={formatMessage(Messages.days_between)}
          placeholder="10"
          keyboardType="numeric"
          value={String(interval[0] ?? '')}
          onChangeText={text => change({ loop_interval: [text] })}
        />
      )}
    </FormPage>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-end' },
  field: { flex: 1 },
  clear: { width: theme.touch, height: 48, alignItems: 'center', justifyContent: 'center' },
});
