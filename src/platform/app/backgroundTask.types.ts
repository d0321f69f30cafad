/** Work that the system lets the app do now and then while nobody uses it. Browsers have nothing like it. */
export interface BackgroundTask {
  /**
   * Calls `onRun` at most every 15 minutes, even after the user has closed the app. Each run must be ended
   * with `finish`. Call this as soon as the script starts: the system may have started it just for this task,
   * and drops a task that is not defined.
   */
  start(onRun: (taskId: string) => void): Promise<void>;
  finish(taskId: string): void;
}
