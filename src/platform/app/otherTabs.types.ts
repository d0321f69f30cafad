export interface OtherTabs {
  /** Calls the listener when another browser tab stores a value under this key, or removes it (null). */
  onChange(key: string, changed: (value: string | null) => void): void;
  /** Lets other tabs know of this one for as long as it is open. */
  announce(): void;
  /** Whether any other tab has announced itself. */
  areOpen(): Promise<boolean>;
}
