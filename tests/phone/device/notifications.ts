import { EventEmitter } from './events';
import { later } from './time';

type Listener = (message: unknown) => void;
const messages = new EventEmitter();
/** What a tapped message holds, until the app asks for it. */
let tapped: object | undefined;
let arrived = 0;

/** The messages that the app has had shown, until it removes them. */
export const displayed: string[] = [];
export const clear = () => void displayed.splice(0);

/** People tap a message. If the app has ended, this starts it. */
export const leaveTapped = (additionalData: object) => {
  tapped = { notification: { additionalData } };
};
/** The same while the script runs. */
export const tap = (additionalData: object) => messages.emit('tapped', { notification: { additionalData } });
/** A message comes while the app is open, which decides whether it shows. */
export const receive = (additionalData: object) =>
  messages.emit('arrived', { notificationId: `message ${++arrived}`, additionalData });

export const oneSignal = {
  initialize() {},
  onNotificationWillDisplay: (listener: Listener) => messages.addListener('arrived', listener),
  onNotificationClicked: (listener: Listener) => messages.addListener('tapped', listener),
  addNotificationClickListener() {
    const message = tapped;
    tapped = undefined;
    if (message) later(() => messages.emit('tapped', message));
  },
  preventDefault() {},
  clearAllNotifications: clear,
  displayNotification: (id: string) => void displayed.push(id),
  hasNotificationPermission: async () => true,
  requestNotificationPermission: async () => true,
  canRequestNotificationPermission: async () => false,
};

interface Content {
  readonly title: string;
}
interface Trigger {
  readonly timestamp: number;
}

/** What the phone will remind people of, by id. */
export const reminders = new Map<string, { readonly title: string; readonly at: Date }>();

export const scheduler = {
  async scheduleNotificationAsync(id: string, { title }: Content, { timestamp }: Trigger) {
    reminders.set(id, { title, at: new Date(timestamp) });
    return id;
  },
  cancelScheduledNotificationAsync: async (id: string) => void reminders.delete(id),
  cancelAllScheduledNotificationsAsync: async () => reminders.clear(),
};
