import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { selectors } from '@/state';
import { theme } from '@/theme';
import { Avatar } from '@/ui/cards/Avatar';
import { Text } from '@/ui/Text';
import { NotificationBell } from './NotificationBell';

export function HomeUserWidget() {
  const organization = useSelector(selectors.getUserOrganization);
  return (
    <View style={styles.row}>
      <Avatar user={organization} size={44} />
      <View style={styles.text}>
        <Text role="heading" weight="bold" color="secondary" numberOfLines={2}>
          {organization?.name}
        </Text>
        {organization?.position ? (
          <Text size={14} color="neutral60" numberOfLines={1}>
            {organization.position}
          </Text>
        ) : null}
      </View>
      <NotificationBell />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { minHeight: theme.touch, flexDirection: 'row', alignItems: 'center', gap: 12 },
  text: { flex: 1 },
});
