import {
  type ReactNode,
  type Ref,
  useEffect,
  useEffectEvent,
  useImperativeHandle,
  useRef,
  useState,
} from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useSelector } from 'react-redux';
import { Messages } from '@/messages/map';
import { MapLine } from '@/platform/map/MapLine';
import { MapView } from '@/platform/map/MapView';
import type { MapHandle, MapPoint } from '@/platform/map/types';
import type { Fix } from '@/platform/position/types';
import { selectors } from '@/state';
import { theme } from '@/theme';
import { useScale } from '@/theme/useScale';
import { useIntl } from '../intl';
import { LoadingOverlay } from '../states/LoadingOverlay';
import { explainLocation } from './explainLocation';
import { LocateButton } from './LocateButton';
import { MarkerUser } from './MarkerUser';
import { NoPosition } from './NoPosition';
import { PathPoint } from './PathPoint';
import { type Marker, toPoints } from './points';
import { useUserPosition } from './useUserPosition';

const DEFAULT_POSITION: MapPoint = { latitude: 0, longitude: 0 };

export interface LocationMapHandle {
  requestLocationPermission(): Promise<boolean>;
  /** Requests the position again. */
  getCurrentLocation(): void;
  fitToCoordinates: MapHandle['fit'];
  fitToMakers(): void;
}

interface Props {
  readonly ref?: Ref<LocationMapHandle>;
  readonly markers?: readonly Marker[];
  /** Connects the markers with a line that starts at a pin. */
  readonly showActivityPath?: boolean;
  readonly showCurrentUser?: boolean;
  /** Keeps the map on the user, even if their pin isn't shown. */
  readonly watchUserPosition?: boolean;
  readonly showsMyLocationButton?: boolean;
  /** The shift that the markers belong to. Times are shown in its time zone. */
  readonly currentShift?: { readonly shift?: { readonly timezone?: unknown } };
  readonly onMapReady?: () => void;
  readonly onLocationUpdate?: (fix?: Fix) => void;
  readonly onPermissionAuthorized?: (isAuthorized: boolean) => void;
  /** Drawn on the map, below the markers. */
  readonly children?: ReactNode;
  readonly style?: StyleProp<ViewStyle>;
}

/** Shows where people are and have been. Follows the user until they drag the map. */
export function LocationMapView({
  ref,
  markers = [],
  showActivityPath,
  showCurrentUser,
  watchUserPosition,
  showsMyLocationButton,
  currentShift,
  onMapReady,
  onLocationUpdate,
  onPermissionAuthorized,
  children,
  style,
}: Props) {
  const { formatMessage } = useIntl();
  const map = useRef<MapHandle>(null);
  const user = useSelector(selectors.getUser);
  const borderRadius = useScale()(25);
  const [isReady, setReady] = useState(false);
  const [isDragged, setDragged] = useState(false);
  const [isLocating, setLocating] = useState(false);
  const showsUser = showCurrentUser || isLocating;
  const isWanted = !!(showsUser || watchUserPosition);
  const { fix, phase, getCurrentLocation, requestLocationPermission } = useUserPosition({
    isWanted,
    onLocationUpdate,
    onPermissionAuthorized,
  });
  const timezone =
    typeof currentShift?.shift?.timezone === 'string' ? currentShift.shift.timezone : undefined;
  const path = toPoints(markers);

  const fitToMakers = () => {
    if (path.length > 0) map.current?.fit(path);
  };
  useImperativeHandle(ref, () => ({
    requestLocationPermission,
    getCurrentLocation,
    fitToCoordinates: (points, room) => map.current?.fit(points, room),
    fitToMakers,
  }));

  const follow = useEffectEvent((to: MapPoint) => map.current?.moveTo(to));
  useEffect(() => {
    if (fix && isReady && isWanted && !isDragged) follow(fix);
  }, [fix, isReady, isWanted, isDragged]);

  async function locate() {
    setLocating(true);
    setDragged(false);
    if (!(await requestLocationPermission())) explainLocation();
  }

  return (
    <View style={[styles.frame, { borderRadius }, style]}>
      <MapView
        ref={map}
        label={formatMessage(Messages.map)}
        center={DEFAULT_POSITION}
        onReady={() => {
          setReady(true);
          fitToMakers();
          onMapReady?.();
        }}
        onDrag={() => setDragged(true)}
        style={StyleSheet.absoluteFill}
      >
        {children}
        {showActivityPath && path.length > 0 && (
          <MapLine points={showCurrentUser && fix ? [...path, fix] : path} color={theme.ColorMalachite} />
        )}
        {markers.map((place, index) =>
          place.user && !(showActivityPath && index === 0) ? (
            <MarkerUser key={index} location={place} user={place.user} timezone={timezone} />
          ) : (
            <PathPoint
              key={index}
              place={place}
              isStart={!!showActivityPath && index === 0}
              timezone={timezone}
            />
          ),
        )}
        {showsUser && user && fix && (
          <MarkerUser location={fix} user={user} timezone={timezone} zIndex={10_000} />
        )}
      </MapView>
      {showsMyLocationButton && <LocateButton onPress={locate} />}
      {phase === 'waiting' && <LoadingOverlay style={[StyleSheet.absoluteFill, styles.cover]} />}
      {phase === 'failed' && <NoPosition onRetry={getCurrentLocation} />}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { flexGrow: 1, overflow: 'hidden' },
  cover: { backgroundColor: theme.dark },
});
