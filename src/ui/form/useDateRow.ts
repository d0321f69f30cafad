import { useEffect } from 'react';
import { loadScreen } from '@/platform/navigation';
import { formatWithShopFormats, type Time } from '@/services/dates';
import { gotoRoute } from '@/services/navigation';
import { useIntl } from '../intl';
import { type DateMode, defaultFormat, readDateTime } from './dateTexts';

export interface DateProps {
  readonly mode?: DateMode;
  readonly date?: Time;
  readonly minDate?: Time;
  readonly maxDate?: Time;
  /** The parts of the date that show, in the workplace's formats, and the layout that is handed on. */
  readonly format?: string;
  /** The layout that is handed on, where it differs. */
  readonly outputFormat?: string;
  readonly onDateChange: (text: string) => void;
}

/** The date in words, and the way to another one. */
export function useDateRow(
  { mode = 'date', date, minDate, maxDate, format, outputFormat = format, onDateChange }: DateProps,
  title?: string,
) {
  const intl = useIntl();
  const layout = format || defaultFormat(mode, intl);
  const read = readDateTime(date);
  // Fetched by the time that the row is pressed.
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
  return { value: read && formatWithShopFormats(read).format(layout), choose };
}
