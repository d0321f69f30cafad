export interface KeptFiles {
  /** Whether the file can be opened without being fetched. `name` is one of the app's own making. */
  has(name: string): Promise<boolean>;
  /** `onProgress` gets the part that has arrived, from 0 to 1, if the size is known. */
  fetch(name: string, url: string, onProgress: (part: number) => void): Promise<void>;
  /** Opens the file in the system's viewer or another app. Rejects if there is none for it. */
  open(name: string, url: string, mime: string): Promise<void>;
}
