/*
 * Photographs the app in a browser, on all wished devices at once, each with its own page of the
 * shared development server. A script takes the pictures through the shot function it is given,
 * and each is listed with what doesn't fit.
 */
import path from 'node:path';
import { setTimeout as pause } from 'node:timers/promises';
import type { Browser, Page } from 'playwright-core';
import { AppPage } from '../../e2e/AppPage';
import type { DeviceName } from '../../e2e/devices';
import { misfitsOn } from '../../e2e/misfits';
import { devServer } from '../devServer';
import { openAndTap, type Shot, scriptIn, tell, type Wish } from './wish';

type Script = (page: Page, shot: Shot, app: AppPage) => Promise<void>;

export async function lookInBrowser(browser: Browser, wish: Wish): Promise<void> {
  const { devices, os, as, language, letters, folder } = wish;
  // A wished file replaces the usual way of opening a screen, tapping and taking one picture.
  const script: Script = wish.script
    ? await scriptIn(wish.script)
    : (_page, shot, app) => openAndTap(app, wish, shot);
  const site = await devServer();
  await Promise.all(
    devices.map(async (name) => {
      const device = name as DeviceName;
      const app = await AppPage.open(browser, site, { as, os, language, letters, device, clock: true });
      try {
        await script(app.page, (name) => take(app, path.join(folder, `${name}-${device}.png`)), app);
      } finally {
        // Errors of the page are told even when the script fails, as they may be the reason.
        for (const error of app.errors) console.log(`${device}: ${error}`);
        await app.close();
      }
    }),
  );
}

async function take(app: AppPage, file: string): Promise<void> {
  await app.settle();
  // Pictures are unpacked in real time.
  await pause(400);
  await app.page.screenshot({ path: file });
  tell(file, await misfitsOn(app.page));
}
