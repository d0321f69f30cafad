/*
 * Does nothing in browsers: `onRun` is never called, so there is no run to finish.
 */
import type { BackgroundTask } from './backgroundTask.types';

export const backgroundTask: BackgroundTask = {
  async start() {},
  finish() {},
};
