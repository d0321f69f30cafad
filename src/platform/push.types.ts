export type PushData = Readonly<Record<string, unknown>>;

export interface Push {
  /** Without an app id there are no push messages and every operation does nothing. */
  init(appId: string): void;
  /** A message that arrives while the app is open; `display` lets the platform show it. */
  onForeground(listener: (data: PushData | undefined, display: () => void) => void): void;
  onOpened(listener: (data: PushData | undefined) => void): void;
  /** Reminders need it too, so it is asked without an app id as well. */
  askPermission(): Promise<void>;
  setExternalUserId(id: string): void;
  removeExternalUserId(): void;
  sendTags(tags: Readonly<Record<string, string>>): void;
  getTags(): Promise<Readonly<Record<string, string>>>;
  deleteTags(names: readonly string[]): void;
}
