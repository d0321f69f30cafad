import { StyleSheet, View } from 'react-native';
import { IconMapStart } from '@/icons/map';
import { Messages } from '@/messages/common';
import { MapPin } from '@/platform/map/MapPin';
import { theme } from '@/theme';
import { useIntl } from '../intl';
import { MapCalloutBubble } from './MapCalloutBubble';
import { PlaceFacts, useTimeThere } from './PlaceFacts';
import { type Place, toPoint } from './points';

interface Props {
  readonly place: Place;
  /** Shown as a pin instead of a dot. */
  readonly isStart: boolean;
  readonly timezone?: string;
}

export function PathPoint({ place, isStart, timezone }: Props) {
  const { formatMessage } = useIntl();
  const time = useTimeThere(place, timezone);
  const point = toPoint(place);
  if (!point) return null;
  return (
    <MapPin
      point={point}
      label={`${formatMessage(Messages.location)} ${time}`}
      isCentered={!isStart}
      callout={
        <MapCalloutBubble>
          <PlaceFacts place={{ ...place, speed: place.speed ?? 0 }} timezone={timezone} />
        </MapCalloutBubble>
      }
    >
      {isStart ? (
        <IconMapStart />
      ) : (
        <View style={styles.place}>
          <View style={styles.dot} />
        </View>
      )}
    </MapPin>
  );
}

const styles = StyleSheet.create({
  // Makes the dot easier to tap, without covering the next one.
  place: { padding: 8 },
  dot: {
    width: 16,
    height: 16,
    borderWidth: 3,
    borderRadius: 8,
    borderColor: theme.white,
    backgroundColor: theme.ColorMalachite,
  },
});
