import {
  AndroidImportance,
  cancelAllScheduledNotificationsAsync,
  cancelScheduledNotificationAsync,
  dismissAllNotificationsAsync,
  dismissNotificationAsync,
  type Notification,
  SchedulableTriggerInputTypes,
  scheduleNotificationAsync,
  setNotificationChannelAsync,
  setNotificationHandler,
} from 'expo-notifications';
import { Platform } from 'react-native';
import type { LocalNotifications } from './localNotifications.types';

const SOUND = 'clock_sound.wav';
let channelId: string | undefined;

/** Push messages also arrive here, but are shown elsewhere. Only reminders have numbers as ids. */
const isReminder = ({ request }: Notification) => Number.isInteger(Number(request.identifier));

export const localNotifications: LocalNotifications = {
  async setUp(id) {
    setNotificationHandler({
      handleNotification: async notification => ({
        shouldShowBanner: isReminder(notification),
        shouldShowList: isReminder(notification),
        shouldPlaySound: isReminder(notification),
        shouldSetBadge: false,
      }),
    });
    if (Platform.OS !== 'android') return;
    channelId = id;
    await setNotificationChannelAsync(id, { name: id, importance: AndroidImportance.HIGH, sound: SOUND });
  },
  async schedule({ id, title, body, at }) {
    await scheduleNotificationAsync({
      identifier: String(id),
      content: { title, body, sound: SOUND, data: { id: String(id) } },
      trigger: { type: SchedulableTriggerInputTypes.DATE, date: at, channelId },
    });
  },
  cancel: id => cancelScheduledNotificationAsync(String(id)),
  dismiss: id => dismissNotificationAsync(String(id)),
  async cancelAll() {
    await cancelAllScheduledNotificationsAsync();
    await dismissAllNotificationsAsync();
  },
};
