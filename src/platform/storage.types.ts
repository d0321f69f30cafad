export interface KeyValueStore {
  /** Null when the key was never written or was removed; "" when it was blanked. */
  getItem(key: string): Promise<string | null>;
  /** Resolves once the value is kept; rejects when it could not be. */
  setItem(key: string, value: string): Promise<void>;
  removeItem(key: string): Promise<void>;
}
