export interface KeyValueStore {
  /** Null if there is no value. An empty text is a value. */
  getItem(key: string): Promise<string | null>;
  /** Resolves when the value has been stored, and rejects if it could not be. */
  setItem(key: string, value: string): Promise<void>;
  removeItem(key: string): Promise<void>;
}
