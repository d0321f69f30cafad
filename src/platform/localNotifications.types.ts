export interface Reminder {
  readonly id: number;
  readonly title: string;
  readonly body: string;
  readonly at: Date;
}

export interface LocalNotifications {
  /** Asks for no permission. From then on reminders also show while the app is open. */
  setUp(channelId: string): Promise<void>;
  /** In place of an earlier one with this id. */
  schedule(reminder: Reminder): Promise<void>;
  /** One that is still to come. */
  cancel(id: number): Promise<void>;
  /** One that the user has already been shown. */
  dismiss(id: number): Promise<void>;
  /** Those still to come and, on iOS, those already shown. */
  cancelAll(): Promise<void>;
}
