export interface OtherTabs {
  /** Calls the listener when another browser tab stores a value under this key, or removes it (null). */
  onChange(key: string, changed: (value: string | null) => void): void;
}
