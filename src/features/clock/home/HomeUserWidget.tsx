import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { selectors } from '@/state';
import { theme } from '@/theme';
import { Avatar } from '@/ui/cards/Avatar';
import { Text } from '@/ui/Text';
import { NotificationBell } from './NotificationBell';

export function HomeUserWidget() {
  const organization = useSelector(selectors.getUserOrganization);
  const shop = useSelector(selectors.getShop);
  // Some people have several, and clock in to this one.
  const workplace = shop.name ?? organization?.shop_obj?.name;
  const note = [organization?.position, workplace].filter(Boolean).join(' · ');
  return (
    <View style={styles.row}>
      <Avatar user={organization} size={44} />
      <View style={styles.text}>
        <Text role="heading" bold color="secondary" numberOfLines={2}>
          {organization?.name}
        </Text>
        {note ? (
          <Text look="note" numberOfLines={2}>
            {note}
          </Text>
        ) : null}
      </View>
      <NotificationBell />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { minHeight: theme.touch, flexDirection: 'row', alignItems: 'center', gap: theme.space.card },
  text: { flex: 1 },
});
