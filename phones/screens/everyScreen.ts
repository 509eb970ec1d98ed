import type { Browser } from 'playwright-core';
import type { Fault, World } from '../../cloud';
import { launch } from '../../e2e/chromium';
import type { Os } from '../../e2e/devices';
import { type BrowserLayout, browserLayout } from '../browserLayout';
import { differencesIn } from '../differences';
import type { Device, Way } from '../held';
import { Phone } from '../Phone';
import { openDialogs, openScreens, PEOPLE } from './opened';

/** How a family meets the app. */
interface State {
  os: Os;
  windows: readonly (readonly [Device, Way])[];
  prepare?: (world: World) => void;
  /** What befalls all that is asked for once the home is there. */
  fault?: Omit<Fault, 'path'>;
}

/** Opens each from the home, and holds that phones lay it out as browsers do, where everybody looks at it. */
export function everyScreen({ os, windows, prepare, fault }: State): void {
  let browser: Browser;
  let layOut: BrowserLayout;
  beforeAll(async () => {
    browser = await launch();
    layOut = await browserLayout(browser);
  });
  afterAll(() => browser.close());

  async function begin(as?: string): Promise<Phone> {
    const phone = new Phone({ os, device: windows[0]?.[0], as, language: 'english', hasGrownUp: true });
    prepare?.(phone.cloud.world);
    await phone.started();
    await phone.pass(3000);
    if (fault) phone.cloud.fail({ ...fault, path: /-service\// });
    return phone;
  }
  /** What each that is opened shows otherwise. */
  function looker(phone: Phone) {
    const differences: string[] = [];
    const look = async (name: string) => {
      for (const [device, way] of windows) {
        phone.turn(way, device);
        await phone.pass(500);
        const { window, views } = phone;
        const { seen } = views;
        for (const one of differencesIn(seen, await layOut(seen, window)))
          differences.push(`${name}, ${window.width}×${window.height}: ${one}`);
      }
    };
    return { look, differences };
  }

  test.each(Object.entries(PEOPLE))('the screens of %s', async (whose, as) => {
    const phone = await begin(as);
    const { look, differences } = looker(phone);
    await openScreens(phone, whose as keyof typeof PEOPLE, look, !fault);
    expect(differences).toEqual([]);
  });

  // They ask for nothing.
  if (fault) return;
  test('the dialogs', async () => {
    const phone = await begin(PEOPLE.parents);
    const { look, differences } = looker(phone);
    await openDialogs(phone, look);
    expect(differences).toEqual([]);
  });
}
