import { Messages } from '@/messages/common';
import { FormInput } from '@/ui/form/FormInput';
import { useIntl } from '@/ui/intl';
import { Text } from '@/ui/Text';
import { FactRow, GuardedFact } from './Guarded';
import { useTyping } from './useTyping';

interface Props {
  readonly label: string;
  /** As the service has it. What is being typed stays, whatever arrives meanwhile. */
  readonly value: string;
  /** As people read it. */
  readonly shown: string;
  readonly isNumber: boolean;
  readonly isAllowed: boolean;
  readonly onSave: (value: string, known: readonly string[]) => unknown;
}

/** A text or a number that is typed in its place, and stored when one leaves it. */
export function TypedField({ label, value, shown, isNumber, isAllowed, onSave }: Props) {
  const { formatMessage } = useIntl();
  const { typed, isUnsent, type, leave } = useTyping(value, onSave);
  if (typed !== undefined)
    return (
      <FactRow label={label}>
        <FormInput
          // One that comes back mustn't take the focus from what is being typed by then.
          autoFocus={!isUnsent}
          value={typed}
          error={isUnsent ? formatMessage(Messages.not_sent) : undefined}
          onBlur={leave}
          onSubmitEditing={leave}
          aria-label={label}
          placeholder=""
          keyboardType={isNumber ? 'decimal-pad' : 'default'}
          onChangeText={type}
        />
      </FactRow>
    );
  return (
    <GuardedFact label={label} value={shown} isAllowed={isAllowed} onPress={() => type(shown && value)}>
      {shown ? <Text color="secondary">{shown}</Text> : null}
    </GuardedFact>
  );
}
