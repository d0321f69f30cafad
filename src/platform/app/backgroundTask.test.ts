/*
 * Starts the background task on mocked Expo modules and plays the system's part itself. It checks
 * that each execution stays pending until its own run is finished, or until time runs out for all
 * that are left.
 */
import { addExpirationListener } from 'expo-background-task';
import { defineTask } from 'expo-task-manager';
import { backgroundTask } from './backgroundTask';

jest.mock('expo-task-manager', () => ({ defineTask: jest.fn() }));
jest.mock('expo-background-task', () => ({
  addExpirationListener: jest.fn(),
  registerTaskAsync: jest.fn(),
  BackgroundTaskResult: { Success: 1 },
}));

test('the system waits for a run until it is finished, or out of time', async () => {
  const onRun = jest.fn();
  await backgroundTask.start(onRun);
  // What `start` handed to the system, taken from the mocks to be called by hand.
  const [, execute] = jest.mocked(defineTask).mock.lastCall ?? [];
  const [expire] = jest.mocked(addExpirationListener).mock.lastCall ?? [];
  const ended: string[] = [];
  const runs = ['first', 'second', 'third'].map(async eventId => {
    await execute?.({ data: null, error: null, executionInfo: { eventId, taskName: '' } });
    ended.push(eventId);
  });
  expect(onRun.mock.calls).toEqual([['first'], ['second'], ['third']]);

  backgroundTask.finish('second');
  // Finishing a run twice must do no harm.
  backgroundTask.finish('second');
  await runs[1];
  expect(ended).toEqual(['second']);
  // Ends the first and third run; otherwise the next line would wait forever.
  expire?.();
  await Promise.all(runs);
});
