import { type ReactNode, useRef, useState } from 'react';
import { type StyleProp, StyleSheet, useWindowDimensions, View, type ViewStyle } from 'react-native';
import type { MessageEntry } from '@/messages/catalogue';
import { Messages } from '@/messages/positionUse';
import { FadeIn } from '@/platform/FadeIn';
import type { Fix } from '@/platform/position.types';
import { AppButton } from '@/ui/Button';
import { useIntl } from '@/ui/intl';
import { WAIT } from '@/ui/LoadingOverlay';
import { type LocationMapHandle, LocationMapView } from '@/ui/map/LocationMapView';
import { Pressable } from '@/ui/Pressable';
import { Text } from '@/ui/Text';
import { theme } from '@/ui/theme';
import { explainPositionUse, seekPosition } from './positionAccess';

interface Props {
  readonly showCurrentUser?: boolean;
  readonly onPermissionAuthorized?: (isAuthorized: boolean) => void;
  readonly onLocationUpdate?: (fix?: Fix) => void;
  /** Below the map. */
  readonly children?: ReactNode;
  readonly style?: StyleProp<ViewStyle>;
}

const Link = ({ message, onPress }: { readonly message: MessageEntry; readonly onPress: () => void }) => (
  <Pressable role="link" onPress={onPress} style={styles.link}>
    <Text size={14} weight="medium" color="primary">
      {useIntl().formatMessage(message)}
    </Text>
  </Pressable>
);

function Locked({ onAuthorize }: { readonly onAuthorize: () => void }) {
  const { formatMessage } = useIntl();
  return (
    // Until the system has answered nobody is told that something is missing.
    <FadeIn after={WAIT} style={[StyleSheet.absoluteFill, styles.locked]}>
      <Text size={14} color="white" align="center">
        {formatMessage(Messages.clock_using_location_desc)}{' '}
        <Text
          role="link"
          size={14}
          weight="bold"
          color="white"
          style={styles.more}
          onPress={explainPositionUse}
        >
          {formatMessage(Messages.detail)}
        </Text>
      </Text>
      <AppButton label={formatMessage(Messages.authorize)} onPress={onAuthorize} />
    </FadeIn>
  );
}

/** Shows people where they are before they clock, and leads to the permission for it. */
export function LocationMapCard({ onPermissionAuthorized, children, style, ...map }: Props) {
  const view = useRef<LocationMapHandle>(null);
  const [mapAuthorized, setMapAuthorized] = useState(false);
  const { height } = useWindowDimensions();
  return (
    <View style={[styles.card, style]}>
      <LocationMapView
        {...map}
        ref={view}
        watchUserPosition
        showsMyLocationButton={map.showCurrentUser}
        onPermissionAuthorized={isAuthorized => {
          setMapAuthorized(isAuthorized);
          onPermissionAuthorized?.(isAuthorized);
        }}
        style={[styles.map, { height: Math.min(150, 0.2 * height) }]}
      />
      <View style={styles.links}>
        <Link message={Messages.privacy} onPress={explainPositionUse} />
        <Link message={Messages.refresh_location} onPress={() => view.current?.getCurrentLocation()} />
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
  links: { flexDirection: 'row', justifyContent: 'space-between', paddingHorizontal: 12 },
  link: { minHeight: theme.touch, justifyContent: 'center' },
  locked: { justifyContent: 'center', gap: 12, padding: 16, backgroundColor: theme.colorNeutral80 },
  more: { textDecorationLine: 'underline' },
});
