// Runs before anything is installed: plain Node only.
import { spawnSync } from 'node:child_process';
import { copyFileSync, existsSync, readFileSync } from 'node:fs';

const wanted = 'package-lock.json';
/** What is installed. Times don't tell: a fresh checkout is newer than everything. */
const present = 'node_modules/.installed.json';

if (!existsSync(present) || !readFileSync(present).equals(readFileSync(wanted))) {
  console.log('Installing what is missing (about a minute the first time) …');
  const { status } = spawnSync('npm ci --no-audit --no-fund --loglevel=error', {
    stdio: 'inherit',
    shell: true,
  });
  if (status !== 0) process.exit(status ?? 1);
  copyFileSync(wanted, present);
}
