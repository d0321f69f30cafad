/*
 * Registers a task with the system and keeps each run's promise open until `finish` is called with
 * its event id, or its time expires. The map of open runs connects the two.
 */
import { addExpirationListener, BackgroundTaskResult, registerTaskAsync } from 'expo-background-task';
import { defineTask } from 'expo-task-manager';
import type { BackgroundTask } from './backgroundTask.types';

const NAME = 'background-sync';
const EVERY_MINUTES = 15;

const runs = new Map<string, () => void>();

function finish(taskId: string) {
  runs.get(taskId)?.();
  runs.delete(taskId);
}

export const backgroundTask: BackgroundTask = {
  async start(onRun) {
    defineTask(
      NAME,
      ({ executionInfo: { eventId } }) =>
        new Promise(resolve => {
          // Stored before `onRun` is called, so that even a run finished within that call finds
          // its entry.
          runs.set(eventId, () => resolve(BackgroundTaskResult.Success));
          onRun(eventId);
        }),
    );
    // iOS kills an app that is still working after its time is up.
    addExpirationListener(() => {
      // A Map may lose the current entry while its keys are being walked through.
      for (const taskId of runs.keys()) finish(taskId);
    });
    await registerTaskAsync(NAME, { minimumInterval: EVERY_MINUTES });
  },
  finish,
};
