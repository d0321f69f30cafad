/*
 * Shows one break as a card: the head gives its type and length, and the body, drawn while the
 * card is open, lets the user change it. The card keeps no state, as the parent holds the row and
 * decides whether it is open. `lengthOfSpan` serves both halves: the head writes its result, and
 * the body shows an error when it is negative.
 */
import { StyleSheet, View } from 'react-native';
import { Messages as Common } from '@/messages/common';
import { Messages as Dates } from '@/messages/dates';
import { Messages } from '@/messages/shiftForm';
import { writeMinutes } from '@/services/dates/writeMinutes';
import { AppButton } from '@/ui/buttons/Button';
import { FoldButton } from '@/ui/buttons/FoldButton';
import { Card } from '@/ui/cards/Card';
import { RadioButton } from '@/ui/fields/RadioButton';
import { useIntl } from '@/ui/intl';
import { Text } from '@/ui/Text';
import { formatBreakHours, lengthOfSpan } from '../definitionHours';
import type { BreakTime } from '../records';
import { SpanChoice } from './SpanChoice';
import { isComplete } from './shiftValues';

interface Props {
  readonly row: BreakTime;
  readonly isOpen: boolean;
  readonly onToggle: () => void;
  /**
   * Gets just the changed fields, such as `{ type: 'meal' }`, which the parent has to merge into
   * the row.
   */
  readonly onChange: (part: Partial<BreakTime>) => void;
  readonly onRemove: () => void;
}

/**
 * Used by both the head and the radio buttons. A new `BreakType` needs a text here and a place in
 * the list of radio buttons.
 */
const types = { rest: Messages.rest_break, meal: Messages.meal_break } as const;

function BreakHead({ row, isOpen, onToggle }: Pick<Props, 'row' | 'isOpen' | 'onToggle'>) {
  const intl = useIntl();
  const { formatMessage } = intl;
  // An end before the start gives a negative length, which is written as 0. The hours are added
  // beside it once the span is complete.
  const length = writeMinutes(Math.max(0, lengthOfSpan(row)), intl);
  return (
    <FoldButton isOpen={isOpen} onPress={onToggle}>
      <View style={styles.texts}>
        <Text color="secondary">{formatMessage(types[row.type])}</Text>
        <Text look="note">{isComplete(row) ? `${length} · ${formatBreakHours(row)}` : length}</Text>
      </View>
    </FoldButton>
  );
}

/** One break. While it is open, it can be changed. */
export function BreakCard({ row, isOpen, onToggle, onChange, onRemove }: Props) {
  const { formatMessage } = useIntl();
  // Equal start and end give 0, which is no error here.
  const error = lengthOfSpan(row) < 0 ? formatMessage(Dates.end_time_must_later) : undefined;
  return (
    <Card>
      <BreakHead row={row} isOpen={isOpen} onToggle={onToggle} />
      {isOpen && (
        <>
          <SpanChoice span={row} error={error} onChange={onChange} />
          <View role="radiogroup" aria-label={formatMessage(Messages.breaks_time_type)}>
            <Text look="note">{formatMessage(Messages.breaks_time_type)}</Text>
            {(['rest', 'meal'] as const).map(type => (
              <RadioButton
                key={type}
                label={formatMessage(types[type])}
                selected={row.type === type}
                onPress={() => onChange({ type })}
              />
            ))}
          </View>
          <AppButton borderedError label={formatMessage(Common.delete)} onPress={onRemove} />
        </>
      )}
    </Card>
  );
}

const styles = StyleSheet.create({
  texts: { flex: 1 },
});
