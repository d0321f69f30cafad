export type PushData = Readonly<Record<string, unknown>>;

interface PushState {
  readonly userSubscriptionEnabled: boolean;
  readonly userId: string | null;
  readonly hasPrompted: boolean;
  readonly notificationsEnabled: boolean;
  readonly emailSubscribed: null;
  readonly emailUserId: null;
  readonly emailAddress: null;
  readonly subscriptionEnabled: boolean;
}

export interface Push {
  /** Without an app id, there are no push messages, and all operations but `askPermission` do nothing. */
  init(appId: string): void;
  /** Called for a message that arrives while the app is open. It only appears if `display` is called. */
  onForeground(listener: (data: PushData | undefined, display: () => void) => void): void;
  onOpened(listener: (data: PushData | undefined) => void): void;
  /** Also asks without an app id, because reminders need the permission too. */
  askPermission(): Promise<void>;
  /** What the service for push messages knows of this device, for support; null where there are none. */
  getState(): Promise<PushState | null>;
  setExternalUserId(id: string): void;
  /** Also removes the messages that have been shown. */
  removeExternalUserId(): void;
  sendTags(tags: Readonly<Record<string, string>>): void;
  getTags(): Promise<Readonly<Record<string, string>>>;
  deleteTags(names: readonly string[]): void;
}
