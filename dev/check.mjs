import { spawn } from 'node:child_process';
import { existsSync } from 'node:fs';
import { findChromium } from './chromium.mjs';

const env = {
  ...process.env,
  DEBIAN_FRONTEND: 'noninteractive',
  EXPO_NO_TELEMETRY: '1',
  EXPO_OFFLINE: '1',
  FORCE_COLOR: '0',
};

/** Runs a command, and prints how long it took. If it fails, also prints its output. */
function check(name, command = `npm run --silent ${name}`) {
  const start = performance.now();
  const child = spawn(command, { env, shell: true, stdio: ['ignore', 'pipe', 'pipe'] });
  let output = '';
  for (const stream of [child.stdout, child.stderr])
    stream.setEncoding('utf8').on('data', text => {
      output += text;
    });
  return new Promise(resolve => {
    child.on('close', code => {
      const passed = code === 0;
      console.log(`${passed ? '✓' : '✗'} ${name} (${((performance.now() - start) / 1000).toFixed(1)} s)`);
      if (!passed) console.log(output);
      // Both Jest and Playwright print the number of passed tests in a line.
      const tests = Number(/^(?:Tests:.*?| +)(\d+) passed/m.exec(output)?.[1] ?? 0);
      resolve({ passed, tests });
    });
  });
}

async function checkInBrowser() {
  if (!findChromium() && process.getuid?.() === 0 && existsSync('/usr/bin/apt-get'))
    await check('chromium', 'apt-get -q update && apt-get -qy --no-install-recommends install chromium');
  if (findChromium()) return check('browser');
  console.log('✗ browser: Chromium is missing. Install it, or name one in CHROMIUM.');
  return { passed: false, tests: 0 };
}

const results = await Promise.all([
  check('types'),
  check('lint'),
  check('unit'),
  check('clocks', 'CALM=1 CORES=2 npm run --silent soak -- 150'),
  check('build', 'npx expo export -p web'),
]);
// Run these last, because the other checks would slow them down.
results.push(await checkInBrowser());

const failed = results.filter(({ passed }) => !passed).length;
if (failed) {
  console.log(`${failed} of ${results.length} checks failed`);
  process.exit(1);
}
console.log(`${results.reduce((sum, { tests }) => sum + tests, 0)} passed, 0 failed`);
