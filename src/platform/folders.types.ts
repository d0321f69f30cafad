export interface FolderEntry {
  readonly path: string;
  readonly name: string;
  readonly isFolder: boolean;
}

/** The app's own part of the file system. Browsers have none: both roots are empty texts there. */
export interface Folders {
  /** What lies here stays; ends with "/". */
  readonly documents: string;
  /** What lies here may go when the device runs out of space; ends with "/". */
  readonly cache: string;
  /** Makes the folder and those above it; one that exists stays as it is. */
  make(path: string): Promise<void>;
  /** Null when nothing lies there. */
  stat(path: string): Promise<{ readonly isFolder: boolean; readonly size: number } | null>;
  /** Empty also for a folder that doesn't exist. */
  list(path: string): Promise<readonly FolderEntry[]>;
  /** Removes a file or a folder with all it holds; what doesn't exist is no failure. */
  delete(path: string): Promise<void>;
}
