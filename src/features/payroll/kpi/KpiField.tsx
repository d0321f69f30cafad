import { useEffect, useRef, useState } from 'react';
import { Messages as Common } from '@/messages/common';
import { Messages } from '@/messages/payroll';
import { keepSelected } from '@/platform/keyboard/caret';
import { showBriefMessage } from '@/services/notices';
import { explainFailure } from '@/services/notices/failures';
import { postRequest } from '@/services/rest/restClient';
import { AppButton } from '@/ui/buttons/Button';
import { FormInput } from '@/ui/form/FormInput';
import { useIntl } from '@/ui/intl';
import { type Kpi, type KpiImport, writeValue } from './records';
import { createSaver } from './saver';

interface Props {
  readonly kpi: Kpi;
  /** Without one the service has no place for a value. */
  readonly held?: KpiImport;
  readonly employee: string;
  /** For results that have a value for each day. */
  readonly date?: string;
  readonly disabled: boolean;
}

const LONGEST = 11;
/** Alone it is no value: its digits follow, or were deleted. */
const MINUS = '-';

/** Saves by itself what is typed. */
export function KpiField({ kpi, held, employee, date, disabled }: Props) {
  const { formatMessage } = useIntl();
  const [typed, setTyped] = useState<string>();
  const [isFocused, setFocused] = useState(false);
  const [error, setError] = useState<string>();
  const [saver] = useState(createSaver);
  const isOpen = useRef(true);
  useEffect(() => {
    isOpen.current = true;
    return () => {
      isOpen.current = false;
      saver.finish();
    };
  }, [saver]);

  function onEnd(failure?: unknown) {
    if (isOpen.current) setError(failure ? explainFailure(failure) : undefined);
    else if (failure)
      showBriefMessage(formatMessage(Messages.kpi_not_saved, { name: kpi.name, employee }), true);
  }
  const text = typed ?? String(held?.value ?? '');
  function onChangeText(value: string) {
    // The service may have sent a longer one, which can only be corrected by getting shorter.
    if (value.length > LONGEST && value.length >= text.length) return;
    setTyped(value);
    const record = { ...held, value: value === MINUS ? '' : value, ...(date && { date }) };
    saver.change({ send: () => postRequest('kpi/update-kpi-import', record, { quiet: true }), onEnd });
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
      error={error}
      onFocus={event => {
        setFocused(true);
        keepSelected(event);
      }}
      onBlur={() => setFocused(false)}
      onChangeText={onChangeText}
      right={
        error ? <AppButton transparent label={formatMessage(Common.retry)} onPress={saver.retry} /> : null
      }
    />
  );
}
