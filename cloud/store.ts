/*
 * Keeps uploaded files in memory and hands out signed addresses for storing them. `invite` signs
 * the path, the expiry and the callback; `put` computes the signature again from what arrives and
 * stores the file only if the two agree. It then passes the upload id from the callback to
 * `stored`, whose result becomes the reply.
 */
import { createHmac, randomBytes } from 'node:crypto';
import { fileReply } from './files';
import { type CloudReply, json, plain, type Visit } from './http';

/** What a service hands out so that one file can be stored. */
export interface Invitation {
  sign_url: string;
  'x-oss-callback': string;
}

const validFor = 15 * 60 * 1000;

/** Keeps files. Whoever has an invitation may store one; `stored` then tells what becomes of it. */
export function createStore(now: () => number, stored: (upload: string, file: string) => object) {
  // Made anew for each store, so invitations from an earlier one no longer fit.
  const secret = randomBytes(32);
  const files = new Map<string, Uint8Array>();

  const signature = (path: string, expires: string, type: string, callback: string): string =>
    createHmac('sha256', secret).update(['PUT', type, expires, callback, path].join('\n')).digest('hex');

  function invite(path: string, upload: string, link: Visit['link']): Invitation {
    const expires = `${now() + validFor}`;
    const callback = Buffer.from(JSON.stringify({ upload })).toString('base64');
    // Signed with an empty type: the upload must come without a content type, or the signatures
    // differ.
    const query = new URLSearchParams({ expires, signature: signature(path, expires, '', callback) });
    return { sign_url: link(`/store${path}?${query}`), 'x-oss-callback': callback };
  }

  function put({ path, query, headers, body }: Visit): CloudReply {
    const expires = query.get('expires') ?? '';
    const callback = headers['x-oss-callback'] ?? '';
    // Written as a negation so that an expiry that is no number is refused too.
    if (!(Number(expires) > now())) return plain('Request has expired.', 403);
    if (query.get('signature') !== signature(path, expires, headers['content-type'] ?? '', callback))
      return plain('The signature does not match the address, the type and the callback.', 403);
    files.set(path, Buffer.from(body ?? ''));
    const { upload } = JSON.parse(Buffer.from(callback, 'base64').toString());
    // The signed path lacks the `/store` prefix, which is put back here for reading.
    return json(stored(upload, `/store${path}`));
  }

  function answer(visit: Visit): CloudReply {
    if (visit.method === 'PUT') return put(visit);
    const file = files.get(visit.path);
    return file ? fileReply(file, visit.path, visit.headers.range) : plain('Not found', 404);
  }

  return { invite, answer };
}
