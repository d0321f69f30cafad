import { StyleSheet, View } from 'react-native';
import { IconAlertBell } from '@/icons/accountMenu';
import type { NotificationItem } from '@/state';
import { theme } from '@/theme';
import { Avatar } from '@/ui/cards/Avatar';
import { badgeOf } from './badges';

const SIZE = 44;
const BADGE = 22;

/** Whoever caused it, with what it is about in the corner. */
export function NotificationPicture({ item }: { readonly item: NotificationItem }) {
  const badge = badgeOf(item);
  return (
    <View style={styles.picture}>
      {item.created_user_obj ? (
        <Avatar user={item.created_user_obj} size={SIZE} />
      ) : (
        <View style={styles.nobody}>
          <IconAlertBell width={22} height={22} color={theme.colorNeutral60} />
        </View>
      )}
      <View style={[styles.badge, { backgroundColor: badge.color }]}>
        <badge.Icon width={12} height={12} color={theme.white} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  picture: { alignSelf: 'flex-start' },
  nobody: {
    width: SIZE,
    height: SIZE,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: SIZE / 3,
    backgroundColor: theme.colorNeutral10,
  },
  badge: {
    position: 'absolute',
    right: -theme.space.tight,
    bottom: -theme.space.tight,
    width: BADGE,
    height: BADGE,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 2,
    borderColor: theme.white,
    borderRadius: BADGE / 2,
  },
});
