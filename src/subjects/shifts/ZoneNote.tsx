import { nameOtherZone } from '@/services/dates/shiftTimes';
import { Text } from '@/ui/Text';

interface Props {
  readonly timezone?: string;
  readonly time?: string;
}

/** Names the time zone of a shift if clocks there showed another time than this device. */
export function ZoneNote({ timezone, time }: Props) {
  const zone = nameOtherZone(timezone, time);
  return zone && <Text look="caption">{zone}</Text>;
}
