/** A log on the device that outlives restarts; its files are uploaded with a problem report. */
export interface LogFile {
  append(entry: string): Promise<void>;
  /** The last one is the file being written. */
  list(): Promise<readonly string[]>;
  removeAll(): Promise<void>;
}
