import { push } from '@/platform/notifications/push';
import type { Taken } from '@/state';

/** The service uses these tags to address its push messages. */
export function addPushTags({ user }: Taken<'ADD_ONESIGNAL_TAGS'>) {
  if (!user) return;
  const userId = String(user.user_id);
  push.setExternalUserId(userId);
  push.sendTags({ userId, shop_id: String(user.shop_id) });
}

export function removePushTags() {
  push.removeExternalUserId();
  push.deleteTags(['userId', 'username', 'shop_id']);
}
