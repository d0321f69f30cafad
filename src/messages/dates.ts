import { texts } from './catalogue';

/** Names of days, and formats for the date library. */
export const Messages = texts({
  date_short_format: ['DD MMM', 'DD MMM'],
  due_date_format: ['DD MMM', 'DD MMM'],
  due_date_format_today: ['h:mm A', 'h:mm A'],
  next_day_short: ['next day', 'HS'],
  today: ['Today', 'Hôm nay'],
  yesterday: ['Yesterday', 'Hôm qua'],
});
