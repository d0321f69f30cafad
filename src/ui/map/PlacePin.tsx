import { IconMapStart } from '@/icons/map';
import { MapPin } from '@/platform/map/MapPin';
import type { MapPoint } from '@/platform/map/types';
import { Text } from '../Text';
import { MapCalloutBubble } from './MapCalloutBubble';

interface Props {
  readonly point: MapPoint;
  readonly name: string;
  readonly opensAtOnce?: boolean;
}

/** A place whose name shows when its pin is pressed. */
export const PlacePin = ({ name, ...pin }: Props) => (
  <MapPin
    {...pin}
    label={name}
    callout={
      <MapCalloutBubble>
        <Text look="note" color="white" align="center">
          {name}
        </Text>
      </MapCalloutBubble>
    }
  >
    <IconMapStart />
  </MapPin>
);
