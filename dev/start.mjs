import { spawn } from 'node:child_process';
import { connect } from 'node:net';
import { createInterface } from 'node:readline';
import { setTimeout as wait } from 'node:timers/promises';
import { stripVTControlCharacters } from 'node:util';

const { PORT = '8081', SERVICE_PORT = '8082', SERVICE_HOST = '127.0.0.1' } = process.env;
const address = `http://localhost:${PORT}`;
const serviceAddress = `http://${SERVICE_HOST}:${SERVICE_PORT}`;

const env = {
  ...process.env,
  SERVICE_PORT,
  SERVICE_HOST,
  EXPO_PUBLIC_SERVICE: serviceAddress,
  EXPO_OFFLINE: '1',
  EXPO_NO_TELEMETRY: '1',
  // Otherwise Expo downloads a debugger for phones.
  EXPO_UNSTABLE_HEADLESS: '1',
  EXPO_NO_WEB_SETUP: '0',
  BROWSER: 'none',
};

// However this process ends, the channel to its children closes, and they end too.
const endWithParent = 'data:text/javascript,process.once("disconnect", () => process.exit())';
const run = (output, ...words) =>
  spawn(process.execPath, ['--import', endWithParent, ...words], {
    env,
    stdio: ['ignore', output, 'inherit', 'ipc'],
  });

const isTaken = port =>
  new Promise(resolve => {
    const socket = connect(port, 'localhost', () => {
      socket.destroy();
      resolve(true);
    });
    socket.once('error', () => resolve(false));
  });

async function untilAnswered(url) {
  const reply = await fetch(url).catch(() => undefined);
  if (reply?.ok) return;
  await wait(200);
  await untilAnswered(url);
}

for (const [name, port] of Object.entries({ PORT, SERVICE_PORT }))
  if (await isTaken(port)) {
    console.error(`Port ${port} is in use. End what runs there, or set ${name} to another one.`);
    process.exit(1);
  }

console.log('Starting …');
const service = run('inherit', '--import', 'tsx', 'dev/service/main.ts');
const expo = run('pipe', 'node_modules/expo/bin/cli', 'start', '--web', '--localhost', '--port', PORT);

// Expo's first messages are only shown if it never gets ready. After that, only problems are shown.
const CHATTER = /^(Web)?\s*(LOG|INFO|Bundled)\b/;
const PROBLEM = /^(Web)?\s*(WARN|ERROR|Bundling failed)\b/;
let held = '';
let ready = false;
let isProblem = false;
createInterface({ input: expo.stdout }).on('line', line => {
  if (!ready) held += `${line}\n`;
  const text = stripVTControlCharacters(line);
  isProblem = PROBLEM.test(text) || (isProblem && !CHATTER.test(text));
  if (ready && isProblem) console.log(line);
});

for (const part of [service, expo])
  part.once('close', code => process.stdout.write(ready ? '' : held, () => process.exit(code ?? 1)));

// If the parent (npm) is killed, it can't end this process, so check whether it is still there.
const parent = process.ppid;
setInterval(() => process.ppid === parent || process.exit(), 500);

await Promise.all([untilAnswered(address), untilAnswered(`${serviceAddress}/stand-in/calls`)]);
ready = true;
console.log(`\n  ${address}\n`);
console.log('  Choose Phone number: 0901000001 with the code 12345, or 0901000002 for a manager.\n');
