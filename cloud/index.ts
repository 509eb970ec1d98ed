import { createFaults, type Fault, failing } from './faults';
import { type CloudReply, type CloudRequest, type Fields, fieldsOf, type Visit } from './http';
import { createListener } from './listener';
import { createParts, notFound, type Part } from './parts';
import { MOST_WRONG_CODES } from './services/codes';
import { uploaded } from './services/uploads';
import { createStore } from './store';
import { createWorkshop } from './workshop';
import { createWorld } from './world';
import type { Person, World } from './world/types';

export type { Fault } from './faults';
export type { CloudReply, CloudRequest } from './http';
export type * from './world/types';

interface CloudOptions {
  now?: () => number;
  /** Where the cloud is reached, when that isn't the address that requests name. */
  address?: string;
  /** Makes the codes that are sent by mail or text message. */
  newCode?: () => string;
  log?: (line: string) => void;
}

/** A request that arrived, for tests to look at. */
export interface Seen {
  service: string;
  path: string;
  fields: Fields;
}

export interface Cloud {
  /** Answers without a port. A broken connection rejects. */
  handle: (request: CloudRequest) => Promise<CloudReply>;
  listen: (port?: number) => Promise<{ address: string }>;
  close: () => Promise<void>;
  world: World;
  seen: Seen[];
  fail: (fault: Fault) => void;
  heal: () => void;
}

/** Pages of other addresses may call and read everything; the gateway's own headers must be named one by one. */
const openToPages = {
  'access-control-allow-origin': '*',
  'access-control-allow-methods': 'GET, HEAD, POST, PUT',
  'access-control-allow-headers':
    'x-ca-key, x-ca-nonce, x-ca-stage, x-ca-timestamp, x-ca-signature-headers, x-ca-signature, accept, ' +
    'accept-language, cache-control, cbs, content-md5, content-type, range, user-agent, x-oss-callback',
  'access-control-expose-headers': 'accept-ranges, content-length, content-range, x-ca-error-message',
  'access-control-max-age': '600',
};
const open = (reply: CloudReply): CloudReply => ({
  ...reply,
  headers: { ...reply.headers, ...openToPages },
});

export function createCloud(options: CloudOptions = {}): Cloud {
  const { now = Date.now, address, newCode = () => '123456', log } = options;
  const world = createWorld(now());
  const store = createStore(now, (upload, file) => uploaded(world, upload, file));
  const workshop = createWorkshop();
  const faults = createFaults();
  const seen: Seen[] = [];

  function sendCode(person: Person): void {
    const code = newCode();
    const { sentAt, wrong } = world.codeTrials.get(person.id) ?? { sentAt: [], wrong: 0 };
    // Whoever has guessed too often registers with another address.
    const isShut = person.status === 'VERIFY' && wrong >= MOST_WRONG_CODES;
    world.codes.set(person.id, code);
    world.codeTrials.set(person.id, { sentAt: [...sentAt, now()], wrong: isShut ? wrong : 0 });
    log?.(`Code for ${person.email || person.tel}: ${code}`);
  }
  const parts: Record<string, Part> = {
    ...createParts({ world, now, invite: store.invite, sendCode }),
    store: store.answer,
    made: workshop.answer,
  };

  async function handle(request: CloudRequest): Promise<CloudReply> {
    if (request.method === 'OPTIONS') return { status: 204, headers: openToPages, body: '' };
    const url = new URL(request.url, 'http://localhost:4810');
    const [, part, path] = /^\/([^/]*)(.*)$/.exec(url.pathname) ?? [];
    const visit: Visit = {
      ...request,
      url: url.href,
      path,
      query: url.searchParams,
      fields: fieldsOf(request, url.searchParams),
      link: (to) => `http://${address ?? url.host}${to}`,
    };

    seen.push({ service: part.replace('-service', ''), path, fields: visit.fields });
    const answer = async () => open(await (Object.hasOwn(parts, part) ? parts[part] : notFound)(visit));
    const fault = faults.take(url.pathname);
    return fault ? open(await failing(fault, request, answer)) : answer();
  }

  const { listen, close } = createListener(handle);
  return {
    handle,
    listen,
    close: () => Promise.all([close(), workshop.close()]).then(() => {}),
    world,
    seen,
    fail: faults.fail,
    heal: faults.heal,
  };
}
