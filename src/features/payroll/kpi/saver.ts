const PAUSE_MS = 500;

interface Job {
  readonly send: () => Promise<unknown>;
  /** Called with the error of the last try, if it has failed. */
  readonly onEnd: (error?: unknown) => void;
}

/**
 * Saves one field whenever the user pauses. There is one request at a time, so the newest text always comes last, and
 * those that have become outdated meanwhile are left out.
 */
export function createSaver() {
  let newest: Job | undefined;
  let pause: ReturnType<typeof setTimeout> | undefined;
  let isSending = false;
  let isDue = false;
  let hasFailed = false;

  async function run() {
    clearTimeout(pause);
    pause = undefined;
    isDue = true;
    if (isSending) return;
    isSending = true;
    while (isDue && newest) {
      isDue = false;
      hasFailed = false;
      const { send, onEnd } = newest;
      const error = await send().then(
        () => undefined,
        reason => reason ?? new Error('Failed'),
      );
      hasFailed = error !== undefined;
      if (!isDue) onEnd(error);
    }
    isSending = false;
  }

  return {
    change(job: Job) {
      newest = job;
      clearTimeout(pause);
      pause = setTimeout(run, PAUSE_MS);
    },
    /** Sends the newest text again. */
    retry: run,
    /** Doesn't wait for the pause, because the field closes. Nobody may have seen there that the last try had failed. */
    finish() {
      if (pause || hasFailed) void run();
    },
  };
}
