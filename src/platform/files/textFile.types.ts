export interface TextFile {
  /** Replaces the file of that name, and resolves to its address. It may be deleted at any time. */
  write(name: string, text: string): Promise<string>;
  read(uri: string): Promise<string>;
}
