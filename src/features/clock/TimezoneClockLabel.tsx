import { formatWithShopFormats, getOffsetTimezone } from '@/services/dates';
import { dayjs } from '@/services/dayjs';
import { getServerTimezone } from '@/services/formats';
import { Text } from '@/ui/Text';
import { useTicking } from './useTicking';

const read = (zone: string) =>
  `(${formatWithShopFormats(dayjs().tz(zone)).format('HH:mm')} GMT${getOffsetTimezone(zone)})`;

/** What the clock on the wall of this zone says now. */
export const TimezoneClockLabel = ({ timezone = getServerTimezone() }: { readonly timezone?: string }) => (
  <Text size={12} color="neutral40">
    {useTicking(() => read(timezone))}
  </Text>
);
