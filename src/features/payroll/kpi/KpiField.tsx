import { useId, useState } from 'react';
import { Messages as Common } from '@/messages/common';
import { keepSelected } from '@/platform/keyboard/caret';
import { explainFailure } from '@/services/notices/failures';
import { postRequest } from '@/services/rest/restClient';
import { AppButton } from '@/ui/buttons/Button';
import { FormInput } from '@/ui/form/FormInput';
import { useIntl } from '@/ui/intl';
import { type Kpi, type KpiImport, writeValue } from './records';
import type { Scores } from './scores';

interface Props {
  readonly kpi: Kpi;
  /** Without one the service has no place for a value. */
  readonly held?: KpiImport;
  readonly employee: string;
  /** For results that have a value for each day. */
  readonly date?: string;
  readonly disabled: boolean;
  readonly scores: Scores;
}

const LONGEST = 11;
/** Alone it is no value: its digits follow, or were deleted. */
const MINUS = '-';

/** Saves by itself what is typed. */
export function KpiField({ kpi, held, employee, date, disabled, scores }: Props) {
  const { formatMessage } = useIntl();
  const [typed, setTyped] = useState<string>();
  const [isFocused, setFocused] = useState(false);
  const field = useId();
  const error = scores.useError(field);
  const text = typed ?? String(held?.value ?? '');
  function onChangeText(value: string) {
    // The service may have sent a longer one, which can only be corrected by getting shorter.
    if (value.length > LONGEST && value.length >= text.length) return;
    setTyped(value);
    const record = { ...held, value: value === MINUS ? '' : value, ...(date && { date }) };
    scores.change(field, {
      name: `${employee}: ${kpi.name}`,
      send: () => postRequest('kpi/update-kpi-import', record, { quiet: true }),
    });
  }

  const isEmpty = text === MINUS || Number(text) === 0;
  const shown = isEmpty && !isFocused ? '' : text;
  return (
    <FormInput
      label={kpi.unit ? `${kpi.name} (${kpi.unit})` : kpi.name}
      disabled={disabled || !held}
      keyboardType="numeric"
      isSigned
      placeholder="0"
      value={isFocused ? shown : writeValue(shown)}
      error={error ? explainFailure(error) : undefined}
      onFocus={event => {
        setFocused(true);
        keepSelected(event);
      }}
      onBlur={() => setFocused(false)}
      onChangeText={onChangeText}
      right={
        error ? <AppButton transparent label={formatMessage(Common.retry)} onPress={scores.saveAll} /> : null
      }
    />
  );
}
