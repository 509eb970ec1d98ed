import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { ensureChromium } from './chromium.mjs';
import { ensurePackages } from './packages.mjs';
import { exportBundle, makeNativeProjects, run } from './processes.mjs';

/** Each run has bundles of its own, so that several can run at once. */
const bundles = mkdtempSync(join(tmpdir(), 'plumgrove-'));
process.once('exit', () => rmSync(bundles, { recursive: true, force: true }));

const failedSteps = [];
const total = { passed: 0, failed: 0 };
process.exitCode = 1; // until everything has passed

/** Runs one thing that must hold, says how it went and adds up its tests. */
async function step(name, work) {
  const begun = Date.now();
  const { ok, output } = await work();
  const seconds = ((Date.now() - begun) / 1000).toFixed(1);
  console.log(`${ok ? '✓' : '✗'} ${name.padEnd(22)} ${seconds.padStart(6)} s`);
  const isRetried = output.includes('RETRY ERRORS');
  if (!ok || isRetried)
    console.log(`\n${isRetried ? 'Some of it was tried a second time.\n' : ''}${output.trim()}\n`);
  if (!ok) failedSteps.push(name);
  const { passed, failed } = countTests(output) ?? { passed: Number(ok), failed: 0 };
  total.passed += passed;
  total.failed += failed || Number(!ok);
  return ok;
}

/** What Jest's summary says; nothing for the other tools. A file that doesn't even load counts as a failed test. */
function countTests(output) {
  const summary = /^Test Suites: (.*)\nTests: (.*)$/m.exec(output);
  const count = (line, word) => Number(new RegExp(`(\\d+) ${word}`).exec(line)?.[1] ?? 0);
  return (
    summary && {
      passed: count(summary[2], 'passed'),
      failed: Math.max(count(summary[1], 'failed'), count(summary[2], 'failed')),
    }
  );
}

const bundle =
  (platform, ...how) =>
  () =>
    exportBundle(platform, join(bundles, platform), ...how);

const checks = () =>
  Promise.all([
    step('types', () => run('tsc', ['--noEmit'])),
    step('lint and format', () => run('biome', ['check'])),
    step('unit and screen tests', () => run('jest', ['--ci'])),
  ]);

async function journeys(names = []) {
  const env = { JOURNEYS: join(bundles, 'web'), CHROMIUM: await ensureChromium() };
  await step('journeys in a browser', () => run('jest', ['--ci', ...names], env));
}

/** What phones get, made and then tried without a phone. */
async function phones(names = []) {
  // As text, so that Node can run it.
  const text = ['--no-bytecode', '--no-minify'];
  const made = await Promise.all([
    step('bundle for Android', bundle('android', ...text)),
    step('bundle for iOS', bundle('ios', ...text)),
    step('native projects', () => makeNativeProjects(join(bundles, 'native'))),
  ]);
  // What web views show is laid out by a real browser.
  const env = { PHONES: bundles, CHROMIUM: await ensureChromium() };
  if (made.every(Boolean)) await step('phones', () => run('jest', ['--ci', ...names], env));
}

async function everything() {
  const [isBundled] = await Promise.all([
    step('bundle for browsers', bundle('web')),
    phones(),
    checks(),
    ensureChromium(),
  ]);
  // Journeys have the machine to themselves: what they wait for is what a user would wait for.
  if (isBundled) await journeys();
}

const [only, ...names] = process.argv.slice(2);
await ensurePackages();
if (only === '--checks') await checks();
else if (only === '--journeys') (await step('bundle for browsers', bundle('web'))) && (await journeys(names));
else if (only === '--phones') await phones(names);
else await everything();

if (failedSteps.length) console.log(`Failed: ${failedSteps.join(', ')}`);
else process.exitCode = 0;
console.log(`${total.passed} passed, ${total.failed} failed`);
