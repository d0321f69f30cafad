/** The phone's clock. It only goes on while somebody waits, so that a minute's wait costs nothing. */
const RealDate = Date;
const toHost = setImmediate;
let elapsed = 0;

interface Timer {
  readonly at: number;
  readonly work: () => void;
}
const timers = new Map<number, Timer>();
let lastId = 0;

const toText = (error: unknown) => String((error instanceof Error && error.stack) || error);
/** Errors that end a release build. */
export const crashes: string[] = [];
export const crash = (error: unknown) => void crashes.push(toText(error));
/** Errors that it survives: in promises that nobody waits for, or behind a message on the screen. */
export const reports: string[] = [];
export const report = (error: unknown) => void reports.push(toText(error));

const cancel = (id: number) => void timers.delete(id);

export function later(work: () => void, ms = 0, id = ++lastId) {
  timers.set(id, { at: elapsed + Math.max(0, Number(ms) || 0), work });
  return id;
}

/** Runs one task of the system's queue. The engine empties its own queue of promises after each. */
export const run = (work: () => void) =>
  new Promise<void>(resolve =>
    toHost(() => {
      try {
        work();
      } catch (error) {
        crash(error);
      }
      toHost(resolve);
    }),
  );

function findNext() {
  let next: [number, Timer] | undefined;
  for (const entry of timers) if (!next || entry[1].at < next[1].at) next = entry;
  return next;
}

export async function pass(ms: number) {
  const end = elapsed + ms;
  for (let next = findNext(); next && next[1].at <= end; next = findNext()) {
    const [id, { at, work }] = next;
    timers.delete(id);
    elapsed = Math.max(elapsed, at);
    await run(work);
  }
  elapsed = end;
  await run(() => {});
}

/** Time without the app: whatever it had planned waits for it. */
export function skip(ms: number) {
  elapsed += ms;
}

/** What an app had planned that the system has ended. */
export const dropTimers = () => timers.clear();

const now = () => STARTS_AT + elapsed;
let reads = 0;
/** Never the same twice, as some code divides by the difference. */
export const precise = () => elapsed + ++reads / 1e6;

class PhoneDate extends RealDate {
  static override now = now;
  constructor(...time: readonly []) {
    super(...((time.length ? time : [now()]) as []));
  }
}

type Work = (...given: readonly unknown[]) => void;

function repeat(work: () => void, ms: number, id = ++lastId): number {
  return later(
    () => {
      repeat(work, ms, id);
      work();
    },
    Math.max(1, ms || 0),
    id,
  );
}

type Task = (isLate: boolean) => unknown;

/** React's own queue on phones. A task returns what is left of it. */
const scheduler = {
  unstable_scheduleCallback(_: number, task: Task) {
    const handle = { id: 0 };
    const plan = (work: Task) => {
      handle.id = later(() => {
        const rest = work(false);
        if (typeof rest === 'function') plan(rest as Task);
      });
    };
    plan(task);
    return handle;
  },
  unstable_cancelCallback: ({ id }: { readonly id: number }) => cancel(id),
  unstable_getCurrentPriorityLevel: () => 3,
  unstable_shouldYield: () => false,
  unstable_requestPaint() {},
  unstable_now: precise,
  unstable_ImmediatePriority: 1,
  unstable_UserBlockingPriority: 2,
  unstable_NormalPriority: 3,
  unstable_LowPriority: 4,
  unstable_IdlePriority: 5,
};

Object.assign(globalThis, {
  Date: PhoneDate,
  setTimeout: (work: Work, ms?: number, ...given: readonly unknown[]) => later(() => work(...given), ms),
  setInterval: (work: Work, ms: number, ...given: readonly unknown[]) => repeat(() => work(...given), ms),
  clearTimeout: cancel,
  clearInterval: cancel,
  requestAnimationFrame: (draw: Work) => later(() => draw(precise()), 16),
  cancelAnimationFrame: cancel,
  nativePerformanceNow: precise,
  nativeRuntimeScheduler: scheduler,
});
