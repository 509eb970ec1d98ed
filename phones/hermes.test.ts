import { execFile } from 'node:child_process';
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import path from 'node:path';
import { promisify } from 'node:util';
import { fileFor } from './bundles';

const FOLDERS: Partial<Record<NodeJS.Platform, string>> = { darwin: 'osx-bin', win32: 'win64-bin' };
const compiler = `node_modules/hermes-compiler/hermesc/${FOLDERS[process.platform] ?? 'linux64-bin'}/hermesc`;

test.each(['android', 'ios'] as const)('the engine of phones understands the bundle for %s', async (os) => {
  // It replaces what it writes to: for whoever may, also the device that swallows everything.
  const folder = mkdtempSync(path.join(tmpdir(), 'hermes-'));
  const made = ['-emit-binary', '-out', path.join(folder, 'made')];
  await promisify(execFile)(compiler, ['-O0', '-w', ...made, fileFor(os)]).finally(() =>
    rmSync(folder, { recursive: true }),
  );
});
