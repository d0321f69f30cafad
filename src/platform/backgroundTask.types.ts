/** Work that the system lets the app do from time to time while nobody uses it. Browsers know no such thing. */
export interface BackgroundTask {
  /**
   * At most every 15 minutes, also after the user has closed the app. What `onRun` is given must be finished.
   * Call it as the script starts: the system may have started it for this alone, and forgets an unknown task.
   */
  start(onRun: (taskId: string) => void): Promise<void>;
  finish(taskId: string): void;
}
