/** Sets the current time, without faking the timers. */
export const setWallClock = (now: number) =>
  jest.useFakeTimers({
    now,
    doNotFake: [
      'clearImmediate',
      'clearInterval',
      'clearTimeout',
      'hrtime',
      'nextTick',
      'performance',
      'queueMicrotask',
      'requestAnimationFrame',
      'setImmediate',
      'setInterval',
      'setTimeout',
    ],
  });

// Importing this module is enough to register the hook, so the real clock returns after each test
// that used `setWallClock`.
afterEach(() => jest.useRealTimers());
