import { mkdirSync } from 'node:fs';
import { parseArgs } from 'node:util';
import type { Language } from '../deployment/types';
import { launch } from '../e2e/chromium';
import { deviceNames, type Os } from '../e2e/devices';
import type { Route } from '../src/app/routes';
import { ensureChromium } from './chromium.mjs';
import { lookInBrowser } from './looking/inBrowser';
import { lookOnPhones, phoneNames } from './looking/onPhones';

const USAGE = `Takes pictures of the app, and names what doesn't fit:
  npm run look -- [Route] [--params '{"id":"7"}'] [--as mum@plumgrove.test] [--tap 'a text'] [--tap …]
                  [--device ${deviceNames.join(',')}] [--os ios|android]
                  [--language zh|cn|english] [--letters 135] [--out folder]
  npm run look -- --script file.ts    whose default function is given (page, shot, app)

Phones lay out and draw otherwise than browsers. This draws what they show:
  npm run look -- [Route] --phone ios|android    and the rest as above
                  [--device ${phoneNames.join(',')}]
  npm run look -- --phone ios --script file.ts    whose default function is given (phone, shot)
The first time, the app for phones takes a minute or more to make. After that a server keeps it, and makes anew only
what has changed.`;

const { values: flags, positionals } = parseArgs({
  allowPositionals: true,
  options: {
    as: { type: 'string' },
    device: { type: 'string' },
    help: { type: 'boolean' },
    language: { type: 'string' },
    letters: { type: 'string', default: '100' },
    os: { type: 'string' },
    out: { type: 'string', default: '.cache/look' },
    params: { type: 'string', default: '{}' },
    phone: { type: 'string' },
    script: { type: 'string' },
    tap: { type: 'string', multiple: true, default: [] },
  },
});

async function look(): Promise<void> {
  const names: string[] = flags.phone ? phoneNames : deviceNames;
  const devices = flags.device?.split(',') ?? names;
  const os = (flags.phone ?? flags.os) as Os | undefined;
  if (!devices.every((device) => names.includes(device)) || !['ios', 'android', undefined].includes(os))
    throw new Error(USAGE);
  const browser = await launch(await ensureChromium());
  mkdirSync(flags.out, { recursive: true });
  const lookThere = flags.phone ? lookOnPhones : lookInBrowser;
  await lookThere(browser, {
    devices,
    os,
    as: flags.as,
    language: flags.language as Language,
    letters: Number(flags.letters),
    route: positionals[0] as Route,
    params: JSON.parse(flags.params),
    taps: flags.tap,
    script: flags.script,
    folder: flags.out,
  }).finally(() => browser.close());
}

if (flags.help) console.log(USAGE);
else
  look().catch((error) => {
    console.error(error.message);
    process.exitCode = 1;
  });
