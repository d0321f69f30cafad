import type { Globals } from './modules';
import type { Time } from './time';

const whole = {
  year: 'numeric',
  month: 'numeric',
  day: 'numeric',
  hour: 'numeric',
  minute: 'numeric',
  second: 'numeric',
} as const;
const formatters = new Map<string, Intl.DateTimeFormat>();

/** Making a formatter takes longer than most of what an app does in between. */
function findFormatter(locales: Intl.LocalesArgument, options: Intl.DateTimeFormatOptions = {}) {
  const key = `${locales} ${Object.values(options)}`;
  const known = formatters.get(key);
  if (known) return known;
  const made = new Intl.DateTimeFormat(locales, { ...whole, ...options });
  formatters.set(key, made);
  return made;
}

/** The clock and the timers of one run of a program. */
export function createMachine(time: Pick<Time, 'now' | 'after' | 'cancel'>, readClock = time.now) {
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
    override toLocaleString(locales?: Intl.LocalesArgument, options?: Intl.DateTimeFormatOptions) {
      return findFormatter(locales, options).format(this);
    }
  }

  function after(ms: number, work: () => void) {
    if (isOver) return 0;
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
