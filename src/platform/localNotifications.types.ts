export interface Reminder {
  readonly id: number;
  readonly title: string;
  readonly body: string;
  readonly at: Date;
}

export interface LocalNotifications {
  /** Asks for no permission and doesn't replay the notification that launched the app. */
  onDelivered(listener: (id: number) => void): void;
  createChannel(id: string): Promise<void>;
  schedule(reminder: Reminder): Promise<void>;
  /** Those still to come and, on iOS, those already delivered. */
  cancelAll(): Promise<void>;
}
