import { StyleSheet } from 'react-native';
import { Messages as Common } from '@/messages/common';
import { MapCircle } from '@/platform/map/MapCircle';
import { MapView } from '@/platform/map/MapView';
import { zoneOfRecord } from '@/services/dates/shiftTimes';
import type { TimekeeperLog } from '@/state';
import { theme } from '@/theme';
import { useIntl } from '@/ui/intl';
import { MarkerUser } from '@/ui/map/MarkerUser';
import { PlacePin } from '@/ui/map/PlacePin';
import { toPoint } from '@/ui/map/points';
import { Section } from '@/ui/Section';

/** Where the place is within which people may clock. */
function AllowedPlace({ option }: Pick<TimekeeperLog, 'option'>) {
  const point = option?.type === 'gps' && toPoint({ latitude: option.lat, longitude: option.long });
  if (!point) return null;
  const { name = '', radius = 0 } = option;
  return (
    <>
      {radius > 0 && <MapCircle center={point} radius={radius} color={theme.mapWorkplace} />}
      <PlacePin point={point} name={`${name} (${radius} m)`} />
    </>
  );
}

/** Only phones tell where they were. */
export function ClockPlaceMap({ record }: { readonly record: TimekeeperLog }) {
  const { formatMessage } = useIntl();
  const { device, location, name, user_id, option } = record;
  const point = location && (device === 'mobile' || device === 'image') ? toPoint(location) : undefined;
  if (!location || !point) return null;
  return (
    <Section title={formatMessage(Common.location)}>
      <MapView label={formatMessage(Common.location)} center={point} style={styles.map}>
        <AllowedPlace option={option} />
        <MarkerUser location={location} user={{ id: user_id, name }} timezone={zoneOfRecord(record)} />
      </MapView>
    </Section>
  );
}

const styles = StyleSheet.create({
  map: { height: 240, overflow: 'hidden', borderRadius: theme.radius },
});
