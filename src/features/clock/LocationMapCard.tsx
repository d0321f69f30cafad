import { type ReactNode, useRef, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Messages as Common } from '@/messages/common';
import { Messages } from '@/messages/positionUse';
import { FadeIn } from '@/platform/motion/FadeIn';
import type { Fix } from '@/platform/position/types';
import { theme } from '@/theme';
import { AppButton } from '@/ui/buttons/Button';
import { Link, TextLink } from '@/ui/buttons/Link';
import { useIntl } from '@/ui/intl';
import { type LocationMapHandle, LocationMapView } from '@/ui/map/LocationMapView';
import { SPINNER_DELAY_MS } from '@/ui/states/LoadingOverlay';
import { Text } from '@/ui/Text';
import { explainPositionUse, seekPosition } from './positionAccess';

interface Props {
  readonly showCurrentUser?: boolean;
  readonly onLocationUpdate?: (fix?: Fix) => void;
  /** Shown below the map. */
  readonly children?: ReactNode;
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
      <AppButton label={formatMessage(Common.continue)} onPress={onAuthorize} />
    </FadeIn>
  );
}

/** Shows users where they are before they clock in, and helps them to grant the permission for it. */
export function LocationMapCard({ showCurrentUser, onLocationUpdate, children }: Props) {
  const { formatMessage } = useIntl();
  const view = useRef<LocationMapHandle>(null);
  const [mapAuthorized, setMapAuthorized] = useState(false);
  const { height } = useWindowDimensions();
  return (
    <View style={styles.card}>
      <LocationMapView
        ref={view}
        watchUserPosition
        showCurrentUser={showCurrentUser}
        showsMyLocationButton={showCurrentUser}
        onLocationUpdate={onLocationUpdate}
        onPermissionAuthorized={setMapAuthorized}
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
  locked: {
    justifyContent: 'center',
    gap: theme.space.card,
    padding: theme.space.page,
    backgroundColor: theme.colorNeutral80,
  },
});
