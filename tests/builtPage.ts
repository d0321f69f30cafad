import { execFileSync } from 'node:child_process';
import { createReadStream, mkdtempSync, rmSync } from 'node:fs';
import { createServer, type Server } from 'node:http';
import type { AddressInfo } from 'node:net';
import { tmpdir } from 'node:os';
import { extname, join } from 'node:path';
import { type Page, test } from '@playwright/test';

/** Builds and serves a page with this entry instead of the app's, for all tests of a file. */
export function useBuiltPage(entry: string) {
  // Use one worker for the whole file, because each worker builds the page again.
  test.describe.configure({ mode: 'default' });

  let folder: string;
  let server: Server;

  test.beforeAll(() => {
    test.setTimeout(120_000);
    folder = mkdtempSync(join(tmpdir(), 'page-'));
    const env = { ...process.env, HOXLY_ENTRY: entry, EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1' };
    execFileSync('npx', ['expo', 'export', '-p', 'web', '--output-dir', folder], { env, stdio: 'pipe' });
    server = createServer(({ url = '/' }, reply) => {
      const file = join(folder, extname(url) ? url : 'index.html');
      if (extname(file) === '.html') reply.setHeader('Content-Type', 'text/html');
      createReadStream(file)
        .on('error', () => reply.writeHead(404).end())
        .pipe(reply);
    }).listen(0, '127.0.0.1');
  });

  test.afterAll(() => {
    server.close();
    rmSync(folder, { recursive: true });
  });

  return (page: Page, query = '') =>
    page.goto(`http://127.0.0.1:${(server.address() as AddressInfo).port}/${query}`);
}
