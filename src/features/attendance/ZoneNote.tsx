import { isOtherTimezone, nameZone } from '@/services/dates/shiftTimes';
import { Text } from '@/ui/Text';

interface Props {
  readonly timezone?: string;
  readonly time?: string;
}

/** Names the time zone of a shift if clocks there showed another time than this device. */
export const ZoneNote = ({ timezone, time }: Props) =>
  isOtherTimezone(timezone, time) && <Text look="caption">{nameZone(timezone, time)}</Text>;
