import { useEffect, useEffectEvent, useState } from 'react';
import { TextInput } from '@/ui/fields/TextInput';
import { cleanNumber } from '@/ui/form/cleanNumber';
import { Text } from '@/ui/Text';
import { GuardedFact } from './Guarded';

interface Props {
  readonly label: string;
  /** As the service has it. What is being typed stays, whatever arrives meanwhile. */
  readonly value: string;
  readonly isNumber: boolean;
  readonly unit?: string;
  readonly isAllowed: boolean;
  readonly onSave: (value: string) => unknown;
}

/** A text or a number that is typed in its place, and stored when one leaves it. */
export function TypedField({ label, value, isNumber, unit = '', isAllowed, onSave }: Props) {
  const [typed, setTyped] = useState<string>();
  function leave() {
    setTyped(undefined);
    if (typed !== undefined && typed !== value) onSave(typed);
  }
  // Browsers don't report that a field has lost the focus when its page closes.
  const saveRest = useEffectEvent(leave);
  useEffect(() => () => saveRest(), []);

  if (typed !== undefined)
    return (
      <TextInput
        autoFocus
        label={label}
        value={typed}
        keyboardType={isNumber ? 'decimal-pad' : 'default'}
        onChangeText={text => setTyped(isNumber ? cleanNumber(text) : text)}
        onBlur={leave}
        onSubmitEditing={leave}
      />
    );
  const isEmpty = !value || (isNumber && Number(value) === 0);
  const shown = isEmpty ? '' : `${value} ${unit}`.trim();
  return (
    <GuardedFact
      label={label}
      value={shown}
      isAllowed={isAllowed}
      onPress={() => setTyped(isEmpty ? '' : value)}
    >
      {shown && <Text color="secondary">{shown}</Text>}
    </GuardedFact>
  );
}
