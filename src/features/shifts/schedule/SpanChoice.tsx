import { StyleSheet, View } from 'react-native';
import { Messages as Common } from '@/messages/common';
import { Messages } from '@/messages/shiftForm';
import type { ElementItem } from '@/state';
import { theme } from '@/theme';
import { Field } from '@/ui/fields/Field';
import { FormChoice } from '@/ui/form/FormChoice';
import { useIntl } from '@/ui/intl';
import { withHourName } from '../definitionHours';
import type { TimeSpan } from '../records';
import { isComplete } from './shiftValues';

interface Props {
  readonly span: TimeSpan;
  readonly disabled?: boolean;
  /** Shows at each part that is missing or, if there is none, at the end. */
  readonly error?: string;
  readonly onChange: (part: TimeSpan) => void;
}

const ends = [
  { label: Common.start_at, hour: 'start_hour_obj', minute: 'start_minute_obj' },
  { label: Common.end_at, hour: 'end_hour_obj', minute: 'end_minute_obj' },
] as const;

/** The hours of the service, for an end only those from the start on: a night ends on the next day. */
const listHours = (hours: readonly ElementItem[], start?: ElementItem) =>
  hours.filter(({ value }) => Number(value) >= Number(start?.value ?? 0)).map(withHourName);

/** From when to when a shift or a break takes. */
export function SpanChoice({ span, disabled, error, onChange }: Props) {
  const { formatMessage } = useIntl();
  return ends.map(({ label, hour, minute }) => {
    const title = formatMessage(label);
    const isEnd = hour === 'end_hour_obj';
    const start = isEnd ? span.start_hour_obj : undefined;
    return (
      <Field key={hour} label={title} required={!disabled}>
        <View role="group" aria-label={title} style={styles.row}>
          <FormChoice<ElementItem>
            name={`${title}: ${formatMessage(Messages.hour)}`}
            placeholder={formatMessage(Messages.hour)}
            disabled={disabled}
            list={{
              api: 'element/list',
              params: { type: 'hour_working' },
              customData: rows => listHours(rows as readonly ElementItem[], start),
              search: true,
              title,
            }}
            selected={span[hour] && withHourName(span[hour])}
            error={!span[hour] || (isComplete(span) && isEnd) ? error : undefined}
            onSelect={chosen => onChange({ [hour]: chosen })}
            style={styles.half}
          />
          <FormChoice<ElementItem>
            name={`${title}: ${formatMessage(Messages.minute)}`}
            placeholder={formatMessage(Messages.minute)}
            disabled={disabled}
            list={{ api: 'element/list', params: { type: 'minute_working' }, title }}
            selected={span[minute]}
            error={span[minute] ? undefined : error}
            onSelect={chosen => onChange({ [minute]: chosen })}
            style={styles.half}
          />
        </View>
      </Field>
    );
  });
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: theme.space.card },
  half: { flex: 1 },
});
