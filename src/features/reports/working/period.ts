import type { MessageCatalog } from '@/messages/catalogue';
import { Months } from '@/messages/dates';
import type { Month } from '@/ui/calendar/chooseMonth';

/** A whole year has no month. */
export type ReportPeriod = Pick<Month, 'year'> & Partial<Month>;

export function getThisMonth(now = new Date()): Month {
  return { year: now.getFullYear(), month: now.getMonth() + 1 };
}

const twoDigits = (value: number) => String(value).padStart(2, '0');

/** The way the service expects it. */
export const toQuery = ({ year, month }: ReportPeriod) => ({
  month: month && twoDigits(month),
  year: String(year),
});

export function writePeriod({ year, month }: ReportPeriod, { formatMessage }: MessageCatalog) {
  const name = month && Object.values(Months)[month - 1];
  return name ? `${formatMessage(name)}, ${year}` : String(year);
}

/** The point of today or, for another period, the last one. */
export function latestOf(count: number, { year, month }: ReportPeriod, now = new Date()) {
  const isCurrent = year === now.getFullYear() && (!month || month === now.getMonth() + 1);
  const today = month ? now.getDate() - 1 : now.getMonth();
  return isCurrent ? Math.min(today, count - 1) : count - 1;
}

/** The names of the points of a chart: days of a month, or months of a year. */
export const toLabels = (count: number, { year, month }: ReportPeriod) =>
  Array.from({ length: count }, (_, at) => `${at + 1}/${twoDigits(month ?? year % 100)}`);
