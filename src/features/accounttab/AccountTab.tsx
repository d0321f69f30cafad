/*
 * Draws the account tab: the user's card, the menu groups that this user may see, and the button
 * to log out. One context object, built here on each render, is handed to the card and to the open
 * and value functions of the rows. The language choice is a hook, so it is made ready here and not
 * at the press.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { Messages } from '@/messages/accounttab';
import { selectors } from '@/state';
import { useLanguageChoice } from '@/subjects/language/useLanguageChoice';
import { theme } from '@/theme';
import { AppButton } from '@/ui/buttons/Button';
import { MenuCard } from '@/ui/cards/MenuCard';
import { MenuItem } from '@/ui/cards/MenuItem';
import { useIntl } from '@/ui/intl';
import { type MenuRow, menu } from './menu';
import { UserCard } from './UserCard';
import { useLogout } from './useLogout';

/** The rows that this user may see, without empty groups. */
function useMenuGroups() {
  // Until the rights are known, rows with a privilegeKey stay hidden and the others show. With {
  // PayslipButton: 0, KPIButton: 1 }, Payslip goes and KPI stays.
  const rights = useSelector(selectors.getPrivilege)?.keys;
  const isShown = ({ privilegeKey }: MenuRow) => !privilegeKey || !!rights?.[privilegeKey];
  // A group left without rows goes too, so each card has a first row to take its key from.
  return menu.map(group => group.filter(isShown)).filter(group => group.length > 0);
}

export default function AccountTab({ componentId }: { readonly componentId: string }) {
  const { formatMessage } = useIntl();
  const organization = useSelector(selectors.getUserOrganization);
  const tab = { componentId, organization, formatMessage, chooseLanguage: useLanguageChoice() };
  const groups = useMenuGroups();
  const logout = useLogout();
  return (
    <ScrollView style={styles.background}>
      <UserCard {...tab} />
      <View style={styles.menu}>
        {groups.map(group => (
          <MenuCard key={group[0]?.message.id}>
            {group.map(({ message, icon, open, value, isAction }) => (
              <MenuItem
                key={message.id}
                icon={icon}
                title={formatMessage(message)}
                value={value?.(tab)}
                right={isAction ? null : undefined}
                onPress={() => open(tab)}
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
  background: { flex: 1, backgroundColor: theme.background },
  menu: { gap: theme.space.page, padding: theme.space.page },
});
