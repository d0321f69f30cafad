export type Properties = Readonly<Record<string, string | number | boolean>>;

export interface Analytics {
  /** Without a key there is no client and every operation does nothing. */
  start(key: string): void;
  track(event: string, properties?: Properties): void;
  time(event: string): void;
  identify(userId: string): void;
  registerOnce(properties: Properties): void;
  reset(): void;
  /** Marks the user in Firebase's statistics, which need the build's Firebase configuration in place of the key. */
  setUserProperty(name: string, value: string): void;
}
