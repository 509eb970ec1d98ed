import { mkdirSync } from 'node:fs';
import path from 'node:path';
import { setTimeout as pause } from 'node:timers/promises';
import { pathToFileURL } from 'node:url';
import { parseArgs } from 'node:util';
import type { Page } from 'playwright-core';
import type { Language } from '../deployment/types';
import { AppPage } from '../e2e/AppPage';
import { launch } from '../e2e/chromium';
import { type DeviceName, deviceNames, type Os } from '../e2e/devices';
import { misfitsOn } from '../e2e/misfits';
import type { Route } from '../src/app/routes';
import { ensureChromium } from './chromium.mjs';
import { devServer } from './devServer';

const USAGE = `Takes pictures of the app, and names what doesn't fit:
  npm run look -- [Route] [--params '{"id":"7"}'] [--as mum@plumgrove.test] [--tap 'a text'] [--tap …]
                  [--device ${deviceNames.join(',')}] [--os ios|android]
                  [--language zh|cn|english] [--letters 135] [--out folder]
  npm run look -- --script file.ts    whose default function is given (page, shot, app)`;

type Script = (page: Page, shot: (name: string) => Promise<void>, app: AppPage) => Promise<void>;

const { values: flags, positionals } = parseArgs({
  allowPositionals: true,
  options: {
    as: { type: 'string' },
    device: { type: 'string', default: deviceNames.join() },
    help: { type: 'boolean' },
    language: { type: 'string' },
    letters: { type: 'string', default: '100' },
    os: { type: 'string' },
    out: { type: 'string', default: '.cache/look' },
    params: { type: 'string', default: '{}' },
    script: { type: 'string' },
    tap: { type: 'string', multiple: true, default: [] },
  },
});
const [route] = positionals;
const chosen = {
  as: flags.as,
  os: flags.os as Os,
  language: flags.language as Language,
  letters: Number(flags.letters),
};

const openRoute: Script = async (_page, shot, app) => {
  if (route) await app.open(route as Route, JSON.parse(flags.params));
  else await app.started();
  for (const text of flags.tap) await app.tap(text);
  await shot(route ?? 'start');
};

async function look(): Promise<void> {
  const devices = flags.device.split(',') as DeviceName[];
  if (!devices.every((device) => deviceNames.includes(device))) throw new Error(USAGE);
  const script: Script = flags.script
    ? (await import(pathToFileURL(path.resolve(flags.script)).href)).default
    : openRoute;
  const site = await devServer();
  const browser = await launch(await ensureChromium());
  mkdirSync(flags.out, { recursive: true });
  const lookOn = async (device: DeviceName) => {
    const app = await AppPage.open(browser, site, { ...chosen, device, clock: true });
    try {
      await script(app.page, (name) => take(app, `${name}-${device}`), app);
    } finally {
      for (const error of app.errors) console.log(`${device}: ${error}`);
      await app.close();
    }
  };
  await Promise.all(devices.map(lookOn)).finally(() => browser.close());
}

async function take(app: AppPage, name: string): Promise<void> {
  await app.settle();
  // Pictures are unpacked in real time.
  await pause(400);
  const file = path.join(flags.out, `${name}.png`);
  await app.page.screenshot({ path: file });
  console.log([file, ...(await misfitsOn(app.page))].join('\n  '));
}

if (flags.help) console.log(USAGE);
else
  look().catch((error) => {
    console.error(error.message);
    process.exitCode = 1;
  });
