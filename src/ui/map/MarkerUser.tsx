import { StyleSheet, View } from 'react-native';
import { MapCircle } from '@/platform/map/MapCircle';
import { MapPin } from '@/platform/map/MapPin';
import { theme } from '@/theme';
import { Avatar } from '../cards/Avatar';
import { CountBadge } from '../cards/CountBadge';
import { Text } from '../Text';
import { MapCalloutBubble } from './MapCalloutBubble';
import { PlaceFacts } from './PlaceFacts';
import { type Marker, type Person, toKilometresPerHour, toPoint } from './points';
import { Tip } from './Tip';

interface Props {
  readonly location: Marker;
  readonly user?: Person;
  readonly timezone?: string;
  readonly zIndex?: number;
}

/** A person's pin, with a circle for the accuracy of their position. */
export function MarkerUser({ location, user, timezone, zIndex }: Props) {
  const point = toPoint(location);
  if (!point) return null;
  const { speed, others, onPress } = location;
  const radius = Number(location.accuracy);
  const isMoving = toKilometresPerHour(speed) > 0;
  const more = others ? `+${others}` : undefined;
  return (
    <>
      {radius > 0 && <MapCircle center={point} radius={radius} color={theme.mapAccuracy} />}
      <MapPin
        point={point}
        label={[user?.name, more].filter(Boolean).join(', ')}
        zIndex={zIndex}
        onPress={onPress}
        callout={
          user &&
          !onPress && (
            <MapCalloutBubble>
              <Text size={14} weight="bold" color="white" align="center" style={styles.name}>
                {user.name}
              </Text>
              <PlaceFacts place={{ ...location, speed: isMoving ? speed : undefined }} timezone={timezone} />
            </MapCalloutBubble>
          )
        }
      >
        <View style={styles.pin}>
          <View style={styles.ring}>
            <Avatar user={user} size={34} />
          </View>
          <Tip width={12} height={8} />
          {more && <CountBadge count={more} />}
        </View>
      </MapPin>
    </>
  );
}

const styles = StyleSheet.create({
  pin: { alignItems: 'center' },
  ring: { padding: 3, borderRadius: 20, backgroundColor: theme.colorPrimary },
  name: { paddingBottom: 6 },
});
