/*
 * Shows maps with the user's position, a travelled path, people and a draggable workplace. The
 * markers all derive from one short list of points. The chosen place is a single state shared by
 * the draggable pin and the point picker, so moving either one moves the other, along with the
 * circle, the line and the coordinates in the title.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { LocationMapCard } from '@/features/clock/LocationMapCard';
import { IconMapStart } from '@/icons/map';
import { MapCircle } from '@/platform/map/MapCircle';
import { MapLine } from '@/platform/map/MapLine';
import { MapPin } from '@/platform/map/MapPin';
import { theme } from '@/theme';
import { LocationMapView } from '@/ui/map/LocationMapView';
import { MapCalloutBubble } from '@/ui/map/MapCalloutBubble';
import { PointPicker } from '@/ui/map/PointPicker';
import { Text } from '@/ui/Text';
import { people } from './people';
import { Specimen } from './Section';

/**
 * Each entry is latitude, longitude, time and speed, five minutes apart. The const assertion keeps
 * them as tuples, so taking them apart below gives each part its own type. Speeds include standing
 * still and a negative value.
 */
const way = [
  [10.7769, 106.7009, '2026-11-25 08:00:00', 0],
  [10.7776, 106.7032, '2026-11-25 08:05:00', 1.4],
  [10.7791, 106.7049, '2026-11-25 08:10:00', 12.5],
  [10.7811, 106.7042, '2026-11-25 08:15:00', -1],
] as const;
const path = way.map(([latitude, longitude, created_at, speed]) => ({
  latitude,
  longitude,
  created_at,
  speed,
}));
/**
 * Accuracy grows with the index to 0, 40, 80 and 120, so the people differ in how exact their
 * position is.
 */
const staff = path.map((place, index) => ({ ...place, accuracy: 40 * index, user: people[index] }));
const workplace = { latitude: 10.7785, longitude: 106.7025 };

export function LiveMaps() {
  // Starts at the workplace, and the title shows 10.7785, 106.7025. The line runs from here to the
  // start of the path; without a first point it would end where it begins.
  const [place, setPlace] = useState<{ latitude: number; longitude: number }>(workplace);
  return (
    <>
      <Specimen title="showCurrentUser, showsMyLocationButton">
        <LocationMapView showCurrentUser showsMyLocationButton style={styles.map} />
      </Specimen>
      <Specimen title="showActivityPath">
        <LocationMapView markers={path} showActivityPath style={styles.map} />
      </Specimen>
      <Specimen title="Before a clock, without the path of the shift">
        <LocationMapCard showCurrentUser />
      </Specimen>
      <Specimen title="People">
        <LocationMapView markers={staff} style={styles.map} />
      </Specimen>
      <Specimen title={`A workplace to drag: ${place.latitude.toFixed(4)}, ${place.longitude.toFixed(4)}`}>
        <LocationMapView markers={path.slice(0, 1)} style={styles.map}>
          <MapCircle center={place} radius={150} color={theme.mapAccuracy} />
          <MapLine points={[place, path[0] ?? place]} color={theme.colorPrimary} />
          <MapPin
            point={place}
            label="Workplace"
            opensAtOnce
            onMove={setPlace}
            callout={
              <MapCalloutBubble>
                <Text color="white" align="center">
                  Nơi làm việc của bạn
                </Text>
              </MapCalloutBubble>
            }
          >
            <IconMapStart color={theme.colorError} />
          </MapPin>
        </LocationMapView>
      </Specimen>
      <Specimen title="PointPicker">
        <PointPicker point={place} radius={150} onMove={setPlace} />
      </Specimen>
    </>
  );
}

/**
 * A map has no content to give it a height, so one is set here.
 */
const styles = StyleSheet.create({ map: { height: 280 } });
