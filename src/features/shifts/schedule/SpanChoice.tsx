import { StyleSheet, View } from 'react-native';
import { Messages as Common } from '@/messages/common';
import { Messages } from '@/messages/shiftForm';
import type { ElementItem } from '@/state';
import { theme } from '@/theme';
import { FormChoice } from '@/ui/form/FormChoice';
import { useIntl } from '@/ui/intl';
import { Text } from '@/ui/Text';
import type { TimeSpan } from '../records';

interface Props {
  readonly span: TimeSpan;
  readonly disabled?: boolean;
  /** Shows at each part that is missing. */
  readonly error?: string;
  readonly onChange: (part: TimeSpan) => void;
}

const ends = [
  { label: Common.start_at, hour: 'start_hour_obj', minute: 'start_minute_obj' },
  { label: Common.end_at, hour: 'end_hour_obj', minute: 'end_minute_obj' },
] as const;

/** From when to when a shift or a break takes. The hours go on to the end of the next day. */
export function SpanChoice({ span, disabled, error, onChange }: Props) {
  const { formatMessage } = useIntl();
  return ends.map(({ label, hour, minute }) => {
    const title = formatMessage(label);
    return (
      <View key={hour} style={styles.block}>
        <Text look="note">{title}</Text>
        <View style={styles.row}>
          <FormChoice<ElementItem>
            placeholder={formatMessage(Messages.hour)}
            disabled={disabled}
            list={{ api: 'element/list', params: { type: 'hour_working' }, search: true, title }}
            selected={span[hour]}
            error={span[hour] ? undefined : error}
            onSelect={chosen => onChange({ [hour]: chosen })}
            style={styles.half}
          />
          <FormChoice<ElementItem>
            placeholder={formatMessage(Messages.minute)}
            disabled={disabled}
            list={{ api: 'element/list', params: { type: 'minute_working' }, title }}
            selected={span[minute]}
            error={span[minute] ? undefined : error}
            onSelect={chosen => onChange({ [minute]: chosen })}
            style={styles.half}
          />
        </View>
      </View>
    );
  });
}

const styles = StyleSheet.create({
  block: { gap: theme.space.label },
  row: { flexDirection: 'row', gap: theme.space.card },
  half: { flex: 1 },
});
