import { execFile } from 'node:child_process';
import { devNull } from 'node:os';
import { promisify } from 'node:util';
import { bundleFor } from './bundles';

const FOLDERS: Partial<Record<NodeJS.Platform, string>> = { darwin: 'osx-bin', win32: 'win64-bin' };
const compiler = `node_modules/hermes-compiler/hermesc/${FOLDERS[process.platform] ?? 'linux64-bin'}/hermesc`;

test.each(['android', 'ios'] as const)('the engine of phones understands the bundle for %s', async (os) => {
  await promisify(execFile)(compiler, ['-O0', '-w', '-emit-binary', '-out', devNull, bundleFor(os)]);
});
