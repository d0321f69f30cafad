interface Timer {
  readonly at: number;
  readonly work: () => void;
}

/** Resolves when nothing goes on any more without time passing. */
const settled = () => new Promise(resolve => setImmediate(resolve));

/** A time that stands still while anything happens, and then jumps to whatever comes next. */
export function createTime(start: number) {
  let now = start;
  let count = 0;
  const timers = new Map<number, Timer>();

  function takeNext(end: number) {
    let next: [id: number, timer: Timer] | undefined;
    for (const entry of timers) if (entry[1].at <= end && (!next || entry[1].at < next[1].at)) next = entry;
    if (next) timers.delete(next[0]);
    return next?.[1];
  }

  return {
    now: () => now,
    after(ms: number, work: () => void) {
      timers.set(++count, { at: now + Math.max(ms, 0), work });
      return count;
    },
    cancel: (id: number) => timers.delete(id),
    /** Nothing runs for so long. Whatever should have happened in the meantime happens afterwards. */
    skip(ms: number) {
      now += ms;
    },
    async pass(ms: number) {
      const end = now + ms;
      for (;;) {
        await settled();
        const next = takeNext(end);
        if (!next) break;
        now = Math.max(now, next.at);
        next.work();
      }
      now = Math.max(now, end);
    },
  };
}

export type Time = ReturnType<typeof createTime>;
