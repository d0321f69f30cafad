import { getIntl, type MessageEntry } from '@/messages/catalogue';
import { Messages } from '@/messages/tasks';
import { dayjs } from '@/services/dates/dayjs';
import type { DueDate } from '../props';

/** How tasks repeat, by the service's names. */
export const kinds: Readonly<Record<string, MessageEntry>> = {
  weekly: Messages.weekly,
  monthly: Messages.monthly,
  yearly: Messages.yearly,
  periodically: Messages.periodically,
};

interface Day {
  readonly id: number;
  readonly name: string;
}

/** From Monday on; Sunday is 0. */
export const weekdays = (): readonly Day[] =>
  [1, 2, 3, 4, 5, 6, 0].map(id => ({ id, name: dayjs().day(id).format('dddd') }));

/** Months differ in length after the 28th, so only the last day follows, as 31. */
export const monthDays = (lastDay: string): readonly Day[] => [
  ...Array.from({ length: 28 }, (_, at) => ({ id: at + 1, name: String(at + 1) })),
  { id: 31, name: lastDay },
];

export const readInterval = (value: unknown): readonly unknown[] => (Array.isArray(value) ? value : []);

/** "Weekly: Monday, Friday" */
export function repeatText({ loop_type, loop_interval }: DueDate) {
  if (!loop_type) return '';
  const { formatMessage } = getIntl();
  const interval = readInterval(loop_interval).map(Number);
  const named = { weekly: weekdays(), monthly: monthDays(formatMessage(Messages.end_of_month)) }[loop_type];
  const days = named?.filter(({ id }) => interval.includes(id)).map(({ name }) => name) ?? interval;
  const kind = kinds[loop_type];
  return [kind ? formatMessage(kind) : loop_type, days.join(', ')].filter(Boolean).join(': ');
}
