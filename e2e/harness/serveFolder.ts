import { once } from 'node:events';
import { existsSync, readFileSync, statSync } from 'node:fs';
import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import path from 'node:path';

const TYPES: Record<string, string | undefined> = {
  '.html': 'text/html; charset=utf-8',
  '.js': 'text/javascript; charset=utf-8',
  '.css': 'text/css',
  '.wasm': 'application/wasm',
};

/** Serves a built bundle on a free loopback port. A path without a file ending is the application's page. */
export async function serveFolder(folder: string) {
  if (!existsSync(folder)) throw new Error(`There is no ${folder}: run "npm run bundle -- web" first.`);

  const server = createServer(({ url = '/' }, answer) => {
    const asked = path.posix.normalize(decodeURIComponent(url.split('?')[0]));
    const file = path.join(folder, path.extname(asked) ? asked : 'index.html');
    if (!statSync(file, { throwIfNoEntry: false })?.isFile()) return answer.writeHead(404).end();
    return answer
      .setHeader('content-type', TYPES[path.extname(file)] ?? 'application/octet-stream')
      .end(readFileSync(file));
  }).listen(0, '127.0.0.1');
  await once(server, 'listening');

  return {
    origin: `http://127.0.0.1:${(server.address() as AddressInfo).port}`,
    stop: () => server.close().closeAllConnections(),
  };
}
