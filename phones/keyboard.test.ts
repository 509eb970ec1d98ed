import { Phone } from './Phone';
import { isHeard } from './places';
import { isButton, nameOf } from './view';

const fieldOn = (phone: Phone, name: string) =>
  phone.views.inPlace.find(({ view }) => nameOf(view) === name && /TextInput/.test(view.kind));
const keyboardFrom = (screenY: number) => ({ duration: 0, easing: 'keyboard', endCoordinates: { screenY } });

test('an Android phone lays its keyboard over the app, and what is written in stays above it', async () => {
  const phone = new Phone({ os: 'android' });
  await phone.see('登入');
  const password = () => fieldOn(phone, '密碼')?.box.bottom;
  const keyboard = keyboardFrom(450);
  expect(password()).toBeGreaterThan(450);
  phone.tell('keyboardDidShow', keyboard);
  await phone.pass(100);
  expect(password()).toBeLessThan(450);
  phone.tell('keyboardDidHide', keyboard);
  await phone.pass(100);
  expect(password()).toBeGreaterThan(450);
});

test.each(['android', 'ios'] as const)(
  'on %s the way on stays above the keyboard, though what stands above the form makes room for it',
  async (os) => {
    const phone = new Phone({ os, language: 'english', hasGrownUp: true });
    await phone.see('Login');
    phone.app.open('RegNavigator', { initialView: 'Reg1' });
    await phone.see('Continue');
    await phone.pass(1000);
    for (const event of ['keyboardWillShow', 'keyboardDidShow']) phone.tell(event, keyboardFrom(500));
    await phone.pass(500);
    const wayOn = phone.views.inPlace.find(({ view }) => isButton(view) && nameOf(view) === 'Continue');
    expect(wayOn?.box.bottom).toBeLessThan(500);
  },
);

test.each([
  ['an Android phone, “Back” puts the keyboard away and leaves the field', 'android', false, false],
  ['an Android phone with a keyboard of its own for passwords, the field stays', 'android', true, true],
  ['an iPad with keys of its own, the field stays', 'ios', false, true],
] as const)('on %s', async (_how, os, comesBack, expected) => {
  const phone = new Phone({ os, language: 'english', hasGrownUp: true });
  await phone.see('Login');
  phone.views.send(fieldOn(phone, 'Password')?.view as never, 'topFocus');
  const keyboard = keyboardFrom(450);
  phone.tell('keyboardDidShow', keyboard);
  await phone.pass(100);
  phone.tell('keyboardDidHide', keyboard);
  if (comesBack) phone.tell('keyboardDidShow', keyboard);
  await phone.pass(500);
  expect(phone.app.state.isInputtingText).toBe(expected);
});

test('an Android phone’s keyboard leaves a page of the web its fields', async () => {
  const phone = new Phone({
    os: 'android',
    as: 'mum@plumgrove.test',
    language: 'english',
    hasGrownUp: true,
  });
  await phone.see('Our lessons');
  phone.app.open('InAppBrowser', { url: 'https://plumgrove.test/form' });
  await phone.pass(1000);
  phone.tell('keyboardDidShow', keyboardFrom(450));
  await phone.pass(500);
  const page = phone.views.inPlace.find(({ view }) => view.kind === 'RNCWebView');
  expect(page?.box.bottom).toBeLessThanOrEqual(450);
  expect(page?.box.bottom).toBeGreaterThan(300);
});

test('a dialog on an iPhone held across moves up to the field that is written in', async () => {
  const as = 'mum@plumgrove.test';
  const phone = new Phone({ os: 'ios', way: 'across', as, language: 'english', hasGrownUp: true });
  await phone.see('Our lessons');
  phone.app.setState({ dialogs: [{ id: 1, name: 'InviteRelative', props: {} }] });
  await phone.see('Invite Other Member');
  const address = () => fieldOn(phone, 'Please enter Email or Mobile Number');
  phone.views.send(address()?.view as never, 'topFocus');
  phone.tell('keyboardWillShow', keyboardFrom(190));
  await phone.pass(500);
  expect(address()?.seen).toEqual(address()?.box);
  expect(address()?.box.bottom).toBeLessThan(190);
});

test('a dialog on an iPhone that opens while the keyboard leaves stands in the middle', async () => {
  const phone = new Phone({ os: 'ios', as: 'mum@plumgrove.test', language: 'english', hasGrownUp: true });
  await phone.see('Our lessons');
  const keyboard = keyboardFrom(450);
  const open = async () => {
    phone.app.setState({ dialogs: [{ id: 1, name: 'InviteRelative', props: {} }] });
    await phone.see('Invite Other Member');
    await phone.pass(500);
    return fieldOn(phone, 'Please enter Email or Mobile Number')?.box;
  };
  const usual = await open();
  phone.app.setState({ dialogs: [] });
  await phone.pass(500);
  phone.tell('keyboardDidShow', keyboard);
  phone.tell('keyboardWillHide', keyboard);
  await open();
  phone.tell('keyboardDidHide', keyboard);
  await phone.pass(500);
  expect(fieldOn(phone, 'Please enter Email or Mobile Number')?.box).toEqual(usual);
});

test.each(['android', 'ios'] as const)(
  'on %s a child with a keyboard gets at nothing below the question for a grown-up',
  async (os) => {
    const phone = new Phone({ os, as: 'mum@plumgrove.test', language: 'english' });
    await phone.see('Parental Verification');
    await phone.pass(2000);
    const words = () => [...phone.views.all()].flatMap(({ props }) => props.text ?? []);
    const before = words();
    const below = phone.views.inPlace.filter((place) => isButton(place.view) && !isHeard(place));
    expect(below.length).toBeGreaterThan(10);
    for (const { view } of below) phone.views.send(view, 'topClick');
    await phone.pass(2000);
    expect(words()).toEqual(before);
  },
);
