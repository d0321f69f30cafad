/*
 * Asks for a date or time in one of two ways and reports it as text. `toChoice` turns the props
 * into a start value and limits. If `askForDateTime` exists, it does the asking and nothing is
 * drawn here; otherwise a card with wheels appears. Both ways end in `finish`, which reports the
 * choice and goes back.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { Messages } from '@/messages/common';
import { withinLimits } from '@/platform/dialogs/dateLimits';
import { askForDateTime, DateTimeWheels } from '@/platform/dialogs/dateTimePicker';
import type { Time } from '@/services/dates';
import { dayjs } from '@/services/dates/dayjs';
import { back } from '@/services/navigation';
import { AppButton } from '../buttons/Button';
import { ButtonRow } from '../buttons/ButtonRow';
import { type DateMode, defaultFormat, onSteadyDay, readDateTime } from '../form/dateTexts';
import { useIntl } from '../intl';
import { Text } from '../Text';
import { answering } from './answering';
import { DialogCard } from './DialogCard';

interface Props {
  readonly mode?: DateMode;
  /** The initial value; the current time if there is none. */
  readonly value?: Time;
  readonly minDate?: Time;
  readonly maxDate?: Time;
  /** The format of the text that `onDateChange` gets; by default that of the language. */
  readonly format?: string;
  readonly onDateChange?: (text: string) => void;
  readonly title?: string;
}

declare module '@/services/navigation' {
  interface ScreenProps {
    DATE_TIME_PICKER: Props;
  }
}

/**
 * Limits widen to whole units. In `date` mode they run from the start of the first day to the end
 * of the last; otherwise a `maxDate` of 10:20:30 allows all of 10:20.
 */
function toChoice({ mode = 'date', value = dayjs(), minDate, maxDate }: Props) {
  // The value and both limits take this same path, so in `time` mode they all pass through
  // `onSteadyDay`.
  const read = (time?: Time) => readDateTime(time && mode === 'time' ? onSteadyDay(time) : time);
  const unit = mode === 'date' ? 'day' : 'minute';
  const limits = {
    minDate: read(minDate)?.startOf(unit).toDate(),
    maxDate: read(maxDate)?.endOf(unit).toDate(),
  };
  const start = (read(value) ?? dayjs()).startOf('minute').toDate();
  return { mode, value: withinLimits(start, limits), ...limits };
}

function usePicker({
  onDateChange,
  format,
  componentId,
  ...given
}: Props & { readonly componentId?: string }) {
  const intl = useIntl();
  const answer = answering(componentId);
  // Worked out once, so a default of now doesn't move on with each render.
  const [choice] = useState(() => toChoice(given));
  const [value, setValue] = useState<Date | undefined>(choice.value);
  const buttons = {
    done: intl.formatMessage(Messages.done),
    cancel: intl.formatMessage(Messages.cancel),
  };

  // Without a date, as on cancelling, `onDateChange` is skipped but the dialog still goes back. An
  // empty `format` counts as none.
  const finish = (chosen?: Date) =>
    answer(() => {
      if (chosen) onDateChange?.(dayjs(chosen).format(format || defaultFormat(choice.mode, intl)));
      back(componentId);
    })();

  // Does nothing where `askForDateTime` is undefined.
  const ask = useEffectEvent(() => void askForDateTime?.(choice, buttons).then(finish));
  useEffect(() => ask(), []);

  return { choice, value, setValue, buttons, finish };
}

/** Lets the user choose a day, a time or both. */
export default function DateTimePicker(props: Props & { readonly componentId?: string }) {
  const { formatMessage, locale } = useIntl();
  const { choice, value, setValue, buttons, finish } = usePicker(props);
  // Has to come after the hooks, which React needs in the same order on each render.
  if (askForDateTime) return null;
  const title = props.title || formatMessage(Messages.select);
  return (
    <DialogCard
      title={title}
      content={
        <>
          <DateTimeWheels
            {...choice}
            value={value ?? choice.value}
            label={title}
            locale={locale}
            onChange={setValue}
          />
          {choice.mode !== 'time' && (
            // Browsers may write the day and the month in another order than the app.
            <Text aria-live="polite" align="center">
              {value ? dayjs(value).format('dddd, LL') : ' '}
            </Text>
          )}
        </>
      }
    >
      <ButtonRow>
        <AppButton label={buttons.cancel} bordered onPress={() => finish()} />
        <AppButton label={buttons.done} disabled={!value} onPress={() => finish(value)} />
      </ButtonRow>
    </DialogCard>
  );
}
