import dayjs from 'dayjs';
import type { ChangeEvent, CSSProperties } from 'react';
import { font } from '../drawing/fonts';
import type { AskForDateTime, DateTimeWheelsProps } from './dateTimePicker.types';

const controls = {
  date: { type: 'date', pattern: 'YYYY-MM-DD' },
  time: { type: 'time', pattern: 'HH:mm' },
  datetime: { type: 'datetime-local', pattern: 'YYYY-MM-DDTHH:mm' },
} as const;

/** Limits years to four digits, so that typing then moves on to the next field. */
const lastDate = new Date(9999, 11, 31, 23, 59);

/** The browser's own control. It keeps a half-typed date to itself, so `value` is only used at the start. */
export function DateTimeWheels({
  mode,
  value,
  minDate,
  maxDate = lastDate,
  label,
  onChange,
}: DateTimeWheelsProps) {
  const { type, pattern } = controls[mode];
  const write = (date?: Date) => date && dayjs(date).format(pattern);

  function tell({ currentTarget: input }: ChangeEvent<HTMLInputElement>) {
    const { valid, rangeUnderflow, rangeOverflow } = input.validity;
    const day = mode === 'time' ? `${dayjs(value).format('YYYY-MM-DD')} ` : '';
    onChange(valid ? dayjs(day + input.value).toDate() : undefined);
    // Makes the browser say which dates may be chosen.
    if (rangeUnderflow || rangeOverflow) input.reportValidity();
  }

  return (
    <input
      type={type}
      required
      aria-label={label}
      defaultValue={write(value)}
      min={write(minDate)}
      max={write(maxDate)}
      onChange={tell}
      style={control}
    />
  );
}

const control: CSSProperties = {
  ...(font('medium') as CSSProperties),
  boxSizing: 'border-box',
  width: '100%',
  height: 52,
  // On the smallest phones, day and time with "PM" just fit.
  padding: '0 8px',
  fontSize: 16,
  color: 'rgb(48, 62, 101)',
  backgroundColor: 'white',
  border: '1.5px solid rgb(203, 212, 230)',
  borderRadius: 12,
  outlineColor: 'rgb(43, 95, 227)',
};

export const askForDateTime: AskForDateTime | undefined = undefined;
