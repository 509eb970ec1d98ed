/*
 * Stands in for a web host during the tests. Files are read from the folder anew for each request.
 * The port is known only once the server listens, so the address is made after that wait, and the
 * caller has to call close.
 */
import { readFile } from 'node:fs/promises';
import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import path from 'node:path';
import { gzipSync } from 'node:zlib';

const types: Record<string, string> = {
  '.html': 'text/html;charset=utf-8',
  '.js': 'text/javascript;charset=utf-8',
  '.css': 'text/css;charset=utf-8',
  '.svg': 'image/svg+xml',
};

/** Serves the files of a folder on a free port, texts packed as web hosts do, and answers with the address. */
export async function serve(folder: string): Promise<{ address: string; close: () => void }> {
  const server = createServer(async ({ url = '/' }, reply) => {
    // The query is dropped and escapes are undone: "/a%20b.js?v=1" becomes "/a b.js".
    const name = decodeURIComponent(new URL(url, 'http://site').pathname);
    const file = path.join(folder, name === '/' ? 'index.html' : name);
    const content = await readFile(file).catch(() => undefined);
    // An ending outside the table is sent unpacked and without a type. An empty file is still a
    // Buffer and gets served; a failed read gives undefined, hence 404.
    const type = types[path.extname(file)];
    if (!content) reply.writeHead(404).end();
    else if (!type) reply.writeHead(200).end(content);
    else reply.writeHead(200, { 'content-type': type, 'content-encoding': 'gzip' }).end(gzipSync(content));
  });
  await new Promise<void>((ready) => server.listen(0, ready));
  return {
    address: `http://localhost:${(server.address() as AddressInfo).port}`,
    close: () => server.close(),
  };
}
