import { useEffect } from 'react';
import { loadScreen } from '@/platform/navigation';
import { formatWithShopFormats, type Time } from '@/services/dates';
import { gotoRoute } from '@/services/navigation';
import { toDay } from '../calendar/period';
import { useIntl } from '../intl';
import { type DateMode, defaultFormat, readDateTime, toShown } from './dateTexts';
import { useDayRow } from './useDayCheck';

export interface DateProps {
  readonly mode?: DateMode;
  readonly date?: Time;
  readonly minDate?: Time;
  readonly maxDate?: Time;
  /** The format in which the date is shown, adapted to the workplace, and in which it is passed on. */
  readonly format?: string;
  /** The format in which the date is passed on, if it differs. */
  readonly outputFormat?: string;
  readonly onDateChange: (text: string) => void;
}

/** The text of a date row, and the function that opens the picker for it. */
export function useDateRow(
  { mode = 'date', date, minDate, maxDate, format, outputFormat = format, onDateChange }: DateProps,
  title?: string,
) {
  const intl = useIntl();
  const layout = format || defaultFormat(mode, intl);
  const read = readDateTime(date);
  useDayRow(read && mode !== 'time' ? toDay(read) : undefined);
  // Loads the picker before the row is pressed.
  useEffect(() => void loadScreen('DATE_TIME_PICKER'), []);
  const choose = () =>
    gotoRoute('DATE_TIME_PICKER', {
      mode,
      value: date,
      minDate,
      maxDate,
      format: outputFormat,
      onDateChange,
      title,
    });
  return { value: date && read ? formatWithShopFormats(toShown(date)).format(layout) : undefined, choose };
}
