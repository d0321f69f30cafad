export interface OtherTabs {
  /** Tells what another tab of the browser has just kept under this key: null when it removed it. */
  onChange(key: string, changed: (value: string | null) => void): void;
}
