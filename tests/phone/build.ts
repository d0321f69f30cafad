import { spawn } from 'node:child_process';
import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { build, type Plugin } from 'esbuild';
import { zoneNames } from '../../src/features/shifts/schedule/zoneNames';

const project = join(__dirname, '../..');
const startsAt = Date.parse('2027-01-05T14:00+07:00');

/** How many minutes a zone is ahead at the phone's start. */
function aheadIn(timeZone: string) {
  const clock = new Date(startsAt).toLocaleString('sv', { timeZone });
  return (Date.parse(`${clock}Z`) - startsAt) / 60_000;
}

/** Resolves to all that the command has printed. */
export function run(command: string, words: readonly string[], env: NodeJS.ProcessEnv = process.env) {
  const child = spawn(command, words, { cwd: project, env });
  let said = '';
  for (const stream of [child.stdout, child.stderr])
    stream.setEncoding('utf8').on('data', text => {
      said += text;
    });
  return new Promise<string>((resolve, reject) => {
    child.once('error', reject).once('close', () => resolve(said));
  });
}

const replacements = [
  [/^node:/, 'node.ts'],
  [/^ws$/, 'ws.ts'],
] as const;

/** The stand-in service runs in the phone's engine, which knows nothing of Node. */
const withoutNode: Plugin = {
  name: 'without Node',
  setup({ onResolve }) {
    for (const [filter, file] of replacements)
      onResolve({ filter }, () => ({ path: join(__dirname, 'service', file) }));
  },
};

/** The app as the stores get it, only readable. */
async function bundleApp(platform: string, folder: string) {
  const file = join(folder, `${platform}.js`);
  const options = {
    platform,
    dev: 'false',
    minify: 'false',
    'entry-file': 'src/app/index.tsx',
    'bundle-output': file,
    'assets-dest': join(folder, platform),
  };
  const words = Object.entries(options).flatMap(([name, value]) => [`--${name}`, value]);
  const env = { ...process.env, EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1' };
  const said = await run('npx', ['expo', 'export:embed', ...words], env);
  try {
    // From the environment, the bundler would keep it for other builds.
    return readFileSync(file, 'utf8').replace("ONESIGNAL_APP_ID: ''", "ONESIGNAL_APP_ID: 'push'");
  } catch {
    throw new Error(said);
  }
}

const filesIn = (folder: string) => readdirSync(join(project, 'dev/service', folder));

/** The phone, the service and the person who uses both. */
async function bundlePhone(platform: string) {
  const { SERVICE_STAFF, SERVICE_TASKS } = process.env;
  const { outputFiles } = await build({
    entryPoints: [join(__dirname, 'play.ts')],
    bundle: true,
    format: 'iife',
    target: 'es2020',
    write: false,
    mainFields: ['module', 'main'],
    inject: [join(__dirname, 'service/buffer.ts')],
    define: {
      PLATFORM: JSON.stringify(platform),
      STARTS_AT: String(startsAt),
      ZONES: JSON.stringify(Object.fromEntries(zoneNames.map(name => [name, aheadIn(name)]))),
      FILES: JSON.stringify({ routes: filesIn('routes'), words: filesIn('words') }),
      'process.env': JSON.stringify({ SERVICE_STAFF, SERVICE_TASKS }),
      __dirname: '""',
    },
    plugins: [withoutNode],
  });
  return outputFiles[0]?.text;
}

/** One script for everything. The app is in a function, so that it can be started again. */
export async function buildScript(platform: string, folder: string) {
  const [app, phone] = await Promise.all([bundleApp(platform, folder), bundlePhone(platform)]);
  return `globalThis.runApp = function () {${app}\n};\n${phone}`;
}
