interface FolderEntry {
  readonly path: string;
  readonly name: string;
  readonly isFolder: boolean;
}

/** The app's own part of the file system. Browsers have none: both roots are empty texts there. */
export interface Folders {
  /** For files that must be kept. Ends with "/". */
  readonly documents: string;
  /** For files that the system may delete when it runs out of space. Ends with "/". */
  readonly cache: string;
  /** Makes the folder and those above it. Does nothing if it exists. */
  make(path: string): Promise<void>;
  /** Null if there is nothing at this path. */
  stat(path: string): Promise<{ readonly isFolder: boolean; readonly size: number } | null>;
  /** Also empty for a folder that doesn't exist. */
  list(path: string): Promise<readonly FolderEntry[]>;
  /** Deletes a file, or a folder with its content. Does nothing if it doesn't exist. */
  delete(path: string): Promise<void>;
}
