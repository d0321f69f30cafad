import { useId, useRef, useState } from 'react';
import { Messages as Common } from '@/messages/common';
import { keepSelected } from '@/platform/keyboard/caret';
import { changeRecord, LeftToOthers, type Seen } from '@/records/changeRecord';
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
  /** Reads it again. */
  readonly read: () => Promise<KpiImport | undefined>;
  readonly employee: string;
  /** For results that have a value for each day. */
  readonly date?: string;
  readonly disabled: boolean;
  readonly scores: Scores;
}

const LONGEST = 11;
/** Alone it is no value: its digits follow, or were deleted. */
const MINUS = '-';

type Score = Pick<KpiImport, 'value'>;

/** The service may keep nothing as 0, and 0 as nothing. */
const toScore = ({ value }: Score = {}): Score => ({ value: Number(value) === 0 ? '' : value });

/** Saves by itself what is typed, and asks before it replaces what somebody else has entered meanwhile. */
export function KpiField({ kpi, held, read, employee, date, disabled, scores }: Props) {
  const { formatMessage } = useIntl();
  const [typed, setTyped] = useState<string>();
  const [isFocused, setFocused] = useState(false);
  const field = useId();
  const name = `${employee}: ${kpi.name}`;
  const error = scores.useError(field);
  const text = typed ?? String(held?.value ?? '');
  /** What was recorded when people began to type, or since. */
  const seen = useRef<Omit<Seen<Score>, 'changes'>>({ shown: {} });

  async function save(value: string) {
    const saving = changeRecord<Score, KpiImport>({
      ...seen.current,
      changes: toScore({ value }),
      fields: { value: [name, writeValue] },
      read,
      toValues: toScore,
      async write() {
        const record = { ...held, value, ...(date && { date }) };
        await postRequest('kpi/update-kpi-import', record, { quiet: true });
        return undefined;
      },
      show({ shown, sent }) {
        seen.current = { shown, sent };
      },
    });
    await saving.catch(error => {
      if (!(error instanceof LeftToOthers)) throw error;
      scores.drop(field);
      setTyped(String(seen.current.shown.value ?? ''));
    });
  }
  function onChangeText(value: string) {
    // The service may have sent a longer one, which can only be corrected by getting shorter.
    if (value.length > LONGEST && value.length >= text.length) return;
    if (typed === undefined) seen.current = { shown: toScore(held) };
    setTyped(value);
    scores.change(field, { name, send: () => save(value === MINUS ? '' : value) });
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
