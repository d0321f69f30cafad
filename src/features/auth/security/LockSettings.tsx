/*
 * Shows whether the screen lock is on and, while it is, lets the user change the PIN and the time
 * after which it is asked for. The settings and the calls that alter them come from
 * useLockSettings; nothing is kept in this component. The note at the bottom follows the same two
 * facts as the rows: whether the lock is on, and whether it acts immediately.
 */
import { IconTabWork } from '@/icons/controls';
import { IconPasswordLock } from '@/icons/security';
import { Messages } from '@/messages/security';
import type { PropsOf } from '@/services/navigation';
import { theme } from '@/theme';
import { Card } from '@/ui/cards/Card';
import { MenuCard } from '@/ui/cards/MenuCard';
import { MenuItem } from '@/ui/cards/MenuItem';
import { SwitchRow } from '@/ui/fields/SwitchRow';
import { useIntl } from '@/ui/intl';
import { chooseRow } from '@/ui/lists/chooseRow';
import { CardPage } from '@/ui/pages/CardPage';
import { Text } from '@/ui/Text';
import { useLockSettings } from './useLockSettings';

const IMMEDIATELY = 'immediately';
/**
 * These ids are stored as they stand, so they are strings, and the minutes among them must be
 * readable by Number.
 */
const choices = [IMMEDIATELY, '1', '3', '5', '7', '10', '15', '20'];

/** Locks the app with a PIN when nobody uses it. */
export default function LockSettings({ componentId }: PropsOf<'LOCK_SCREEN'>) {
  const { formatMessage } = useIntl();
  const { settings, changePin, toggle, setMinutes } = useLockSettings();
  // Until the settings are there, the lock counts as off and the switch is disabled, so nobody can
  // toggle a state that is not known yet.
  const { isOn = false, minutes = '1' } = settings ?? {};
  // This is NaN for "immediately", so it may be used only where isImmediate is false, as both
  // messages with a number do.
  const number = Number(minutes);
  const isImmediate = minutes === IMMEDIATELY;

  async function chooseMinutes() {
    const title = formatMessage(Messages.account_security_lockscreen_require_password);
    const data = choices.map(id => ({
      id,
      name:
        id === IMMEDIATELY
          ? formatMessage(Messages.immediately)
          : formatMessage(Messages.number_minutes, { number: Number(id) }),
    }));
    // The present choice goes in as the selected row. If no row comes back, the stored time stays
    // as it is.
    const chosen = await chooseRow<{ readonly id: string }>({ title, data }, { id: minutes });
    if (chosen) await setMinutes(chosen.id);
  }

  return (
    <CardPage componentId={componentId} title={formatMessage(Messages.account_protection_lock_screen)}>
      <Card>
        <SwitchRow
          label={formatMessage(Messages.account_protection_lock_screen)}
          isOn={isOn}
          disabled={!settings}
          onToggle={toggle}
        />
      </Card>
      {isOn && (
        <MenuCard>
          <MenuItem
            icon={<IconPasswordLock color={theme.colorSecondary} />}
            title={formatMessage(Messages.account_security_lockscreen_set_digital_password)}
            value={formatMessage(Messages.account_protection_is_set)}
            onPress={changePin}
          />
          <MenuItem
            icon={<IconTabWork width={20} height={20} color={theme.colorSecondary} />}
            title={formatMessage(Messages.account_security_lockscreen_require_password)}
            value={
              isImmediate
                ? formatMessage(Messages.immediately)
                : formatMessage(Messages.after_minutes, { number })
            }
            onPress={chooseMinutes}
          />
        </MenuCard>
      )}
      <Text look="note">
        {!isOn && formatMessage(Messages.account_protection_lock_screen_sub_detail)}
        {isOn && isImmediate && formatMessage(Messages.requires_unlock_everytime_hoxly_is_awakened)}
        {isOn && !isImmediate && formatMessage(Messages.account_security_lockscreen_description, { number })}
      </Text>
    </CardPage>
  );
}
