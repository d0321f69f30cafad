import {
  AndroidImportance,
  addNotificationReceivedListener,
  cancelAllScheduledNotificationsAsync,
  dismissAllNotificationsAsync,
  SchedulableTriggerInputTypes,
  scheduleNotificationAsync,
  setNotificationChannelAsync,
  setNotificationHandler,
} from 'expo-notifications';
import { Platform } from 'react-native';
import type { LocalNotifications } from './localNotifications.types';

let channelId: string | undefined;

export const localNotifications: LocalNotifications = {
  onDelivered(listener) {
    setNotificationHandler({
      handleNotification: async () => ({
        shouldShowBanner: true,
        shouldShowList: true,
        shouldPlaySound: true,
        shouldSetBadge: false,
      }),
    });
    addNotificationReceivedListener(({ request }) => {
      // Push messages pass here too; their ids are no numbers.
      const id = Number(request.identifier);
      if (Number.isInteger(id)) listener(id);
    });
  },
  async createChannel(id) {
    if (Platform.OS !== 'android') return;
    await setNotificationChannelAsync(id, { name: id, importance: AndroidImportance.HIGH });
    channelId = id;
  },
  async schedule({ id, title, body, at }) {
    await scheduleNotificationAsync({
      identifier: String(id),
      content: { title, body, sound: true },
      trigger: { type: SchedulableTriggerInputTypes.DATE, date: at, channelId },
    });
  },
  async cancelAll() {
    await cancelAllScheduledNotificationsAsync();
    if (Platform.OS === 'ios') await dismissAllNotificationsAsync();
  },
};
