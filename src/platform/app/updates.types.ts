export interface Updates {
  /**
   * Looks for a new version of the script, downloads it and installs it for the next restart. Resolves to
   * what was installed, or to null. Never rejects for a build without such updates.
   */
  sync(
    onProgress: (received: number, total: number) => void,
  ): Promise<{ readonly mandatory: boolean } | null>;
  /** The name of the running update; empty for the version from the store. */
  getLabel(): string;
  /** Starts the script again from the beginning. What isn't saved is gone: `untilAllIsSaved` waits for it. */
  restart(): Promise<void>;
}
