/** A log on the device that outlives restarts; its files are uploaded with a problem report. */
export interface LogFile {
  append(entry: string): Promise<void>;
  /** The addresses of the files. The last one is still being written. */
  list(): Promise<readonly string[]>;
  removeAll(): Promise<void>;
}
