import type { MessageCatalog } from '@/messages/catalogue';
import { Messages } from '@/messages/lengths';
import { numberWithCommas } from '@/services/words/numbers';

/** A length of time, in hours and minutes. */
export function writeMinutes(total: number, { formatMessage }: MessageCatalog) {
  const minutes = Math.round(total) % 60;
  const hours = numberWithCommas((Math.round(total) - minutes) / 60);
  if (!minutes) return formatMessage(Messages.x_hours, { hours });
  return total < 60
    ? formatMessage(Messages.x_minutes, { minutes })
    : formatMessage(Messages.x_hours_minutes, { hours, minutes });
}
