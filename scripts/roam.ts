import { parseArgs } from 'node:util';
import type { Os } from '../e2e/devices';
import type { Bundle } from '../phones/bundles';
import { clock } from '../phones/clock';
import { loadEngine } from '../phones/layOut';
import { roam, STEPS } from '../phones/roaming/roam';
import { settingOf, written } from '../phones/roaming/setting';
import { phoneBundle } from './devServer';

const USAGE = `Somebody does anything at random on drawn phones, and this says what didn't hold:
  npm run roam                      one walk after the other, until you end it
  npm run roam -- --minutes 10      for so long
  npm run roam -- --seed 17         that walk once more, step by step
  [--steps ${STEPS}]                      how long each is
Each seed is another person, on another phone. A server that makes the app for phones stays, as for \`npm run look\`.`;

const { values: flags } = parseArgs({
  options: {
    help: { type: 'boolean' },
    minutes: { type: 'string', default: 'Infinity' },
    seed: { type: 'string' },
    steps: { type: 'string', default: `${STEPS}` },
  },
});

/** What the app has left to itself. */
const lost: Error[] = [];
process.on('unhandledRejection', (error: Error) => lost.push(error));

async function walk(seed: number, bundles: Record<Os, Bundle>, tell?: (step: string) => void) {
  const setting = settingOf(seed);
  clock.hold();
  const fault = await roam({ setting, steps: Number(flags.steps), bundle: bundles[setting.os], tell });
  clock.release();
  const faults = [
    fault,
    ...lost.splice(0).map(({ stack }) => `Nobody caught ${stack}\n  ${written(setting)}`),
  ];
  const found = faults.filter(Boolean);
  if (found.length) process.exitCode = 1;
  console.log(found.join('\n') || `✓ ${written(setting)}`);
}

async function walkOn(): Promise<void> {
  const bundles = { ios: await phoneBundle('ios'), android: await phoneBundle('android') };
  await loadEngine();
  if (flags.seed) return walk(Number(flags.seed), bundles, console.log);
  const end = Date.now() + Number(flags.minutes) * 60_000;
  for (let seed = Math.floor(Date.now() / 1000); Date.now() < end; seed++) await walk(seed, bundles);
}

if (flags.help) console.log(USAGE);
else
  walkOn().then(
    () => process.exit(),
    (error) => {
      console.error(error);
      process.exit(1);
    },
  );
