import { formatWithShopFormats, getOffsetTimezone } from '@/services/dates';
import { dayjs } from '@/services/dates/dayjs';
import { getServerTimezone } from '@/services/dates/formats';
import { Text } from '@/ui/Text';
import { useTicking } from '@/ui/useTicking';

const read = (zone: string) =>
  `(${formatWithShopFormats(dayjs().tz(zone)).format('HH:mm')} GMT${getOffsetTimezone(zone)})`;

/** The current time in a time zone. */
export const TimezoneClockLabel = ({ timezone = getServerTimezone() }: { readonly timezone?: string }) => (
  <Text look="caption">{useTicking(() => read(timezone))}</Text>
);
