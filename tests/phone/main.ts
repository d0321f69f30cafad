import { mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { availableParallelism, tmpdir } from 'node:os';
import { join } from 'node:path';
import takeAway from '../phoneEngine';
import { buildScript, run } from './build';

const { HERMES, CORES = availableParallelism() } = process.env;
const [wanted = '', ...platforms] = process.argv.slice(2);
const folder = mkdtempSync(join(tmpdir(), 'phone-'));
process.once('exit', () => rmSync(folder, { recursive: true }));

/** With these Node would pass for a browser, and reach the network. */
const foreign = [
  ...['fetch', 'FormData', 'Headers', 'Request', 'Response'],
  ...['WebSocket', 'EventSource', 'MessageEvent', 'CloseEvent'],
];
const disguise = `(${takeAway})(globalThis);
for (const name of ${JSON.stringify(foreign)}) delete globalThis[name];
globalThis.print = console.log.bind(console);
globalThis.HermesInternal = {
  hasPromise: () => true,
  enablePromiseRejectionTracker: ({ onUnhandled }) =>
    process.on('unhandledRejection', error => onUnhandled(0, error)),
};`;

const env = { ...process.env, TZ: 'Asia/Ho_Chi_Minh' };

function runInNode(journey: string, platform: string, code: string) {
  const file = join(folder, `${platform} ${journey}.cjs`);
  writeFileSync(file, `${disguise}\nvar JOURNEY = ${JSON.stringify(journey)};\n${code}`);
  return run(process.execPath, [file], env);
}
function runInHermes(engine: string, journey: string, platform: string, code: string) {
  const file = join(folder, `${platform} ${journey}.js`);
  writeFileSync(file, `var JOURNEY = ${JSON.stringify(journey)};\n${code}`);
  return run(engine, ['-w', '-lazy', '-Xes6-block-scoping', file], env);
}

const isStep = (line: string) => line.startsWith('· ');

/** Whether it went well, in both engines and with the same texts after each step. */
async function play(journey: string, platform: string, code: string) {
  const runs = [runInNode(journey, platform, code)];
  if (HERMES) runs.push(runInHermes(HERMES, journey, platform, code));
  const [inNode = [], inHermes = inNode] = (await Promise.all(runs)).map(said => said.split('\n'));
  const hasPassed = [inNode, inHermes].every(lines => lines.includes(`✓ ${journey}`));
  const worse = inNode.includes(`✓ ${journey}`) ? inHermes : inNode;
  console.log(`${platform}: ${worse.filter(line => line && !isStep(line)).join('\n')}`);
  if (!hasPassed) console.log(`The last step was\n${worse.findLast(isStep)}`);
  const at = inNode.findIndex((line, index) => isStep(line) && line !== inHermes[index]);
  if (at >= 0) console.log(`✗ ${journey}: Node and Hermes differ\n${inNode[at]}\n${inHermes[at]}`);
  return hasPassed && at < 0;
}

async function playAll() {
  const scripts = await Promise.all(
    (platforms.length ? platforms : ['android', 'ios']).map(
      async platform => [platform, await buildScript(platform, folder)] as const,
    ),
  );
  const [[first, script] = ['', '']] = scripts;
  const names = (await runInNode('', first, script)).trim().split('\n');
  const journeys = names.filter(name => name.includes(wanted));
  // The longest stand at the end.
  const waiting = journeys
    .reverse()
    .flatMap(journey => scripts.map(([platform, code]) => [journey, platform, code] as const));
  const results: boolean[] = [];
  const playNext = async () => {
    for (let next = waiting.shift(); next; next = waiting.shift()) results.push(await play(...next));
  };
  await Promise.all(Array.from({ length: Number(CORES) / (HERMES ? 2 : 1) }, playNext));
  const failed = results.filter(result => !result).length;
  console.log(`${results.length} journeys, ${failed} failed`);
  if (failed || !results.length) process.exitCode = 1;
}

void playAll();
