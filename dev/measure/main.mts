import { spawn } from 'node:child_process';
import { mkdirSync, readdirSync, statSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { startService } from '../service';
import { signIns } from '../service/signIns';
import { createTokens } from '../service/tokens';

const out = '.measure';

/** Runs a separate process, because this one has to answer the app's calls in the meantime. */
const run = (words: readonly string[], entry = '', output: 'inherit' | 'ignore' = 'inherit') =>
  new Promise<void>(resolve => {
    const env = { ...process.env, HOXLY_ENTRY: entry, EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1' };
    const part = spawn(process.execPath, words, { env, stdio: ['ignore', output, 'inherit'] });
    part.on('exit', status => (status ? process.exit(status) : resolve()));
  });

function build(folder: string, platforms: readonly string[], entry?: string) {
  console.log(`Building ${folder} …`);
  const wanted = platforms.flatMap(platform => ['--platform', platform]);
  const words = ['node_modules/expo/bin/cli', 'export', ...wanted, '--output-dir', join(out, folder)];
  return run(words, entry, 'ignore');
}

function megabytes(folder: string) {
  const sizes = readdirSync(join(out, folder)).map(file => statSync(join(out, folder, file)).size);
  return `${(sizes.reduce((sum, size) => sum + size, 0) / 1e6).toFixed(2)} MB`;
}

async function compareStarts(name: string, ready: string, ...options: readonly string[]) {
  const { url, stop } = await startService({ site: join(out, 'app') });
  const empty = ['empty app', join(out, 'empty'), 'text=Empty'];
  await run(['dev/measure/startup.mjs', ...options, ...empty, name, url, ready]);
  await stop();
}

mkdirSync(out, { recursive: true });
await build('app', ['web']);
await build('empty', ['web'], 'dev/measure/Empty.tsx');
await build('phones', ['android', 'ios']);

const scripts = '_expo/static/js';
console.log(`
All screens together: ${megabytes(`app/${scripts}/web`)} of script for the browser,
${megabytes(`phones/${scripts}/android`)} of bytecode for Android, ${megabytes(`phones/${scripts}/ios`)} for iOS.
`);

const { api_token, refresh_token } = createTokens(signIns.employee);
const session = join(out, 'session.js');
writeFileSync(
  session,
  // What home fetches ahead of a tap is no part of the start.
  `Object.defineProperty(navigator.connection, 'saveData', { value: true });
localStorage.API_TOKEN ??= '${api_token}'; localStorage.REFRESH_TOKEN ??= '${refresh_token}';`,
);
await compareStarts('signed out', 'text=Join team');
await compareStarts('home, signed in', 'text=Clock in', '--init', session);
