import { requestPermissionsAsync } from 'expo-notifications';
import type { NotificationClickEvent, NotificationWillDisplayEvent, OneSignal } from 'react-native-onesignal';
import { whileAsking } from '../permissions/whileAsking';
import type { Push, PushData } from './push.types';

let service: typeof OneSignal | undefined;

export const push: Push = {
  init(appId) {
    if (!appId) return;
    const library: typeof import('react-native-onesignal') = require('react-native-onesignal');
    service = library.OneSignal;
    service.Debug.setLogLevel(library.LogLevel.Verbose);
    service.Debug.setAlertLevel(library.LogLevel.None);
    service.initialize(appId);
  },
  onForeground(listener) {
    service?.Notifications.addEventListener(
      'foregroundWillDisplay',
      (event: NotificationWillDisplayEvent) => {
        event.preventDefault();
        const message = event.getNotification();
        listener(message.additionalData as PushData | undefined, () => message.display());
      },
    );
  },
  onOpened(listener) {
    service?.Notifications.addEventListener('click', ({ notification }: NotificationClickEvent) =>
      listener(notification.additionalData as PushData | undefined),
    );
  },
  async askPermission() {
    await whileAsking<unknown>(
      service ? service.Notifications.requestPermission(true) : requestPermissionsAsync(),
    );
  },
  async getState() {
    if (!service) return null;
    const { Notifications, User } = service;
    const isSubscribed = await User.pushSubscription.getOptedInAsync();
    return {
      userSubscriptionEnabled: isSubscribed,
      userId: await User.getOnesignalId(),
      // Who can no longer be asked has answered.
      hasPrompted: !(await Notifications.canRequestPermission()),
      notificationsEnabled: await Notifications.getPermissionAsync(),
      emailSubscribed: null,
      emailUserId: null,
      emailAddress: null,
      subscriptionEnabled: isSubscribed,
    };
  },
  setExternalUserId: id => service?.login(id),
  removeExternalUserId() {
    service?.logout();
    // Android would show them again when the phone restarts.
    service?.Notifications.clearAll();
  },
  sendTags: tags => service?.User.addTags({ ...tags }),
  getTags: async () => (await service?.User.getTags()) ?? {},
  deleteTags: names => service?.User.removeTags([...names]),
};
