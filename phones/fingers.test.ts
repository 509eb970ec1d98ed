import { Fingers } from './Fingers';
import { Phone } from './Phone';
import { middleOf, type Place } from './places';
import { nameOf } from './view';

/** Phones end a touch as soon as any finger is lifted. */
describe.each(['android', 'ios'] as const)('on %s', (os) => {
  async function open(as = 'mum@plumgrove.test') {
    const phone = new Phone({ os, as, language: 'english', hasGrownUp: true });
    await phone.started();
    await phone.pass(1000);
    const find = (is: (place: Place) => boolean) => phone.views.inPlace.findLast(is) as Place;
    const called = (name: string | RegExp) => find(({ view }) => nameOf(view).search(name) === 0);
    return { phone, find, called, fingers: new Fingers(phone) };
  }

  test('a line goes on though the heel of the hand is lifted', async () => {
    const { phone, fingers } = await open();
    phone.app.open('DragAndDrop');
    await phone.see('Sketchboard');
    await phone.pass(1000);
    const lines = () => [...phone.views.all()].filter(({ props }) => props.propList && props.strokeLinecap);
    const before = lines().length;
    await fingers.put('heel', 200, 450);
    await fingers.put('finger', 150, 250);
    await fingers.drag({ finger: [50, 0] });
    await fingers.lift('heel');
    await fingers.drag({ finger: [0, 50] });
    await fingers.lift('finger');
    const [line, ...others] = lines().slice(before);
    const turns = String(line?.props.d).split(/[MQL]/).length;
    expect([turns > 20, others]).toEqual([true, []]);
  });

  test('a picture that two fingers have drawn closer stays so, and can then be moved by one', async () => {
    const { phone, find, fingers } = await open();
    phone.app.open('ImageViewerWithDownload', { imageUrl: 'http://cloud/a.png' });
    await phone.pass(2000);
    const box = () => find(({ view }) => /Image/.test(view.kind)).box;
    const widthOf = ({ left, right }: Place['box']) => Math.round(right - left);
    const before = widthOf(box());
    await fingers.put('thumb', 170, 400);
    await fingers.put('finger', 220, 400);
    await fingers.drag({ thumb: [-50, 0], finger: [50, 0] });
    await fingers.lift('thumb');
    await fingers.drag({ finger: [2, 0] });
    await fingers.lift('finger');
    await phone.pass(500);
    const closer = box();
    await fingers.put('finger', 200, 400);
    await fingers.drag({ finger: [-40, 0] });
    expect([widthOf(closer), widthOf(box())]).toEqual([3 * before, 3 * before]);
    expect(closer.left - box().left).toBeGreaterThan(30);
  });

  test('a card on which a thumb rests doesn’t open when another finger taps the next', async () => {
    const { phone, called, fingers } = await open();
    const [[x, y], other] = [/^1\. Frog/, /^2\. Rabbit/].map((name) => middleOf(called(name).seen));
    const tap = async () => {
      await fingers.put('finger', ...other);
      await fingers.lift('finger');
      await phone.pass(1000);
      return phone.app.state.currentScreen;
    };
    await fingers.put('thumb', x, y);
    expect(await tap()).toBe('KidHome');
    // Android tells the card below the thumb of this one, too.
    if (os === 'android') expect(await tap()).toBe('KidHome');
  });

  test('the teacher’s stars on a work leave it the taps', async () => {
    const { phone, called, fingers } = await open('mei');
    const frog = [...phone.cloud.world.resources.values()].find(
      ({ type, unit }) => type === 'trekway' && unit?.topic === 'frog',
    );
    const lesson = { region: 'hk', rsLanguage: 'english', gradeType: 'k2', userAccType: 'student' };
    phone.app.open('WayfindSharing', { ...lesson, resourceId: frog?.id });
    await phone.see('Comment');
    await phone.pass(1000);
    const { right, bottom } = called('Open the work').seen;
    await fingers.put('finger', right - 10, bottom - 10);
    await fingers.lift('finger');
    await phone.pass(1000);
    expect(phone.app.state.currentScreen).toBe('ImageViewerWithDownload');
  });

  test('a slider follows its own finger, whatever another one taps', async () => {
    const { phone, called, fingers } = await open();
    phone.app.setState({ dialogs: [{ id: 1, name: 'PlayTimeSetting', props: {} }] });
    await phone.see('Watching Timer Setup');
    await phone.pass(1000);
    const slider = () => called(/^Watching Timer Setup/);
    const minutes = () =>
      Number.parseFloat((slider().view.props.accessibilityValue as { text: string }).text);
    const [x, y] = middleOf(slider().box);
    await fingers.put('finger', x, y);
    await fingers.put('other', x, y - 100);
    await fingers.lift('other');
    const before = minutes();
    await fingers.drag({ finger: [30, 0] });
    expect(minutes()).toBeGreaterThan(before);
  });
});
