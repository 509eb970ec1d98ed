import { exec } from 'node:child_process';
import { readFileSync } from 'node:fs';
import { promisify } from 'node:util';
import { root } from './processes.mjs';

const OLDEST_NODE = [20, 19, 4];

/** Installs the packages that the lock file names, when one of them is missing or has another version. */
export async function ensurePackages() {
  if (isOlder(process.versions.node.split('.').map(Number), OLDEST_NODE)) {
    stop(`Node ${process.versions.node} is too old. Install Node ${OLDEST_NODE.join('.')} or newer.`);
  }
  if (isInstalled()) return;
  console.log('Installing the packages: a minute or two, this once…');
  await promisify(exec)('npm ci', { cwd: root, maxBuffer: 1e8 }).catch(({ stdout, stderr }) =>
    stop(
      /ENOTFOUND|EAI_AGAIN|ECONNREFUSED|ETIMEDOUT|ENETUNREACH/.test(stderr)
        ? 'The packages could not be fetched. Connect to the internet and try again.'
        : `${stdout}${stderr}\nThe packages could not be installed: the reason stands above.`,
    ),
  );
}

/** Ends the command with a word on what to do. */
export function stop(advice) {
  console.error(advice);
  process.exit(1);
}

function isOlder(version, wanted) {
  const differing = wanted.findIndex((number, place) => number !== version[place]);
  return differing >= 0 && version[differing] < wanted[differing];
}

function isInstalled() {
  const wanted = packagesOf('package-lock.json');
  const present = packagesOf('node_modules/.package-lock.json');
  return Object.entries(wanted).every(
    ([place, { version, optional }]) => !place || optional || present[place]?.version === version,
  );
}

function packagesOf(lockFile) {
  try {
    return JSON.parse(readFileSync(root + lockFile, 'utf8')).packages;
  } catch {
    return {};
  }
}
