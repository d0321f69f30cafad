import { useDispatch, useSelector } from 'react-redux';
import { IconAlertBell, IconLanguageGlobe } from '@/icons/accountMenu';
import { IconPicture } from '@/icons/photos';
import { Messages as Account } from '@/messages/accounttab';
import { Messages as Common } from '@/messages/common';
import { Messages } from '@/messages/settings';
import { folders } from '@/platform/files/folders';
import { useSubmit } from '@/records/useSubmit';
import { gotoRoute, type PropsOf } from '@/services/navigation';
import { behindSpinner, showSystemConfirm } from '@/services/notices/overlays';
import { isUserBranch } from '@/services/session/roles';
import { actions, selectors } from '@/state';
import { useLanguageChoice } from '@/subjects/language/useLanguageChoice';
import { theme } from '@/theme';
import { paint } from '@/theme/palette';
import { AppButton } from '@/ui/buttons/Button';
import { Card } from '@/ui/cards/Card';
import { MenuCard } from '@/ui/cards/MenuCard';
import { MenuItem } from '@/ui/cards/MenuItem';
import { SwitchRow } from '@/ui/fields/SwitchRow';
import { useIntl } from '@/ui/intl';
import { CardPage } from '@/ui/pages/CardPage';
import { Section } from '@/ui/Section';
import { Text } from '@/ui/Text';
import { useSwitch } from '@/ui/useSwitch';
import { useLogout } from '../useLogout';
import { deleteTemporaryPictures } from './temporaryPictures';

const size = { width: 20, height: 20 };

function ShiftSettings() {
  const { formatMessage } = useIntl();
  const dispatch = useDispatch();
  const setting = useSelector(selectors.getUserOrganization)?.setting;
  const { isOn, toggle } = useSwitch(Boolean(setting?.auto_confirm_shift), (auto_confirm_shift, cb) =>
    dispatch(actions.updateUserSettings({ auto_confirm_shift, cb })),
  );
  return (
    <Section title={formatMessage(Messages.settings_shift_management)}>
      <Card>
        <SwitchRow
          label={formatMessage(Messages.settings_shift_management_auto_confirm)}
          note={formatMessage(Messages.settings_shift_management_auto_confirm_desc)}
          isOn={isOn}
          onToggle={toggle}
        />
      </Card>
    </Section>
  );
}

function StorageSettings() {
  const { formatMessage } = useIntl();
  const { submit } = useSubmit();
  const clear = () =>
    submit(() => behindSpinner(deleteTemporaryPictures()), {
      onSent: () =>
        showSystemConfirm({
          title: formatMessage(Common.Delete_success),
          modalType: 'success',
          leftButtonText: formatMessage(Common.ok),
        }),
      isRepeatable: true,
    });
  return (
    <Section title={formatMessage(Messages.storage_settings)}>
      <MenuCard>
        <MenuItem
          icon={<IconPicture {...size} color={theme.colorSecondary} />}
          title={formatMessage(Messages.clear_tmp_files)}
          right={null}
          onPress={clear}
        />
      </MenuCard>
      <Text look="note">{formatMessage(Messages.clear_tmp_files_desc)}</Text>
    </Section>
  );
}

/** What users set for themselves. */
export default function Settings({ componentId }: PropsOf<'NOTIFICATION_SETTING'>) {
  const { formatMessage } = useIntl();
  const chooseLanguage = useLanguageChoice();
  const isBranch = isUserBranch(useSelector(selectors.getUserOrganization));
  const logout = useLogout();
  return (
    <CardPage componentId={componentId} title={formatMessage(Common.setting)}>
      <MenuCard>
        <MenuItem
          icon={<IconLanguageGlobe {...size} color={paint.blue} />}
          title={formatMessage(Messages.system_language)}
          value={formatMessage(formatMessage(Common.locale) === 'vi' ? Common.vi : Common.en)}
          onPress={chooseLanguage}
        />
        <MenuItem
          icon={<IconAlertBell {...size} color={paint.blue} />}
          title={formatMessage(Account.config_alert_shift)}
          onPress={() => gotoRoute('SHIFT_NOTIFICATION_SETTING')}
        />
      </MenuCard>
      {isBranch && <ShiftSettings />}
      {folders.cache !== '' && <StorageSettings />}
      <AppButton borderedError label={formatMessage(Account.log_out)} onPress={logout} />
    </CardPage>
  );
}
