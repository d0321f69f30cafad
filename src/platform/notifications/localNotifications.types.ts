export interface Reminder {
  readonly id: number;
  readonly title: string;
  readonly body: string;
  readonly at: Date;
}

export interface LocalNotifications {
  /** Makes reminders appear even while the app is open. Doesn't ask for permission. */
  setUp(channelId: string): Promise<void>;
  /** Replaces an earlier reminder with the same id. */
  schedule(reminder: Reminder): Promise<void>;
  /** Cancels a reminder that has not been shown yet. */
  cancel(id: number): Promise<void>;
  /** Removes a reminder that has already been shown. */
  dismiss(id: number): Promise<void>;
  /** Cancels all reminders, and removes all notifications of the app that have already been shown. */
  cancelAll(): Promise<void>;
}
