/*
 * Draws the places of one shift on a map and, if asked, a card with the employee's name and branch
 * over it. `useLivePath` supplies the places, and each change in their number makes the map fit
 * its view again. A failed load takes the place of the map while there are no places, and stands
 * above it once there are some.
 */
import { useEffect, useEffectEvent, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { Messages as Common } from '@/messages/common';
import { Messages as Lists } from '@/messages/lists';
import type { PropsOf } from '@/services/navigation';
import { theme } from '@/theme';
import { Avatar } from '@/ui/cards/Avatar';
import { useIntl } from '@/ui/intl';
import { type LocationMapHandle, LocationMapView } from '@/ui/map/LocationMapView';
import { ListPage } from '@/ui/pages/ListPage';
import { FailedLoad } from '@/ui/states/FailedLoad';
import { Text } from '@/ui/Text';
import type { WorkingShift } from '../props';
import { useLivePath } from './useLivePath';

function EmployeeCard({ shift }: { readonly shift: WorkingShift }) {
  const { formatMessage } = useIntl();
  // The name on the shift comes first, then that of its branch object. With neither, only the
  // label is shown.
  const branch = shift.branch_name ?? shift.branch_obj?.name ?? '';
  // The card lies over the map. Without `pointerEvents="none"` it would catch the touches meant
  // for the map beneath.
  return (
    <View pointerEvents="none" style={styles.card}>
      <Avatar size={36} user={shift.employee} />
      <View style={styles.texts}>
        <Text look="note" bold color="secondary" numberOfLines={1}>
          {shift.employee?.name}
        </Text>
        <Text look="caption" numberOfLines={1}>
          {formatMessage(Lists.branch)}: {branch}
        </Text>
      </View>
    </View>
  );
}

/** The way of one employee during one shift, which grows while the screen is open. */
export default function ShiftPath({ componentId, shift, showEmployee }: PropsOf<'ACTIVITY_EMPLOYEE_MAP'>) {
  const { formatMessage } = useIntl();
  // Null until the map is mounted, and again whenever a failed load replaces it, so calls through
  // it need the `?.`.
  const map = useRef<LocationMapHandle>(null);
  const { path, error, retry } = useLivePath(shift.id);
  const fit = useEffectEvent(() => map.current?.fitToMakers());
  // Depends on the number of places and not on the array: a fresh array of the same length leaves
  // the view where the user has moved it. Going from 12 places to 13 fits it again, and an empty
  // path does nothing.
  useEffect(() => {
    if (path.length) fit();
  }, [path.length]);
  return (
    <ListPage componentId={componentId} title={formatMessage(Common.location)}>
      {error ? <FailedLoad isRow={path.length > 0} error={error} retry={retry} /> : null}
      {error && !path.length ? null : (
        <View style={styles.all}>
          <LocationMapView
            ref={map}
            markers={path}
            showActivityPath
            showsMyLocationButton
            currentShift={shift}
            style={{ borderRadius: 0 }}
          />
          {showEmployee && shift.employee && <EmployeeCard shift={shift} />}
        </View>
      )}
    </ListPage>
  );
}

/**
 * `maxWidth` keeps the card from covering the full width, and `flexShrink` lets a long name be cut
 * to one line beside the picture.
 */
const styles = StyleSheet.create({
  all: { flex: 1 },
  card: {
    position: 'absolute',
    top: theme.space.label,
    left: theme.space.label,
    maxWidth: '80%',
    flexDirection: 'row',
    alignItems: 'center',
    gap: theme.space.label,
    padding: theme.space.label,
    borderRadius: theme.radius,
    backgroundColor: theme.white,
  },
  texts: { flexShrink: 1 },
});
