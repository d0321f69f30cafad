import { StyleSheet } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { Messages } from '@/messages/home';
import { Messages as Position } from '@/messages/positionUse';
import { actions, selectors } from '@/state';
import { theme } from '@/theme';
import { CardRow } from '@/ui/cards/CardRow';
import { SwitchMark } from '@/ui/fields/SwitchMark';
import { useIntl } from '@/ui/intl';
import { useSwitch } from '@/ui/useSwitch';

export function LocationSharing() {
  const { formatMessage } = useIntl();
  const dispatch = useDispatch();
  const isStored = !!useSelector(selectors.getUserOrganization)?.setting?.share_location;
  const { isOn, toggle } = useSwitch(isStored, (share_location, cb) =>
    dispatch(actions.updateUserSettings({ share_location, cb })),
  );
  return (
    <CardRow
      role="switch"
      aria-checked={isOn}
      title={formatMessage(Position.share_location)}
      note={formatMessage(Messages.share_location_desc)}
      right={<SwitchMark isOn={isOn} />}
      onPress={toggle}
      style={styles.row}
    />
  );
}

const styles = StyleSheet.create({ row: { backgroundColor: theme.white } });
