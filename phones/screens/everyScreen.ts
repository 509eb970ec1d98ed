import type { Browser } from 'playwright-core';
import type { Fault, World } from '../../cloud';
import { launch } from '../../e2e/chromium';
import type { Os } from '../../e2e/devices';
import type { Route } from '../../src/app/routes';
import { type BrowserLayout, browserLayout } from '../browserLayout';
import { differencesIn } from '../differences';
import type { Device, Way } from '../held';
import { Phone } from '../Phone';
import { dialogs } from './dialogs';
import { type Opening, screens } from './screens';

/** How a family meets the app. */
interface State {
  os: Os;
  windows: readonly (readonly [Device, Way])[];
  prepare?: (world: World) => void;
  /** What befalls all that is asked for once the home is there. */
  fault?: Omit<Fault, 'path'>;
}

const PEOPLE: Record<keyof typeof screens, string | undefined> = {
  signIn: undefined,
  parents: 'mum@plumgrove.test',
  lessons: 'mum@plumgrove.test',
  tools: 'mum@plumgrove.test',
  children: 'mei',
  teachers: 'teacher@plumgrove.test',
};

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
  async function look(phone: Phone, name: string): Promise<string[]> {
    const differences: string[] = [];
    for (const [device, way] of windows) {
      phone.turn(way, device);
      await phone.pass(500);
      const { window, views } = phone;
      const { seen } = views;
      for (const one of differencesIn(seen, await layOut(seen, window)))
        differences.push(`${name}, ${window.width}×${window.height}: ${one}`);
    }
    return differences;
  }

  test.each(Object.entries(screens))('the screens of %s', async (whose, ways) => {
    const phone = await begin(PEOPLE[whose as keyof typeof screens]);
    const { app } = phone;
    const home = app.state.currentScreen as 'KidHome';
    const differences: string[] = [];
    for (const [route, openings] of Object.entries(ways as Record<Route, Opening[]>))
      for (const { params, taps = [] } of openings) {
        app.open(route as Route, params);
        await phone.pass(1500);
        // Some greet with a question, which has its own turn.
        app.setState({ dialogs: [] });
        if (!fault) for (const name of taps) await phone.tap(name);
        differences.push(...(await look(phone, [route, ...taps].join(', '))));
        app.state.navigator?.navigate(home);
        await phone.pass(500);
      }
    expect(differences).toEqual([]);
  });

  // They ask for nothing.
  if (fault) return;
  test('the dialogs', async () => {
    const phone = await begin(PEOPLE.parents);
    const differences: string[] = [];
    for (const [id, [name, props]] of Object.entries(dialogs).entries()) {
      phone.app.setState({ dialogs: [{ name, props, id } as never] });
      await phone.pass(1000);
      differences.push(...(await look(phone, name)));
    }
    expect(differences).toEqual([]);
  });
}
