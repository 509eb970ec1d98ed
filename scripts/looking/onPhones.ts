/*
 * Runs the app's phone bundle in simulated phones and draws their views with a browser's help. For
 * each wished name it holds the clock, makes a phone and a camera, lets the script take its
 * pictures, and puts all away again before the next.
 */
import path from 'node:path';
import type { Browser } from 'playwright-core';
import { clock } from '../../phones/clock';
import { Camera } from '../../phones/drawing/Camera';
import { type Device, devices, type Way } from '../../phones/held';
import { loadEngine } from '../../phones/layOut';
import { misfitsIn } from '../../phones/misfits';
import { Phone } from '../../phones/Phone';
import { phoneBundle } from '../devServer';
import { openAndTap, type Shot, scriptIn, tell, type Wish } from './wish';

type Script = (phone: Phone, shot: Shot) => Promise<void>;

/** Each phone and tablet, held upright and across. */
export const phoneNames = devices.flatMap((device) => [device, `${device}Across`]);
/**
 * "tabletAcross" becomes the device "tablet", held "across".
 */
const heldAs = (name: string): { device: Device; way: Way } => ({
  device: name.replace('Across', '') as Device,
  way: name.endsWith('Across') ? 'across' : 'upright',
});

/**
 * Escapes what has a meaning in patterns, so that "1. " finds a dot and not just any character.
 */
const holding = (text: string): RegExp => new RegExp(text.replace(/[\\^$.*+?()[\]{}|]/g, '\\$&'));
/**
 * Gives a phone the three functions that openAndTap needs.
 */
const inHand = (phone: Phone) => ({
  started: phone.started,
  open: async (...screen: Parameters<Phone['app']['open']>) => phone.app.open(...screen),
  tap: (text: string) => phone.tap(holding(text)),
});

/** Draws what phones show. They are looked at one after the other, since they share a clock. */
export async function lookOnPhones(browser: Browser, wish: Wish): Promise<void> {
  const { os, as, language, folder } = wish;
  const script: Script = wish.script
    ? await scriptIn(wish.script)
    : (phone, shot) => openAndTap(inHand(phone), wish, shot);
  const bundle = await phoneBundle(os);
  await loadEngine();
  for (const name of wish.devices) {
    // Held before the phone is made, and released in the finally below even if the script fails,
    // for the next phone uses the same clock.
    clock.hold();
    // The wish gives letters in percent, the phone wants a factor: 130 becomes 1.3.
    const phone = new Phone({
      ...{ os, as, language, bundle, ...heldAs(name) },
      ...{ letters: wish.letters / 100, hasGrownUp: true, isExpoGo: false },
    });
    const camera = new Camera(browser, phone);
    const take = async (screen: string) => {
      // Moves the phone two seconds on, so that what is under way can finish before the picture.
      await phone.pass(2000);
      const file = path.join(folder, `${screen}-${os}-${name}.png`);
      await camera.take(file);
      tell(file, misfitsIn(phone.views.inPlace, phone.window));
    };
    try {
      await script(phone, take);
    } finally {
      for (const complaint of phone.complaints) console.log(`${name}: ${complaint}`);
      await camera.putAway();
      clock.release();
    }
  }
}
