#!/usr/bin/env node
// Measures how fast web clients start, side by side, on a simulated phone.
//
//   node startup.mjs [options] NAME SOURCE READY  [NAME SOURCE READY ...]
//
//   NAME    what to call the app; the others are compared with the first one
//   SOURCE  a folder with a built static site, or a URL; a folder may end in #/path, the page to open
//   READY   what is on the first usable screen: a CSS selector, or text=some visible words
//
//   --runs N          starts of each app, in turn A B A B (default 7); the table gives medians
//   --cpu N           how many times slower than this machine the processor is (default 4)
//   --init FILE       a script that runs in each page before its own, for instance to seed a session
//   --shot FOLDER     saves a picture of each app's first usable screen, to check that READY is right
//   --json FILE       also writes every single measurement there
//   --playwright DIR  a folder whose node_modules has playwright-core (or set NODE_PATH)
//   --browser FILE    a Chromium (default: chromium or google-chrome on the PATH)
//
// Example, our client after `npx expo export -p web`, beside another:
//   node startup.mjs --playwright ~/tools  ours dist 'text=Sign in'  other 'site#/app/login' '#email'
//
// A folder is served gzipped from 127.0.0.1; unknown paths without an extension get index.html. To
// stand in for an API, put files into the folder: api/me holding {"id":1} answers any method on /api/me.
// Measured in a fresh browser context each time:
//   first   until READY is painted and the page can answer a tap
//   second  the same once more, with the files in the HTTP cache
//   kB, JS  all that the first start loads, workers included: as sent, and its JavaScript unpacked
//   heap    the page's JavaScript heap after a garbage collection

import { execFileSync } from 'node:child_process';
import fs from 'node:fs';
import http from 'node:http';
import { createRequire } from 'node:module';
import path from 'node:path';
import { setTimeout as wait } from 'node:timers/promises';
import { parseArgs } from 'node:util';
import { gzipSync } from 'node:zlib';

const text = { type: 'string' };
const { values: options, positionals } = parseArgs({
  allowPositionals: true,
  options: {
    runs: { ...text, default: '7' },
    cpu: { ...text, default: '4' },
    init: text,
    shot: text,
    json: text,
    playwright: text,
    browser: text,
  },
});
if (!positionals.length || positionals.length % 3) {
  const [usage] = fs.readFileSync(new URL(import.meta.url), 'utf8').split('\n\n');
  console.error(usage.replace(/^#!.*\n/, '').replace(/^\/\/ ?/gm, ''));
  process.exit(2);
}

// The "Fast 4G" preset of Chrome's developer tools: 9 Mbit/s down, 1.5 up, 60 ms, with its corrections.
const FAST_4G = {
  offline: false,
  latency: 60 * 2.75,
  downloadThroughput: ((9 * 1000 * 1000) / 8) * 0.9,
  uploadThroughput: ((1.5 * 1000 * 1000) / 8) * 0.9,
};
const PHONE = { viewport: { width: 390, height: 844 }, deviceScaleFactor: 2, isMobile: true, hasTouch: true };
const TIMEOUT = 60_000;

const TYPES = {
  html: 'text/html',
  js: 'text/javascript',
  mjs: 'text/javascript',
  css: 'text/css',
  svg: 'image/svg+xml',
  png: 'image/png',
  jpg: 'image/jpeg',
  webp: 'image/webp',
  ico: 'image/x-icon',
  woff2: 'font/woff2',
  ttf: 'font/ttf',
  wasm: 'application/wasm',
};
const ALREADY_PACKED = /^(png|jpg|webp|woff2)$/;

/** Serves a folder as a good web host would; resolves to its server. */
function serve(folder) {
  const answers = new Map();
  const read = file => {
    const extension = path.extname(file).slice(1);
    const body = fs.readFileSync(file);
    const headers = {
      'content-type': TYPES[extension] ?? 'application/json',
      'cache-control':
        TYPES[extension] && extension !== 'html' ? 'public, max-age=31536000, immutable' : 'no-cache',
    };
    if (ALREADY_PACKED.test(extension)) return { headers, body };
    return { headers: { ...headers, 'content-encoding': 'gzip' }, body: gzipSync(body) };
  };
  const server = http.createServer((request, response) => {
    const wanted = decodeURIComponent(new URL(request.url, 'http://localhost').pathname);
    let file = path.join(folder, wanted);
    if (!fs.statSync(file, { throwIfNoEntry: false })?.isFile()) {
      if (path.extname(wanted)) return response.writeHead(404).end();
      file = path.join(folder, 'index.html');
    }
    if (!answers.has(file)) answers.set(file, read(file));
    const { headers, body } = answers.get(file);
    response.writeHead(200, { ...headers, 'content-length': body.length }).end(body);
  });
  return new Promise(resolve => server.listen(0, '127.0.0.1', () => resolve(server)));
}

/** Runs inside the page: looks for the marker in each frame and reports when it can be used. */
function watch(ready) {
  if (window !== window.top) return;
  const find = () => {
    if (!ready.startsWith('text=')) return [...document.querySelectorAll(ready)];
    const words = `//body//*[not(self::script)]/text()[contains(., ${JSON.stringify(ready.slice(5))})]/..`;
    const found = document.evaluate(words, document, null, XPathResult.ORDERED_NODE_SNAPSHOT_TYPE);
    return Array.from({ length: found.snapshotLength }, (_, i) => found.snapshotItem(i));
  };
  const shown = element =>
    element.getBoundingClientRect().height > 0 &&
    element.checkVisibility({ opacityProperty: true, visibilityProperty: true });
  const look = () => {
    if (!document.body || !find().some(shown)) return requestAnimationFrame(look);
    // The next frame shows it; the task after that frame runs once the page could answer a tap.
    requestAnimationFrame(() => setTimeout(() => window.reportUsable(performance.now())));
  };
  requestAnimationFrame(look);
}

/** The bytes of one answer: as sent, and unpacked if it is JavaScript. */
async function weigh(request) {
  const response = await request.response();
  const { responseHeadersSize, responseBodySize } = await request.sizes();
  const headers = await response.allHeaders();
  const body = responseBodySize || Number(headers['content-length'] ?? 0); // a worker's script is told as 0
  const isScript = headers['content-type']?.includes('javascript');
  return { sent: responseHeadersSize + body, js: isScript ? (await response.body()).length : 0 };
}

/** Opens the app once in a new page and measures the start. */
async function start(context, app, shot) {
  const page = await context.newPage();
  const requests = [];
  const errors = [];
  page.on('requestfinished', request => requests.push(request));
  page.on('pageerror', error => errors.push(error.message));
  let report;
  const usable = new Promise(resolve => {
    report = resolve;
  });
  await page.exposeFunction('reportUsable', report);
  await page.addInitScript(watch, app.ready);

  const devtools = await context.newCDPSession(page);
  await devtools.send('Network.enable');
  await devtools.send('Network.emulateNetworkConditions', FAST_4G);
  await devtools.send('Emulation.setCPUThrottlingRate', { rate: Number(options.cpu) });
  await page.goto(app.url, { waitUntil: 'commit' });
  const ms = await Promise.race([usable, wait(TIMEOUT, null, { ref: false })]);
  if (ms === null)
    throw new Error([`${app.name}: no ${app.ready} after ${TIMEOUT / 1000} s`, ...errors].join('\n'));

  if (shot) await page.screenshot({ path: shot });
  await page.waitForLoadState('networkidle', { timeout: 5000 }).catch(() => {}); // some apps never fall silent
  await devtools.send('HeapProfiler.collectGarbage');
  const { usedSize } = await devtools.send('Runtime.getHeapUsage');
  const sizes = await Promise.all(requests.map(weigh));
  await page.close();
  const kB = key => sizes.reduce((sum, size) => sum + size[key], 0) / 1000;
  return { ms, kB: kB('sent'), js: kB('js'), heap: usedSize / 1e6 };
}

const findBrowser = () =>
  execFileSync('sh', ['-c', 'command -v chromium || command -v google-chrome'], { encoding: 'utf8' }).trim();
const load = createRequire(options.playwright ? path.resolve(options.playwright, 'x.js') : import.meta.url);
const browser = await load('playwright-core').chromium.launch({
  executablePath: options.browser ?? findBrowser(),
});

const apps = [];
try {
  for (let i = 0; i < positionals.length; i += 3) {
    const [name, source, ready] = positionals.slice(i, i + 3);
    const [folder, page = '/'] = source.split('#');
    const server = /^https?:/.test(source) ? null : await serve(folder);
    apps.push({
      name,
      ready,
      server,
      url: server ? `http://127.0.0.1:${server.address().port}${page}` : source,
      runs: [],
    });
  }
  for (let run = 0; run < Number(options.runs); run++) {
    for (const app of apps) {
      const context = await browser.newContext(PHONE);
      if (options.init) await context.addInitScript({ path: options.init });
      const first = await start(
        context,
        app,
        options.shot && run === 0 && path.join(options.shot, `${app.name}.png`),
      );
      const second = await start(context, app);
      app.runs.push({ ...first, second: second.ms });
      await context.close();
    }
  }
} finally {
  await browser.close();
  for (const app of apps) app.server?.close();
}

const middle = (app, key) =>
  app.runs.map(run => run[key]).toSorted((a, b) => a - b)[Math.floor(app.runs.length / 2)];
const cell = (app, key, digits = 0) =>
  `${middle(app, key).toFixed(digits)} (${(middle(app, key) / middle(apps[0], key)).toFixed(2)})`;
console.log(`Medians of ${options.runs} runs; in brackets, times the value of ${apps[0].name}.\n`);
console.log(
  '| app | first ms | least to most | second ms | kB sent | JS kB | heap MB |\n|---|--:|--:|--:|--:|--:|--:|',
);
for (const app of apps) {
  const times = app.runs.map(run => Math.round(run.ms));
  console.log(
    `| ${[
      app.name,
      cell(app, 'ms'),
      `${Math.min(...times)} to ${Math.max(...times)}`,
      cell(app, 'second'),
      cell(app, 'kB'),
      cell(app, 'js'),
      cell(app, 'heap', 1),
    ].join(' | ')} |`,
  );
}
if (options.json)
  fs.writeFileSync(
    options.json,
    JSON.stringify(
      apps.map(({ name, runs }) => ({ name, runs })),
      null,
      2,
    ),
  );
