/*
 * Draws a workplace as a card to press, with its name and the user's role above and the user's
 * name below. The card of the current workplace is disabled and has no arrow, since there is
 * nowhere to go.
 */
import { StyleSheet, View } from 'react-native';
import { IconArrowRight, IconShop, IconUsers } from '@/icons/workplaces';
import { findText } from '@/messages/catalogue';
import { Roles } from '@/messages/roles';
import type { PreLoginShop } from '@/state';
import { theme } from '@/theme';
import { Pressable } from '@/ui/buttons/Pressable';
import { useIntl } from '@/ui/intl';
import { Text } from '@/ui/Text';

interface Props {
  readonly shop: PreLoginShop;
  /** The user is already signed in there. */
  readonly isCurrent: boolean;
  readonly onPress: () => void;
}

/** A workplace, with the user's name and role in it. */
export function ShopCard({ shop, isCurrent, onPress }: Props) {
  const { formatMessage } = useIntl();
  // Roles are looked up in lower case, so "Admin" and "admin" find the same text. A role that has
  // no text is shown as it came.
  const role = findText(Roles, shop.client_role?.toLowerCase());
  return (
    <Pressable disabled={isCurrent} onPress={onPress} style={styles.card}>
      <View style={styles.top}>
        <View style={styles.tile}>
          <IconShop />
        </View>
        <View style={styles.texts}>
          <Text bold color="secondary" numberOfLines={2}>
            {shop.name}
          </Text>
          <Text look="note" color="neutral40">
            {role ? formatMessage(role) : shop.client_role}
          </Text>
        </View>
        {!isCurrent && <IconArrowRight />}
      </View>
      <View style={styles.person}>
        <IconUsers width={20} height={20} />
        <Text look="note" numberOfLines={1} style={styles.texts}>
          {shop.employee_name}
        </Text>
      </View>
    </Pressable>
  );
}

/**
 * The style texts serves both rows. It fills the width that the icons leave, and minWidth 0 lets
 * it become narrower than its content, so that a long name wraps or is cut instead of pushing the
 * arrow out of the card.
 */
const styles = StyleSheet.create({
  card: { borderRadius: theme.radius, backgroundColor: theme.white },
  top: { flexDirection: 'row', alignItems: 'center', gap: theme.space.card, padding: theme.space.page },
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
    gap: theme.space.label,
    paddingHorizontal: theme.space.page,
    paddingVertical: theme.space.card,
    borderTopWidth: 1,
    borderColor: theme.colorNeutral10,
  },
});
