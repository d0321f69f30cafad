import { existsSync, readdirSync, readFileSync, statSync } from 'node:fs';
import { extname, join, sep } from 'node:path';
import { gzipSync } from 'node:zlib';
import { failure, type Reply } from './reply';

const TYPES: Readonly<Record<string, string>> = {
  '.css': 'text/css',
  '.html': 'text/html; charset=utf-8',
  '.ico': 'image/x-icon',
  '.jpg': 'image/jpeg',
  '.js': 'text/javascript',
  '.json': 'application/json',
  '.mp3': 'audio/mpeg',
  '.png': 'image/png',
  '.svg': 'image/svg+xml',
  '.ttf': 'font/ttf',
  '.wasm': 'application/wasm',
  '.woff2': 'font/woff2',
};
/** Files that never change: those with a digest in their name, of which `shortNames` leaves eight digits, and fonts. */
const LASTING = /[.-][0-9a-f]{8}([0-9a-f]{24})?\.|\.woff2$/;
const PACKED = new Set(['.ico', '.jpg', '.mp3', '.png', '.woff2']);

/** Makes the app send its calls to the address from which it was loaded. */
const callHome = (page: string) =>
  page.replace('<script', '<script>HOXLY_SERVICE = location.origin</script><script');

function read(folder: string, path: string): Reply {
  const type = extname(path);
  const bytes = readFileSync(join(folder, path));
  const content = path === '/index.html' ? callHome(bytes.toString()) : bytes;
  const headers = {
    'Content-Type': TYPES[type] ?? 'application/octet-stream',
    'Content-Security-Policy': "frame-ancestors 'none'",
    'Cache-Control': LASTING.test(path) ? 'max-age=31536000, immutable' : 'no-cache',
  };
  if (PACKED.has(type)) return { status: 200, headers, body: content };
  return { status: 200, headers: { ...headers, 'Content-Encoding': 'gzip' }, body: gzipSync(content) };
}

/** Serves the files of a folder. Only those found now are served, so no path can lead out of it. */
export function createSite(folder: string): (path: string) => Reply {
  if (!existsSync(join(folder, 'index.html')))
    throw new Error(`No browser build in ${folder}: make one with "npx expo export -p web"`);
  const found = readdirSync(folder, { recursive: true, encoding: 'utf8' });
  const files = new Set(
    found.filter(name => statSync(join(folder, name)).isFile()).map(name => `/${name.replaceAll(sep, '/')}`),
  );
  const replies = new Map<string, Reply>();

  return path => {
    const name = extname(path) ? path : '/index.html';
    if (!files.has(name)) return failure(404);
    const reply = replies.get(name) ?? read(folder, name);
    replies.set(name, reply);
    return reply;
  };
}
