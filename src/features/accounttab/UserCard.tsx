/*
 * Heads the account tab with the user's picture, name, group and masked contact, and with buttons
 * to scan a code and to edit the profile. The user comes from the store and the group from the
 * workplace in the tab's context. Either may be missing while the card is drawn, so both are read
 * with a fallback.
 */
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { IconScanQr } from '@/icons/accountMenu';
import { Messages as Common } from '@/messages/common';
import { gotoRoute } from '@/services/navigation';
import { handleDefaultEmailPhone, maskString } from '@/services/words/text';
import { selectors } from '@/state';
import { theme } from '@/theme';
import { useScale } from '@/theme/useScale';
import { Pressable } from '@/ui/buttons/Pressable';
import { Avatar } from '@/ui/cards/Avatar';
import { Text } from '@/ui/Text';
import { scanForWebAdmin, type TabContext } from './destinations';

export function UserCard(tab: TabContext) {
  const { organization, formatMessage } = tab;
  const user = useSelector(selectors.getUser);
  const scale = useScale();
  // An empty group counts as missing below: if there is no contact either, the whole line is left
  // out.
  const group = organization?.group ?? '';
  // The contact is masked before it reaches the screen: +84901000002 ends up as 090*****02.
  // Without a user, the helper gets an empty object.
  const contact = maskString(handleDefaultEmailPhone(user ?? {}));
  return (
    <View style={styles.card}>
      <View style={styles.top}>
        <Pressable
          aria-label={formatMessage(Common.scan_code)}
          onPress={() => scanForWebAdmin(tab)}
          style={styles.control}
        >
          <IconScanQr width={20} height={20} />
        </Pressable>
        <Pressable onPress={() => gotoRoute('LOGIN_PROFILE')} style={[styles.control, styles.edit]}>
          <Text bold color="primary">
            {formatMessage(Common.edit)}
          </Text>
        </Pressable>
      </View>
      <Avatar user={user} size={scale(200)} />
      <Text role="heading" look="title" align="center" numberOfLines={3} style={styles.name}>
        {user?.name}
      </Text>
      {group || contact ? <Text look="note" align="center">{`${group}  •  ${contact}`}</Text> : null}
    </View>
  );
}

/**
 * The top bar stretches over the card although the card centers its children, and the automatic
 * margin pushes the edit button to the far end.
 */
const styles = StyleSheet.create({
  card: {
    alignItems: 'center',
    paddingHorizontal: theme.space.page,
    paddingBottom: theme.space.section,
    backgroundColor: theme.white,
  },
  top: { alignSelf: 'stretch', minHeight: theme.touch, flexDirection: 'row' },
  control: { minWidth: theme.touch, minHeight: theme.touch, alignItems: 'center', justifyContent: 'center' },
  edit: { marginLeft: 'auto' },
  name: { maxWidth: '100%', marginTop: theme.space.page, marginBottom: theme.space.tight },
});
