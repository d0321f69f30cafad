import { ScrollView, StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { Messages } from '@/messages/accounttab';
import { Messages as Common } from '@/messages/common';
import { showSystemConfirm } from '@/services/overlays';
import { actions, selectors } from '@/state';
import { AppButton } from '@/ui/Button';
import { useIntl } from '@/ui/intl';
import { MenuCard } from '@/ui/MenuCard';
import { MenuItem } from '@/ui/MenuItem';
import { useLanguageChoice } from '@/ui/settings/useLanguageChoice';
import { theme } from '@/ui/theme';
import { menu } from './menu';
import { UserCard } from './UserCard';
import { isOpen, type AccountTab as Tab } from './ways';

function useLogout() {
  const { formatMessage } = useIntl();
  const dispatch = useDispatch();
  return () =>
    showSystemConfirm({
      title: formatMessage(Common.announcement),
      content: formatMessage(Messages.logout_confirm_msg),
      leftButtonText: formatMessage(Common.agree).toUpperCase(),
      onPressLeftButton: () => dispatch(actions.logout()),
      rightButtonText: formatMessage(Common.cancel).toUpperCase(),
      modalType: 'warning',
      cancelable: false,
    });
}

/** The rows that this user may see, without the groups that have none. */
function useMenu(tab: Tab) {
  const rights = useSelector(selectors.getPrivilege)?.keys;
  return menu
    .map(group =>
      group.filter(({ privilegeKey, way }) => (!privilegeKey || rights?.[privilegeKey]) && isOpen(way(tab))),
    )
    .filter(group => group.length > 0);
}

export default function AccountTab({ componentId }: { readonly componentId: string }) {
  const { formatMessage } = useIntl();
  const organization = useSelector(selectors.getUserOrganization);
  const tab = { componentId, organization, formatMessage, chooseLanguage: useLanguageChoice() };
  const groups = useMenu(tab);
  const logout = useLogout();
  return (
    <ScrollView style={styles.ground}>
      <UserCard {...tab} />
      <View style={styles.menu}>
        {groups.map(group => (
          <MenuCard key={group[0]?.message.id}>
            {group.map(({ message, icon, way, value, isAction }) => (
              <MenuItem
                key={message.id}
                icon={icon}
                title={formatMessage(message)}
                value={value?.(tab)}
                right={isAction ? null : undefined}
                onPress={way(tab).onPress}
              />
            ))}
          </MenuCard>
        ))}
        <AppButton borderedError label={formatMessage(Messages.log_out)} onPress={logout} />
      </View>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  ground: { flex: 1, backgroundColor: theme.ground },
  menu: { gap: theme.contentPadding, padding: theme.contentPadding },
});
