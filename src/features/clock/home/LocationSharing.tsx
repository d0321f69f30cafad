import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { Messages } from '@/messages/home';
import { Messages as Position } from '@/messages/positionUse';
import { actions, selectors } from '@/state';
import { useIntl } from '@/ui/intl';
import { Pressable } from '@/ui/Pressable';
import { Text } from '@/ui/Text';
import { theme } from '@/ui/theme';

export function LocationSharing() {
  const { formatMessage } = useIntl();
  const dispatch = useDispatch();
  const isShared = !!useSelector(selectors.getUserOrganization)?.setting?.share_location;
  return (
    <Pressable
      role="switch"
      aria-checked={isShared}
      onPress={() => dispatch(actions.updateUserSettings({ share_location: !isShared }))}
      style={styles.row}
    >
      <View style={styles.text}>
        <Text weight="semiBold" color="secondary">
          {formatMessage(Position.share_location)}
        </Text>
        <Text size={14} color="neutral60">
          {formatMessage(Messages.share_location_desc)}
        </Text>
      </View>
      <View style={[styles.track, isShared && styles.on]}>
        <View style={styles.knob} />
      </View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: theme.contentPadding,
    borderRadius: theme.radius,
    backgroundColor: theme.white,
  },
  text: { flex: 1 },
  track: { width: 48, padding: 3, borderRadius: 14, backgroundColor: theme.colorSecondaryLight },
  on: { alignItems: 'flex-end', backgroundColor: theme.colorPrimary },
  knob: { width: 22, height: 22, borderRadius: 11, backgroundColor: theme.white },
});
