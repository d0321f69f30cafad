export interface Updates {
  /**
   * Looks for a new version of the script, fetches it and installs it for the next restart.
   * Resolves to what was installed, or null. Never rejects for a build without such updates.
   */
  sync(
    onProgress: (received: number, total: number) => void,
  ): Promise<{ readonly mandatory: boolean } | null>;
  /** The name of the running update, or "" for the version that the store delivered. */
  getLabel(): string;
  /** Loads the script anew, from its first step. */
  restart(): Promise<void>;
}
