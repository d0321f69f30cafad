export type Properties = Readonly<Record<string, string | number | boolean>>;

export interface Analytics {
  /** Without a key, everything but `setUserProperty` does nothing. */
  start(key: string): void;
  track(event: string, properties?: Properties): void;
  time(event: string): void;
  identify(userId: string): void;
  registerOnce(properties: Properties): void;
  reset(): void;
  /** Sets a property in Firebase's statistics. These need the build's Firebase configuration, not the key. */
  setUserProperty(name: string, value: string): void;
}
