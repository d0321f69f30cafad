import { type ReactNode, useRef, useState } from 'react';
import { type StyleProp, StyleSheet, useWindowDimensions, View, type ViewStyle } from 'react-native';
import { Messages as Common } from '@/messages/common';
import { Messages } from '@/messages/positionUse';
import { FadeIn } from '@/platform/motion/FadeIn';
import type { Fix } from '@/platform/position/types';
import type { EmployeeShift } from '@/state';
import { theme } from '@/theme';
import { AppButton } from '@/ui/buttons/Button';
import { Link, TextLink } from '@/ui/buttons/Link';
import { useIntl } from '@/ui/intl';
import { type LocationMapHandle, LocationMapView } from '@/ui/map/LocationMapView';
import { SPINNER_DELAY_MS } from '@/ui/states/LoadingOverlay';
import { Text } from '@/ui/Text';
import { explainPositionUse, seekPosition } from './positionAccess';
import { useShiftPath } from './useShiftPath';

interface Props {
  readonly showCurrentUser?: boolean;
  /** The path of this shift is drawn, and grows while the card is shown. */
  readonly trackingInfo?: { readonly shift?: EmployeeShift };
  readonly onPermissionAuthorized?: (isAuthorized: boolean) => void;
  readonly onLocationUpdate?: (fix?: Fix) => void;
  /** Shown below the map. */
  readonly children?: ReactNode;
  readonly style?: StyleProp<ViewStyle>;
}

function Locked({ onAuthorize }: { readonly onAuthorize: () => void }) {
  const { formatMessage } = useIntl();
  return (
    // Delayed, so that it doesn't flash while the permission is being checked.
    <FadeIn after={SPINNER_DELAY_MS} style={[StyleSheet.absoluteFill, styles.locked]}>
      <Text look="note" color="white" align="center">
        {formatMessage(Messages.clock_using_location_desc)}{' '}
        <TextLink look="note" bold color="white" onPress={explainPositionUse}>
          {formatMessage(Common.detail)}
        </TextLink>
      </Text>
      <AppButton label={formatMessage(Messages.authorize)} onPress={onAuthorize} />
    </FadeIn>
  );
}

function NoPath({ isLoading, retry }: { readonly isLoading: boolean; readonly retry: () => void }) {
  const { formatMessage } = useIntl();
  return (
    <View role="alert" style={styles.links}>
      <Text look="note" style={styles.noPath}>
        {formatMessage(Messages.path_failed)}
      </Text>
      <Link look="note" onPress={retry}>
        {formatMessage(isLoading ? Common.loading : Common.retry)}
      </Link>
    </View>
  );
}

/** Shows users where they are before they clock in, and helps them to grant the permission for it. */
export function LocationMapCard({
  showCurrentUser,
  trackingInfo,
  onPermissionAuthorized,
  onLocationUpdate,
  children,
  style,
}: Props) {
  const { formatMessage } = useIntl();
  const view = useRef<LocationMapHandle>(null);
  const [mapAuthorized, setMapAuthorized] = useState(false);
  const { height } = useWindowDimensions();
  const { path, lengthen, ...load } = useShiftPath(trackingInfo?.shift);
  return (
    <View style={[styles.card, style]}>
      <LocationMapView
        ref={view}
        markers={path}
        watchUserPosition
        showCurrentUser={showCurrentUser}
        showsMyLocationButton={showCurrentUser}
        onLocationUpdate={fix => {
          lengthen(fix);
          onLocationUpdate?.(fix);
        }}
        onPermissionAuthorized={isAuthorized => {
          setMapAuthorized(isAuthorized);
          onPermissionAuthorized?.(isAuthorized);
        }}
        style={[styles.map, { height: Math.min(150, 0.2 * height) }]}
      />
      <View style={styles.links}>
        <Link look="note" onPress={explainPositionUse}>
          {formatMessage(Messages.privacy)}
        </Link>
        <Link look="note" onPress={() => view.current?.getCurrentLocation()}>
          {formatMessage(Messages.refresh_location)}
        </Link>
      </View>
      {Boolean(load.error) && <NoPath {...load} />}
      {children}
      {!mapAuthorized && (
        <Locked onAuthorize={() => seekPosition(async () => view.current?.requestLocationPermission())} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { overflow: 'hidden', borderRadius: theme.radius, backgroundColor: theme.white },
  map: { flexGrow: 0, borderRadius: 0 },
  links: { flexDirection: 'row', justifyContent: 'space-between', paddingHorizontal: theme.space.card },
  noPath: { flex: 1, alignSelf: 'center' },
  locked: {
    justifyContent: 'center',
    gap: theme.space.card,
    padding: theme.space.page,
    backgroundColor: theme.colorNeutral80,
  },
});
