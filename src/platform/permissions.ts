import { getPermissionsAsync } from 'expo-notifications';
import type { Permissions } from './permissions.types';

export const permissions: Permissions = {
  async checkNotifications() {
    const { status, canAskAgain } = await getPermissionsAsync();
    if (status === 'granted') return 'granted';
    return canAskAgain ? 'denied' : 'blocked';
  },
};
