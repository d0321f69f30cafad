import { fork } from 'node:child_process';
import { availableParallelism } from 'node:os';
import { play } from './play';

// Without the libraries' own checks, it is faster.
Object.assign(process.env, { NODE_ENV: 'production' });

const WEEKS = 1_000_000;
const SHOWN_FAULTS = Number(process.env.SHOWN ?? 20);
const REPORTED_EVERY = 1_000;

/** Plays one week after the other, and reports those that went wrong. */
async function work(first: number, step: number, isCalm: boolean) {
  globalThis.HOXLY_SERVICE = 'http://service';
  for (let seed = first; process.connected; seed += step)
    await new Promise(
      resolve => void play(seed, isCalm).then(faults => process.send?.({ seed, faults }, resolve)),
    );
}

/** Repeats one week, and prints everything that happened. */
async function repeat(seed: number) {
  globalThis.HOXLY_SERVICE = 'http://service';
  const faults = await play(seed, !!process.env.CALM, console.log);
  console.log(faults.join('\n'));
  process.exit(faults.length ? 1 : 0);
}

/** Plays this many weeks, with one process a core. */
function supervise(weeks: number, first: number) {
  const cores = Number(process.env.CORES ?? availableParallelism());
  const start = performance.now();
  let played = 0;
  let wrong = 0;

  function end() {
    const rate = (1000 * played) / (performance.now() - start);
    console.log(`${played} weeks, ${rate.toFixed(0)} a second: ${wrong} went wrong`);
    process.exit(wrong ? 1 : 0);
  }
  function note({ seed, faults }: { readonly seed: number; readonly faults: readonly string[] }) {
    played += 1;
    if (faults.length) wrong += 1;
    if (faults.length && wrong <= SHOWN_FAULTS)
      console.log([`To repeat it: SEED=${seed} npm run soak`, ...faults].join('\n  '));
    if (played === weeks) end();
    else if (played % REPORTED_EVERY === 0) console.log(`${played} weeks, ${wrong} went wrong`);
  }
  // Each start of the app leaves much behind. Collecting it in parallel would take the cores of the others.
  const execArgv = [...process.execArgv, '--single-threaded-gc', '--max-semi-space-size=128'];
  for (let core = 0; core < cores; core++) {
    const worker = fork(__filename, ['work', String(first + core), String(cores)], { execArgv });
    worker.on('message', note).on('exit', () => {
      console.log('A process has ended too early');
      process.exit(1);
    });
  }
}

const [given, ...numbers] = process.argv.slice(2);
if (given === 'work') void work(Number(numbers[0]), Number(numbers[1]), !!process.env.CALM);
else if (process.env.SEED) void repeat(Number(process.env.SEED));
// A short run always plays the same weeks, so that it only fails after a change.
else if (given) supervise(Number(given), Number(process.env.FIRST ?? 1));
else supervise(WEEKS, Math.floor(Math.random() * 1e9));
