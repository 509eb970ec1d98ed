import type { Device } from './held';
import { misfitsIn } from './misfits';
import { Phone } from './Phone';
import { screens } from './screens/screens';

/** In how large a window each screen is looked at; the last is the one that the walk goes on in. */
const SIZES = {
  phone: ['phone360', 'phone320', 'phone'],
  tablet: ['half', 'tablet'],
} as const satisfies Partial<Record<Device, Device[]>>;

/** Walks through the app, and notes on each screen, in each window and held both ways, what can't be tapped. */
class Walk {
  readonly misfits: string[] = [];

  constructor(readonly phone: Phone) {}

  async tap(...names: (string | RegExp)[]): Promise<void> {
    for (const name of names) await this.phone.tap(name);
  }
  async look(screen: string): Promise<void> {
    const { phone } = this;
    const turns = SIZES[phone.isTablet ? 'tablet' : 'phone'].flatMap((size) =>
      (['across', 'upright'] as const).map((way) => ({ way, size })),
    );
    for (const { way, size } of turns) {
      phone.turn(way, size);
      // Until a film has filled the window, or left it.
      await phone.pass(1500);
      const { width, height } = phone.window;
      this.misfits.push(
        ...misfitsIn(phone.views.inPlace, phone.window).map(
          (misfit) => `${screen}, ${width}×${height}: ${misfit}`,
        ),
      );
    }
  }
}

const devices: Device[] = ['phone', 'tablet'];
describe.each(['android', 'ios'] as const)('on %s', (os) => {
  describe.each(devices)('everything on a %s can be tapped', (device) => {
    const open = (as: string) =>
      new Walk(new Phone({ os, device, as, language: 'english', hasGrownUp: true }));

    test('by parents', async () => {
      const walk = open('mum@plumgrove.test');
      await walk.phone.see('Our lessons');
      await walk.look('the home');
      await walk.tap('Change family member');
      await walk.look('a dialog');
      await walk.tap('Close', 'Plum Explorers', /^1\. Frog/, 'ENGLISH', 'Close');
      await walk.look('a unit');
      await walk.tap(/Animation/, 'Pause');
      await walk.look('a film');
      walk.phone.app.open('DragAndDrop');
      await walk.phone.see('Sketchboard');
      await walk.look('the drawing board');
      walk.phone.app.open('CantoneseOperaInfo', screens.lessons.CantoneseOperaInfo?.[0]?.params);
      await walk.phone.see('Little opera');
      await walk.look('an opera');
      walk.phone.app.open('Setting');
      await walk.tap(/^Interface Language/);
      await walk.look('a sheet');
      expect(walk.misfits).toEqual([]);
    });

    test('by children', async () => {
      const walk = open('mei');
      await walk.phone.see('Our lessons');
      walk.phone.app.open('ChildHome');
      await walk.tap('Close');
      await walk.look('the child’s home');
      await walk.tap('Plum Explorers', 'Frog', 'Show the buttons');
      await walk.look('the child’s player');
      expect(walk.misfits).toEqual([]);
    });

    test('by teachers', async () => {
      const walk = open('teacher@plumgrove.test');
      await walk.phone.see('Our lessons');
      await walk.tap('Menu', /^Homework Marking/, /^1\. Frog.*Not Marked/);
      await walk.look('the works of a class');
      await walk.tap(/, Not Marked$/);
      await walk.look('a work');
      expect(walk.misfits).toEqual([]);
    });
  });
});
