import { answerSum } from './answerSum';
import { dimensionsOf } from './held';
import { Phone } from './Phone';
import { isHeard } from './places';
import { isButton, nameOf } from './view';

test('an iPad that keeps its camera from two apps at once says how a code can be scanned', async () => {
  const as = 'mum@plumgrove.test';
  const phone = new Phone({ os: 'ios', device: 'half', as, language: 'english', hasGrownUp: true });
  await phone.see('Our lessons');
  phone.app.open('QRCodeCamera');
  await phone.see('Nothing to see? Open PlumGrove in full screen.');
});

test('the buttons by which an iPad moves its windows lie over none of the app’s', async () => {
  const as = 'mum@plumgrove.test';
  const phone = new Phone({ os: 'ios', device: 'half', as, language: 'english', hasGrownUp: true });
  await phone.see('Our lessons');
  const corner = phone.views.inPlace.filter(
    ({ view, seen }) => isButton(view) && seen.left < 80 && seen.top < 40 && seen.bottom > seen.top,
  );
  expect(corner.map(({ view }) => nameOf(view))).toEqual([]);
});

/** What browsers forgive and phones don't. */
describe.each(['android', 'ios'] as const)('on %s', (os) => {
  const open = async (as = 'mum@plumgrove.test') => {
    const phone = new Phone({ os, as, language: 'english', hasGrownUp: true });
    await phone.see('Our lessons');
    return phone;
  };

  test('the button above a work leads back to the wall', async () => {
    const phone = await open();
    phone.app.open('Showcase');
    await phone.tap(/^Tin, Songs for the moon/);
    await phone.tap('Back');
    expect(phone.app.state.currentScreen).toBe('Showcase');
  });

  test('what lies behind a panel is neither read aloud nor tapped by whoever listens', async () => {
    const phone = await open('teacher@plumgrove.test');
    const heard = () =>
      phone.views.inPlace.filter((place) => /, Not Marked$/.test(nameOf(place.view)) && isHeard(place))
        .length;
    await phone.tap('Menu');
    await phone.tap(/^Homework Marking/);
    await phone.tap(/^1\. Frog.*Not Marked/);
    await phone.see('Not Marked');
    const before = heard();
    expect(before).toBeGreaterThan(1);
    await phone.tap(/, Not Marked$/);
    await phone.pass(1000);
    expect(heard()).toBe(0);
    await phone.tap('Close');
    await phone.pass(1000);
    expect(heard()).toBe(before);
  });

  test('whoever listens is led into the window that opens', async () => {
    const phone = await open('mei');
    phone.app.open('Setting');
    await phone.tap(/^Interface Mode/);
    await phone.pass(1000);
    // On newer Android phones nothing else leads anywhere.
    const ledTo = phone.views.heard.map(({ view, event }) => [event, nameOf(view)]);
    expect(ledTo).toEqual([['focus', 'Screen Time']]);
  });

  test('names have more room as soon as somebody has the phone write larger', async () => {
    const phone = await open('mei');
    phone.app.open('ChildHome');
    await phone.tap('Close');
    const room = () => {
      const { left, right } =
        phone.views.inPlace.find((place) => nameOf(place.view) === 'Summer week' && isHeard(place))?.box ??
        {};
      return Number(right) - Number(left);
    };
    const before = room();
    phone.tell('didUpdateDimensions', dimensionsOf({ ...phone.window, letters: 2 }));
    await phone.pass(500);
    expect(room()).toBeGreaterThan(1.5 * before);
  });

  test('a child’s friends hop only while they can be seen', async () => {
    const phone = await open('mei');
    const { motion } = phone.views;
    phone.app.open('ChildHome');
    await phone.tap('Close');
    await phone.pass(8000);
    expect(motion.isMoving).toBe(true);
    phone.app.open('ImageViewerWithDownload', { imageUrl: 'http://cloud/media/photos/a.jpg' });
    await phone.pass(5000);
    expect(motion.isMoving).toBe(false);
    phone.app.state.navigator?.goBack();
    await phone.pass(1000);
    expect(motion.isMoving).toBe(true);
  });

  test('the home stands where it was once a child has been on its own side', async () => {
    const phone = await open('mei');
    const place = () => phone.views.inPlace.find(({ view }) => nameOf(view) === 'Our lessons')?.box;
    const before = place();
    phone.app.open('Setting');
    await phone.tap(/^Interface Mode/);
    await phone.tap('Close');
    await phone.tap('Parent Menu');
    await phone.tap('Parent-Child Mode');
    await answerSum(phone);
    await phone.see('Our lessons');
    await phone.pass(2000);
    expect(place()).toEqual(before);
  });
});
