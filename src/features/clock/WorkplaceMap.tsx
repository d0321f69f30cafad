import { useRef } from 'react';
import { StyleSheet } from 'react-native';
import type { GpsData } from '@/effects/clock/refusal';
import { Messages } from '@/messages/clock';
import { MapCircle } from '@/platform/map/MapCircle';
import { MapLine } from '@/platform/map/MapLine';
import { MapView } from '@/platform/map/MapView';
import type { MapHandle } from '@/platform/map/types';
import { theme } from '@/theme';
import { useIntl } from '@/ui/intl';
import { PathPoint } from '@/ui/map/PathPoint';
import { PlacePin } from '@/ui/map/PlacePin';
import { toPoint } from '@/ui/map/points';
import { useUserPosition } from '@/ui/map/useUserPosition';

const SETTLED_MS = 500;
/** The pin's name needs most of it, and must not cover the user. */
const ROOM = { top: 100, right: 110, bottom: 30, left: 110 };

/** Shows the workplace and the user. The next attempt to clock in sends the position found here. */
export function WorkplaceMap({ target_location, user_location }: GpsData) {
  const { formatMessage } = useIntl();
  const map = useRef<MapHandle>(null);
  const { fix } = useUserPosition({ isWanted: true });
  const workplace = target_location && toPoint(target_location);
  const seenAt = user_location && toPoint(user_location);
  const here = fix ?? seenAt;
  const way = [workplace, seenAt].filter(point => !!point);
  const radius = Number(target_location?.radius);
  const label = formatMessage(Messages.working_place);
  return (
    <MapView
      ref={map}
      label={label}
      center={way[0] ?? { latitude: 0, longitude: 0 }}
      onReady={() => setTimeout(() => map.current?.fit(way, ROOM), SETTLED_MS)}
      style={styles.map}
    >
      {workplace && radius > 0 && <MapCircle center={workplace} radius={radius} color={theme.mapWorkplace} />}
      {way.length > 1 && <MapLine points={way} color={theme.colorPrimary} />}
      {workplace && <PlacePin opensAtOnce point={workplace} name={label} />}
      {here && <PathPoint place={here} isStart={false} />}
    </MapView>
  );
}

const styles = StyleSheet.create({ map: { height: 180, borderRadius: theme.radius, overflow: 'hidden' } });
