import { useDispatch, useSelector } from 'react-redux';
import { Messages } from '@/messages/home';
import { Messages as Position } from '@/messages/positionUse';
import { actions, selectors } from '@/state';
import { Card } from '@/ui/cards/Card';
import { SwitchRow } from '@/ui/fields/SwitchRow';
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
    <Card>
      <SwitchRow
        label={formatMessage(Position.share_location)}
        note={formatMessage(Messages.share_location_desc)}
        isOn={isOn}
        onToggle={toggle}
      />
    </Card>
  );
}
