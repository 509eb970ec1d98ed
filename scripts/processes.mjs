import { spawn } from 'node:child_process';
import { mkdirSync, readdirSync, symlinkSync } from 'node:fs';
import { createServer } from 'node:net';
import { join } from 'node:path';
import { fileURLToPath } from 'node:url';

export const root = fileURLToPath(new URL('..', import.meta.url));

/** What follows `node` on the command line to run each of the project's tools. */
export const tools = {
  biome: ['node_modules/@biomejs/biome/bin/biome'],
  cloud: ['--import', 'tsx', 'cloud/main.ts'],
  expo: ['node_modules/expo/bin/cli'],
  jest: ['node_modules/jest/bin/jest.js'],
  tsc: ['node_modules/typescript/bin/tsc'],
};
const running = new Set();

/** Starts a tool that ends when this process does. */
export function start(tool, args, env = {}) {
  const child = spawn(process.execPath, [...tools[tool], ...args], {
    cwd: root,
    env: { PLUMGROVE_DEPLOYMENT: 'deployment/local.ts', ...process.env, ...env },
    stdio: ['ignore', 'pipe', 'pipe'],
  });
  running.add(child);
  child.once('exit', () => running.delete(child));
  return child;
}

/** Runs a tool to its end and tells whether it went well and all that it printed. */
export function run(tool, args, env) {
  return new Promise((ended) => {
    const child = start(tool, args, { ...env, NO_COLOR: '1', FORCE_COLOR: undefined });
    let output = '';
    for (const stream of [child.stdout, child.stderr]) {
      stream.setEncoding('utf8').on('data', (text) => {
        output += text;
      });
    }
    child.once('close', (code) => ended({ ok: code === 0, output }));
  });
}

/** Builds the app for one platform into a folder. */
export const exportBundle = (platform, folder, ...how) =>
  run('expo', ['export', '--platform', platform, '--output-dir', folder, ...how], {
    CI: '1',
    EXPO_OFFLINE: '1',
  });

/** Makes the native projects for phones in a folder of their own, where the rest of the project is only linked to. */
export function makeNativeProjects(folder) {
  mkdirSync(folder);
  for (const name of readdirSync(root))
    if (!['.git', 'android', 'ios'].includes(name)) symlinkSync(join(root, name), join(folder, name));
  return run('expo', ['prebuild', folder, '--no-install'], { CI: '1', EXPO_OFFLINE: '1' });
}

process.once('exit', () => {
  for (const child of running) child.kill();
});
for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP']) process.once(signal, () => process.exit());

/** The wished port, or the next one that nobody uses. */
export function freePort(wished) {
  return new Promise((found) => {
    const probe = createServer();
    probe.once('error', () => found(freePort(wished + 1)));
    probe.listen(wished, () => probe.close(() => found(wished)));
  });
}
