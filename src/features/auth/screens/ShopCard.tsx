import { StyleSheet, View } from 'react-native';
import { IconArrowRight, IconShop, IconUsers } from '@/icons/workplaces';
import type { PreLoginShop } from '@/state';
import { theme } from '@/theme';
import { Pressable } from '@/ui/buttons/Pressable';
import { Text } from '@/ui/Text';

interface Props {
  readonly shop: PreLoginShop;
  /** The user is already signed in there. */
  readonly isCurrent: boolean;
  readonly onPress: () => void;
}

/** A workplace, with the user's name and role in it. */
export const ShopCard = ({ shop, isCurrent, onPress }: Props) => (
  <Pressable disabled={isCurrent} onPress={onPress} style={styles.card}>
    <View style={styles.top}>
      <View style={styles.tile}>
        <IconShop />
      </View>
      <View style={styles.texts}>
        <Text weight="semiBold" color="secondary" numberOfLines={2}>
          {shop.name}
        </Text>
        <Text size={14} color="neutral40">
          {shop.client_role}
        </Text>
      </View>
      {!isCurrent && <IconArrowRight />}
    </View>
    <View style={styles.person}>
      <IconUsers width={20} height={20} />
      <Text size={14} color="neutral60" numberOfLines={1} style={styles.texts}>
        {shop.employee_name}
      </Text>
    </View>
  </Pressable>
);

const styles = StyleSheet.create({
  card: { borderRadius: theme.radius, backgroundColor: theme.white },
  top: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 16 },
  tile: {
    width: 48,
    height: 48,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: theme.radiusSmall,
    backgroundColor: theme.background,
  },
  texts: { flex: 1, minWidth: 0 },
  person: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 16,
    paddingVertical: 12,
    borderTopWidth: 1,
    borderColor: theme.colorNeutral10,
  },
});
