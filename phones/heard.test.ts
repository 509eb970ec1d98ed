import { answerSum } from './answerSum';
import { Phone } from './Phone';
import { isHeard } from './places';
import { readerOn } from './reader';
import { isButton, nameOf, type View } from './view';

const heardOn = (phone: Phone) =>
  phone.views.inPlace
    .filter((place) => isButton(place.view) && isHeard(place))
    .map(({ view }) => nameOf(view));

/** For whoever has the screen read aloud. */
describe.each(['android', 'ios'] as const)('on %s', (os) => {
  const open = (as?: string) => new Phone({ os, as, language: 'english', hasGrownUp: true, hasReader: true });

  test('the same mistake is told each time', async () => {
    const phone = open();
    await phone.see('Login');
    const write = (name: string, text: string) => {
      const field = phone.views.inPlace.find(
        ({ view }) => nameOf(view) === name && /TextInput/.test(view.kind),
      )?.view;
      phone.views.send(field as never, 'topChange', { text, eventCount: 1 });
    };
    write('ZOA Account ID/Email/Cell Phone Number', 'mum@plumgrove.test');
    write('Password', 'plum123');
    await phone.pass(500);
    for (let times = 1; times <= 2; times++) {
      await phone.tap('Login');
      await phone.pass(2000);
    }
    const [mistake] = phone.said.slice(-1);
    expect(phone.said.filter((words) => words === mistake)).toHaveLength(2);
  });

  test('a wrong answer to the question for grown-ups is told, and then the next sum', async () => {
    const phone = open('mei');
    await phone.see('Our lessons');
    phone.app.open('ChildHome');
    for (const name of ['Close', 'Parent Menu', 'Parent-Child Mode']) await phone.tap(name);
    await phone.see('Parental Identification');
    for (const digit of '99') await phone.tap(digit);
    await phone.pass(2000);
    const sum = [...phone.views.all()]
      .map(({ props }) => String(props.text))
      .find((text) => / x /.test(text));
    expect(phone.said.slice(-2)).toEqual([
      expect.stringMatching(/ncorrect/),
      expect.stringContaining(`${sum?.match(/\d+/g)?.join(' times ')}`),
    ]);
  });

  test('a screen is named whenever it comes into view, and below a question once that is answered', async () => {
    const phone = open('mum@plumgrove.test');
    await phone.see('Our lessons');
    await phone.pass(1000);
    phone.app.open('Showcase');
    await phone.pass(1500);
    await phone.tap('Back');
    await phone.pass(1000);
    expect(phone.said).toEqual(['Courses', 'Showcase', 'Courses']);
    phone.app.setState({ dialogs: [{ id: 1, name: 'PlayTimeSetting', props: {} } as never] });
    await phone.pass(1000);
    phone.app.open('Support');
    await phone.pass(2000);
    expect(phone.said).toHaveLength(3);
    await phone.tap('Close');
    await phone.pass(1000);
    expect(phone.said.slice(3)).toEqual(['Support']);
  });

  test('a live lesson can be entered, though its description lies in its middle', async () => {
    const phone = open('mum@plumgrove.test');
    await phone.see('Our lessons');
    phone.app.open('ZoomList');
    await phone.see('Enter Classroom');
    const lesson = readerOn(phone).stops.find(({ name }) => /Bring a crayon.*Enter Classroom/.test(name));
    // Neither reader touches the display: it says what it has been told to do.
    phone.views.send(lesson?.place.view as View, os === 'ios' ? 'topAccessibilityTap' : 'topClick');
    await answerSum(phone);
    await phone.pass(1000);
    expect(phone.links).toEqual([expect.stringContaining('/join?')]);
  });

  test('one cross closes a menu', async () => {
    const phone = open('mum@plumgrove.test');
    await phone.see('Our lessons');
    await phone.tap('Menu');
    await phone.pass(1000);
    expect(heardOn(phone).filter((name) => name === 'Close')).toHaveLength(1);
    await phone.tap('Close');
    await phone.pass(1000);
    expect(heardOn(phone)).toContain('Menu');
  });

  test('the buttons of a film stay', async () => {
    const phone = open('lok');
    await phone.see('SELECT CATEGORY');
    for (const name of ['Plum Explorers', /^1\. Frog/, 'ENGLISH', 'Close', /Animation/])
      await phone.tap(name);
    await phone.pass(8000);
    expect(heardOn(phone)).toContain('Pause');
  });

  test('the end of a child’s film is told, and nothing is found below what can be done then', async () => {
    const phone = open('lok');
    await phone.see('SELECT CATEGORY');
    phone.app.open('ChildHome');
    for (const name of ['Close', 'Plum Explorers', 'Frog']) await phone.tap(name);
    await phone.see('Watch Again');
    await phone.pass(1000);
    expect(phone.views.heard.map(({ view }) => nameOf(view))).toContain('The video is over');
    expect(heardOn(phone)).toContain('Watch Again');
    expect(heardOn(phone)).not.toContain('Tap to exit');
    await phone.tap('Close');
    await phone.pass(500);
    expect(heardOn(phone)).toContain('Tap to exit');
  });
});
