import type { Globals } from './modules';
import type { Time } from './time';

/** The clock and the timers of one run of a program. */
export function createMachine(time: Time, readClock = time.now) {
  const timers = new Set<number>();
  let isOver = false;
  let tellEnd = () => {};
  const ended = new Promise<void>(resolve => {
    tellEnd = resolve;
  });

  class MachineDate extends Date {
    constructor(...given: unknown[]) {
      // The real constructor also tells these cases apart by the number of arguments.
      super(...((given.length ? given : [readClock()]) as [number]));
    }
    static override now = readClock;
  }

  function after(ms: number, work: () => void) {
    const id = time.after(ms, () => {
      timers.delete(id);
      work();
    });
    timers.add(id);
    return id;
  }

  const globals: Globals = {
    Date: MachineDate as DateConstructor,
    performance: { now: time.now },
    setTimeout: (work, ms = 0, ...given) => after(ms, () => work(...given)),
    clearTimeout: id => {
      timers.delete(id as number);
      time.cancel(id as number);
    },
  };

  return {
    globals,
    /** Never resolves if the program has ended in the meantime. */
    wait: (ms: number) => new Promise<void>(resolve => void (isOver || after(ms, resolve))),
    ended,
    end() {
      isOver = true;
      tellEnd();
      for (const id of timers) time.cancel(id);
    },
  };
}

export type Machine = ReturnType<typeof createMachine>;
