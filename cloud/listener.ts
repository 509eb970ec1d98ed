/*
 * Carries HTTP between a port and the handle function. A request is read whole, turned into a
 * CloudRequest and answered in one piece, with texts gzipped where the client accepts that.
 * Nothing is written before the handler has finished, so when it fails the response is still
 * untouched and can become a 500 or a connection broken on purpose.
 */
import { createServer, type IncomingHttpHeaders, type IncomingMessage, type ServerResponse } from 'node:http';
import type { AddressInfo } from 'node:net';
import { gzipSync } from 'node:zlib';
import { BrokenConnection } from './faults';
import { type CloudReply, type CloudRequest, plain } from './http';

/**
 * 200 MiB. The size is checked as the parts arrive, so a larger body isn't gathered first.
 */
const largestBody = 200 * 1024 * 1024;

/** Puts the cloud on a port of this machine. */
export function createListener(handle: (request: CloudRequest) => Promise<CloudReply>) {
  const server = createServer((incoming, outgoing) => {
    answer(incoming, outgoing, handle).catch((error) => {
      if (error instanceof BrokenConnection) breakOff(outgoing, error.begun);
      else outgoing.writeHead(500).end(`${error}`);
    });
  });

  const listenOn = (port: number): Promise<number> =>
    new Promise((done, fail) => {
      server.once('error', fail);
      server.listen(port, () => {
        // Once listening, the promise is settled and fail could report nothing, so it must not
        // catch later errors.
        server.off('error', fail);
        done((server.address() as AddressInfo).port);
      });
    });

  /** 0 takes any free port; when one is taken, the next free one is. */
  async function listen(port = 0): Promise<{ address: string }> {
    try {
      return { address: `localhost:${await listenOn(port)}` };
    } catch (error) {
      // With 4810 taken, 4811 is tried next. Other errors are passed on, among them the one for a
      // port above 65535, which ends the search.
      if ((error as NodeJS.ErrnoException).code !== 'EADDRINUSE') throw error;
      return listen(port + 1);
    }
  }

  function close(): Promise<void> {
    // Closing stops new connections but waits for open ones, so those are cut right after. The
    // promise also resolves when the server wasn't listening, since the error given to the
    // callback is ignored.
    const closed = new Promise<void>((done) => server.close(() => done()));
    server.closeAllConnections();
    return closed;
  }

  return { listen, close };
}

async function answer(
  incoming: IncomingMessage,
  outgoing: ServerResponse,
  handle: (request: CloudRequest) => Promise<CloudReply>,
): Promise<void> {
  const { status, headers, body } = packed(await replyTo(incoming, handle), incoming.headers);
  outgoing.writeHead(status, headers).end(body);
}

/** Texts travel packed to whoever can unpack them. */
function packed(reply: CloudReply, { 'accept-encoding': accepted }: IncomingHttpHeaders): CloudReply {
  // Bytes and empty bodies go out as they are. A missing accept-encoding becomes the text
  // "undefined", which doesn't contain gzip.
  if (!reply.body || typeof reply.body !== 'string' || !`${accepted}`.includes('gzip')) return reply;
  const body = gzipSync(reply.body);
  // The length must be that of the packed bytes, and so replaces the one from the reply.
  const headers = { 'content-encoding': 'gzip', 'content-length': `${body.length}`, vary: 'accept-encoding' };
  return { ...reply, headers: { ...reply.headers, ...headers }, body };
}

/** In milliseconds: whoever hears of a break at once forgets what has come before. */
const ARRIVES = 300;
/** Half of what has begun, if anything, and then nothing more. */
function breakOff(outgoing: ServerResponse, begun?: CloudReply): void {
  if (!begun) return void outgoing.destroy();
  // An odd length is rounded down: of 5 bytes, 2 are sent. The headers stay as they were, so a
  // content-length among them still promises the whole.
  const half = Buffer.from(begun.body).subarray(0, Buffer.byteLength(begun.body) / 2);
  outgoing
    .writeHead(begun.status, begun.headers)
    .write(half, () => setTimeout(() => outgoing.destroy(), ARRIVES));
}

async function replyTo(
  incoming: IncomingMessage,
  handle: (request: CloudRequest) => Promise<CloudReply>,
): Promise<CloudReply> {
  const body = await bodyOf(incoming);
  // An empty body is an empty buffer, which is truthy and passes; undefined stands for one that is
  // too large.
  if (!body) return plain('Too large', 413);
  const { method = 'GET', url = '/', headers } = incoming;
  // The host that the client named goes into the url, and from there into the links of a visit
  // unless an address was set.
  return handle({
    method,
    url: `http://${headers.host ?? 'localhost'}${url}`,
    headers: Object.fromEntries(Object.entries(headers).map(([name, value]) => [name, `${value}`])),
    body,
  });
}

async function bodyOf(incoming: IncomingMessage): Promise<Uint8Array | undefined> {
  const parts: Buffer[] = [];
  let size = 0;
  for await (const part of incoming) {
    size += part.length;
    if (size > largestBody) return undefined;
    parts.push(part);
  }
  return Buffer.concat(parts);
}
