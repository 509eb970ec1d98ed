import type { Browser } from 'playwright-core';
import type { Fault, World } from '../../cloud';
import type { Language } from '../../deployment/types';
import { launch } from '../../e2e/chromium';
import type { Os } from '../../e2e/devices';
import { type BrowserLayout, browserLayout } from '../browserLayout';
import { differencesIn } from '../differences';
import type { Device, Way } from '../held';
import { misfitsIn } from '../misfits';
import { Phone } from '../Phone';
import { unreadableIn } from '../unreadable';
import { openDialogs, openScreens, PEOPLE, type Whose } from './opened';
import { screens } from './screens';

/** How a family meets the app. */
interface State {
  os: Os;
  windows: readonly (readonly [Device, Way])[];
  /** How many times as large as usual. Where they are, only what can't be read or tapped counts. */
  letters?: number;
  language?: Language;
  prepare?: (world: World) => void;
  /** What befalls all that is asked for once the home is there. */
  fault?: Omit<Fault, 'path'>;
}

/** Opens each from the home, and holds that all can be read and tapped, and that phones lay it out as browsers do. */
export function everyScreen({ os, windows, letters, language = 'english', prepare, fault }: State): void {
  let browser: Browser | undefined;
  let layOut: BrowserLayout | undefined;
  beforeAll(async () => {
    if (letters) return;
    browser = await launch();
    layOut = await browserLayout(browser);
  });
  afterAll(() => browser?.close());

  async function begin(as?: string): Promise<Phone> {
    const phone = new Phone({ os, device: windows[0]?.[0], as, letters, language, hasGrownUp: true });
    prepare?.(phone.cloud.world);
    await phone.started();
    await phone.pass(3000);
    if (fault) phone.cloud.fail({ ...fault, path: /-service\// });
    return phone;
  }
  /** What is wrong with each that is opened. */
  function looker(phone: Phone) {
    const faults: string[] = [];
    const look = async (name: string, open?: () => void) => {
      for (const [device, way] of windows) {
        phone.turn(way, device);
        open?.();
        await phone.pass(open ? 1000 : 500);
        const { window, views } = phone;
        const { seen, inPlace } = views;
        const found = [
          ...misfitsIn(inPlace, window),
          ...unreadableIn(inPlace, window),
          ...(layOut ? differencesIn(seen, await layOut(seen, window)) : []),
        ];
        faults.push(...found.map((fault) => `${name}, ${window.width}×${window.height}: ${fault}`));
      }
    };
    return { look, faults };
  }

  test.each(Object.entries(PEOPLE))('the screens of %s', async (whose, as) => {
    const phone = await begin(as);
    const { look, faults } = looker(phone);
    await openScreens(phone, screens[whose as Whose], look, !fault && !letters);
    expect(faults).toEqual([]);
  });

  // They ask for nothing.
  if (fault) return;
  test('the dialogs', async () => {
    const phone = await begin(PEOPLE.parents);
    const { look, faults } = looker(phone);
    await openDialogs(phone, look);
    expect(faults).toEqual([]);
  });
}
