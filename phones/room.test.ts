import { Fingers } from './Fingers';
import type { Device, Way } from './held';
import { misfitsIn } from './misfits';
import { Phone } from './Phone';
import { canPush, type Place } from './places';
import { screens } from './screens/screens';
import { unreadableIn } from './unreadable';
import { nameOf, type View } from './view';

async function open(as: string, device: Device = 'phone', way: Way = 'upright', letters = 1) {
  const os = letters > 1 ? 'android' : 'ios';
  const phone = new Phone({ os, as, device, way, letters, language: 'english', hasGrownUp: true });
  await phone.see('Our lessons');
  const tapAll = async (...names: (string | RegExp)[]) => {
    for (const name of names) await phone.tap(name);
  };
  const find = (is: (place: Place) => boolean) => phone.views.inPlace.findLast(is) as Place;
  /** Nobody has to push anything for it. Edges are rounded to pixels. */
  const isWhole = (name: string): boolean => {
    const { box, seen } = find(({ view }) => nameOf(view) === name);
    return (
      seen.bottom - seen.top > box.bottom - box.top - 1 && seen.right - seen.left > box.right - box.left - 1
    );
  };
  return { phone, tapAll, find, isWhole };
}

test('homework that couldn’t be handed in can be sent at once on the smallest phone', async () => {
  const { phone, tapAll, isWhole } = await open('mei');
  await tapAll(/Five steps to clean hands/, 'Upload Homework', 'Multiple Selection Photo Library');
  phone.cloud.fail({ path: '/upload/token/user_record/add', how: 'minus' });
  const uri = 'file:///cache/ImagePicker/hands.jpg';
  phone.disk.put(uri, 'clean hands');
  (await phone.opened('library')).close({ assets: [{ uri, mimeType: 'image/jpeg' }] });
  await phone.tap(/^Submit/);
  await phone.see('Not handed in yet');
  for (const way of ['upright', 'across'] as const) {
    phone.turn(way, 'phone320');
    await phone.pass(1000);
    expect(isWhole('Hand it in now')).toBe(true);
  }
});

test.each([
  ['InviteRelative', {}, 'Send Invitation'],
  ['LessonAway', {}, 'Retry'],
  ['ParentalGate', { mode: 'PARENTMODE' }, '9'],
])('what the dialog %s is for is in view on the smallest phone held across', async (name, props, what) => {
  const { phone, isWhole } = await open('mum@plumgrove.test', 'phone320', 'across');
  phone.app.setState({ dialogs: [{ id: 1, name, props }] } as object);
  await phone.pass(2000);
  expect(isWhole(what)).toBe(true);
});

test('a child sees all answers to a riddle on the smallest phone', async () => {
  const { phone, tapAll, isWhole } = await open('mei', 'phone320');
  phone.app.open('ChildHome');
  await tapAll('Close', 'Rabbit', /Guess who/, 'Start');
  await phone.see('frog');
  await phone.pass(1000);
  expect(isWhole('frog')).toBe(true);
});

test.each(['phone320', 'half'] as const)('nothing lies below a child’s clock on a %s', async (device) => {
  const { phone } = await open('mei', device);
  phone.app.put({ useParentTimer: true });
  phone.app.open('ChildHome');
  await phone.see('29:55');
  for (const route of ['VoiceRecorder', 'DragAndDrop', 'WayfindMC'] as const) {
    phone.app.open(route, { ...screens.tools, ...screens.lessons }[route]?.[0].params);
    await phone.pass(2000);
    expect([route, ...misfitsIn(phone.views.inPlace, phone.window)]).toEqual([route]);
  }
});

test('a teacher sees to the end of a long comment while she writes it on a tablet held across', async () => {
  const { phone, tapAll, find, isWhole } = await open('teacher@plumgrove.test', 'tablet', 'across');
  await tapAll('Menu', /^Homework Marking/, /^1\. Frog.*Not Marked/, /, Not Marked$/);
  const label = 'Type your comment here.';
  const { view } = find((place) => nameOf(place.view) === label);
  phone.views.send(view, 'topFocus');
  phone.views.send(view, 'topChange', {
    text: 'Each scale has a colour of its own. '.repeat(30),
    eventCount: 1,
  });
  phone.tell('keyboardWillShow', { duration: 0, easing: 'keyboard', endCoordinates: { screenY: 460 } });
  await phone.pass(1000);
  expect(isWhole(label)).toBe(true);
});

test('a face stays framed as it was when the phone is turned', async () => {
  const { phone, find } = await open('mum@plumgrove.test');
  const photoUri = 'file:///cache/face.jpg';
  phone.disk.put(photoUri, 'a face');
  phone.app.open('ImageCropper', { photoUri });
  await phone.see('Done');
  await phone.pass(1000);
  const fingers = new Fingers(phone);
  await fingers.put('thumb', 170, 400);
  await fingers.put('finger', 220, 400);
  await fingers.drag({ thumb: [-50, 0], finger: [50, 30] });
  for (const name of ['thumb', 'finger']) await fingers.lift(name);
  const widthOf = ({ left, right }: Place['box']) => right - left;
  /** Of the photo, in parts of the frame. */
  const framed = () => {
    const photo = find(({ view }) => /Image/.test(view.kind)).box;
    const frame = find(({ view, box }) => /SvgView/.test(view.kind) && widthOf(box) > 100).box;
    return [photo.left - frame.left, photo.top - frame.top, widthOf(photo)].map(
      (length) => length / widthOf(frame),
    );
  };
  const before = framed();
  phone.turn('across');
  await phone.pass(1000);
  for (const [place, part] of framed().entries()) expect(part).toBeCloseTo(before[place] as number, 1);
});

test('a message is whole in large letters on the smallest phone', async () => {
  const { phone, tapAll, isWhole } = await open('mei', 'phone320', 'upright', 2);
  phone.app.open('MessageCenter');
  await tapAll(/^Unread, My task: draw a frog/);
  await phone.pass(1000);
  expect(isWhole('Take a picture of it and show me!')).toBe(true);
});

test('whoever has letters larger gets none that are smaller', async () => {
  const sizes: number[] = [];
  for (const letters of [1.3, 1.8, 2]) {
    const { phone, find } = await open('mei', 'phone320', 'upright', letters);
    phone.views.push(find(({ pushes }) => canPush(pushes.down)).view, { x: 0, y: 400 });
    await phone.pass(1000);
    sizes.push(Number(find(({ view }) => /^(January|December) \d/.test(nameOf(view))).view.props.fontSize));
  }
  expect(sizes).toEqual(sizes.toSorted((one, other) => one - other));
});

test('the days of a birthday can be told apart in large letters', async () => {
  const look = { device: 'phone320', letters: 2, language: 'zh' } as const;
  const phone = new Phone({ os: 'android', as: 'mum@plumgrove.test', hasGrownUp: true, ...look });
  await phone.started();
  phone.app.open('RegNavigator', { initialView: 'Reg3' });
  await phone.see('新增子女');
  await phone.pass(1000);
  const form = phone.views.inPlace.findLast(({ pushes }) => canPush(pushes.down));
  phone.views.push(form?.view as View, { x: 0, y: 400 });
  await phone.pass(500);
  for (const name of [/^出生日期/, /^20\d\d年$/, '3月']) await phone.tap(name);
  await phone.see('10日');
  await phone.pass(1000);
  expect(unreadableIn(phone.views.inPlace, phone.window)).toEqual([]);
});
