import { spawn } from 'node:child_process';
import { mkdirSync, openSync, readFileSync } from 'node:fs';
import { crc32 } from 'node:zlib';
import type { Os } from '../e2e/devices';
import type { Bundle } from '../phones/bundles';
import { build, buildPage, isUp } from './page.mjs';
import { root, tools } from './processes.mjs';

/** Each copy of the project has its own, so that nobody looks at another's code; and one begun by old rules is left. */
const PORT = 8200 + (crc32(root + readFileSync(`${root}metro.config.js`)) % 700);
export const ADDRESS = `http://localhost:${PORT}`;

/** The address of a development server that is shared: whoever finds none starts it, and it stays. */
export async function devServer(): Promise<string> {
  if (!(await isUp(ADDRESS))) startDetached();
  const fault = await buildPage(ADDRESS);
  if (fault) throw new Error(fault);
  return ADDRESS;
}

/** The app for phones as its code is now. The same server keeps it, and makes anew only what has changed. */
export async function phoneBundle(os: Os): Promise<Bundle> {
  if (!(await isUp(ADDRESS))) startDetached();
  const place = `/index.bundle?platform=${os}&dev=false&minify=false`;
  const { code = '', fault } = await build(ADDRESS, place);
  if (fault) throw new Error(fault);
  return { code, address: ADDRESS + place };
}

/** Of several that start at once, all but one find the port taken and end by themselves. */
function startDetached(): void {
  const folder = `${root}.cache/look`;
  mkdirSync(folder, { recursive: true });
  const log = openSync(`${folder}/server.log`, 'a');
  spawn(process.execPath, [...tools.expo, 'start', '--offline', '--port', String(PORT)], {
    cwd: root,
    detached: true,
    stdio: ['ignore', log, log],
    env: { PLUMGROVE_DEPLOYMENT: 'deployment/local.ts', ...process.env, EXPO_NO_TYPESCRIPT_SETUP: '1' },
  }).unref();
}
