import { useEffect, useEffectEvent, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { IconMapStart } from '@/icons/map';
import { Messages } from '@/messages/map';
import { MapCircle } from '@/platform/map/MapCircle';
import { MapPin } from '@/platform/map/MapPin';
import { MapView } from '@/platform/map/MapView';
import type { MapHandle, MapPoint } from '@/platform/map/types';
import { theme } from '@/theme';
import { useEdit } from '../form/useEdit';
import { useIntl } from '../intl';
import { Text } from '../Text';

interface Props {
  readonly point?: MapPoint;
  /** In metres. */
  readonly radius?: number;
  /** Without it, the point only shows. */
  readonly onMove?: (to: MapPoint) => void;
}

/** Where the map opens until there is a point. */
const START: MapPoint = { latitude: 10.7769999, longitude: 106.6985711 };

/** A place on a small map, which is chosen by moving the pin or pressing elsewhere. */
export function PointPicker({ point, radius = 0, onMove }: Props) {
  const { formatMessage } = useIntl();
  const map = useRef<MapHandle>(null);
  const shown = point ?? START;
  const edit = useEdit(point && `${point.latitude} ${point.longitude}`);
  const hint = formatMessage(Messages.move_the_pin_to_choose_a_location);
  const move = (to: MapPoint) => {
    edit();
    onMove?.(to);
  };
  const show = useEffectEvent(() => map.current?.moveTo(shown));
  useEffect(() => {
    if (shown.latitude && shown.longitude) show();
  }, [shown.latitude, shown.longitude]);
  return (
    <View style={styles.frame}>
      <MapView
        ref={map}
        label={formatMessage(Messages.map)}
        center={shown}
        onPress={onMove && move}
        style={StyleSheet.absoluteFill}
      >
        {point && radius > 0 && <MapCircle center={point} radius={radius} color={theme.mapWorkplace} />}
        <MapPin point={shown} label={hint} onMove={onMove && move}>
          <IconMapStart />
        </MapPin>
      </MapView>
      {onMove && (
        <View pointerEvents="none" style={styles.hint}>
          <Text look="caption" color="white" align="center">
            {hint}
          </Text>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { height: 200, overflow: 'hidden', borderRadius: theme.radius },
  hint: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    padding: theme.space.label,
    backgroundColor: theme.dark,
  },
});
