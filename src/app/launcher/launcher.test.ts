/*
 * Taps resources and messages in a simulated family's app, and judges the result by what reaches a
 * fake navigator, the alerts and the requests that the cloud saw. launchIn sets up the reader and
 * the cloud's reply about voices; a test may then replace that reply, taps, and lets fake time
 * pass before it looks. The time matters beyond the reply: openResource takes no other tap until a
 * timer has run out, and advice about turning the phone waits for the same timer.
 */
import type { Language, Region } from '../../api/records';
import { screen } from '../../platform/screen';
import { familyInCloud } from '../../testing/appInCloud';
import type { OpenDialog } from '../dialogProps';
import { initOpenResource } from './initOpenResource';
import { openFromMessage } from './openFromMessage';

const detection = '/main/get_full_display_info';
const row = { ref_id: '7', course_id: '3', name: 'Frog' };

// These two stay real so that promises go on by themselves between the timers that pass moves
// along.
beforeEach(() => jest.useFakeTimers({ doNotFake: ['nextTick', 'queueMicrotask'] }));
afterEach(() => jest.useRealTimers());
const pass = (ms = 1000) => jest.advanceTimersByTimeAsync(ms);

/**
 * The resource is one film with a variant for each of the voices; with none given, the region's
 * default is on offer. On a tablet homework opens without the advice to turn the device.
 */
async function launchIn(region: Region, language: Language, voices: string[] = []) {
  const family = await familyInCloud();
  const push = jest.fn();
  const navigator = { push } as never;
  family.app.put({ region, language, isTablet: true, navigator });
  const lang = voices.map((vo_lang) => ({ lang: region === 'cn' ? 'cn' : 'zh', vo_lang }));
  const data = { name: 'Frog', item: [{ item_type: 'video', file: 'a.mp4', lang }] };
  // Good replies are set with fail as well. A test that calls it again for this path gets its own
  // reply instead.
  family.cloud.fail({ path: detection, how: { result: 1, data } });
  return { ...family, push, opened: () => push.mock.lastCall ?? [] };
}

// After the inputs come the route, the voice, and the menu's labels and values. Voice and menu can
// differ: for pictures in "tw" with "zh", ownVoice gives "cn", so the menu holds putonghua, while
// the type's voice "own" takes VOICE.zh, cantonese. Values in capitals come from songs, whose menu
// onlyVoice builds from the song's own voice and not from the one on offer.
test.each<[string, Region, Language, string[], string, string, string[], string[]]>([
  ['trekway', 'hk', 'zh', ['CANTONESE'], 'WayfindInfo', 'cantonese', ['廣東話'], ['cantonese']],
  ['TREKWAY', 'cn', 'cn', ['CANTONESE'], 'WayfindInfo', 'putonghua', ['普通话'], ['putonghua']],
  ['mix', 'hk', 'english', ['CANTONESE'], 'MixContentPlayer', 'cantonese', ['CANTONESE'], ['cantonese']],
  ['video', 'hk', 'english', ['CANTONESE'], 'WayfindProject', 'english', ['CANTONESE'], ['cantonese']],
  ['project', 'hk', 'zh', [], 'WayfindNewProject', 'cantonese', ['廣東話'], ['cantonese']],
  ['song_cn', 'hk', 'english', ['CANTONESE'], 'KTVPlayer', 'putonghua', ['PUTONGHUA'], ['PUTONGHUA']],
  ['song_zh', 'hk', 'zh', [], 'KTVPlayer', 'cantonese', ['廣東話'], ['CANTONESE']],
  ['img_real', 'tw', 'zh', [], 'WayfindProject', 'cantonese', ['國語'], ['putonghua']],
  ['img_cartoon', 'cn', 'cn', [], 'WayfindProject', 'putonghua', ['普通话'], ['putonghua']],
])('%s in %s (%s) with %j opens %s at once', async (type, region, language, voices, ...expected) => {
  const { app, opened } = await launchIn(region, language, voices);
  void initOpenResource(app, { ...row, res_type: type });
  await pass();
  const [route, params] = opened();
  const { rsLanguage, langDisplayArray, langValueArray } = params;
  expect([route, rsLanguage, langDisplayArray, langValueArray]).toEqual(expected);
  expect(params).toMatchObject({ resourceId: '7', resourceType: type.toLowerCase(), fullscreen: false });
  expect(app.state.isRefreshing).toBe(false);
});

test('pictures are the same in every voice, so nobody is asked', async () => {
  const { app, cloud } = await launchIn('hk', 'zh');
  void initOpenResource(app, { ...row, res_type: 'img_real' });
  await pass();
  expect(cloud.seen).toEqual([]);
});

test('of several voices one is chosen; who closes the menu opens nothing', async () => {
  const { app, opened, push } = await launchIn('hk', 'zh', ['ENGLISH', 'CANTONESE']);
  // This settles once the menu is open, not when a voice is chosen.
  await initOpenResource(app, { ...row, res_type: 'trekway' });
  await pass();
  expect(push).not.toHaveBeenCalled();
  const [menu] = app.state.dialogs as OpenDialog<'VoiceLanguageMenu'>[];
  expect(menu.props).toMatchObject({ title: 'Frog', labels: ['廣東話', 'ENGLISH'] });
  // The menu keeps the order of offeredVoices, whatever order the cloud lists: Cantonese,
  // Putonghua, English. Place 1 is therefore English, though the reply named it first.
  menu.props.onChoose(1);
  await pass();
  expect(opened()[1]).toMatchObject({ rsLanguage: 'english', langValueArray: ['cantonese', 'english'] });
});

test('however often it is tapped, one player opens', async () => {
  const { app, push } = await launchIn('hk', 'zh');
  const tap = () => void initOpenResource(app, { ...row, res_type: 'mix' });
  tap();
  tap();
  await pass(300);
  tap();
  await pass();
  expect(push).toHaveBeenCalledTimes(1);
  // A full second later the guard in openResource is lifted, so this tap counts as a new one.
  tap();
  await pass();
  expect(push).toHaveBeenCalledTimes(2);
});

test('a late answer to an earlier tap opens nothing', async () => {
  const { app, cloud, push } = await launchIn('hk', 'zh');
  const data = { name: 'Snail', item: [] };
  // Only the first request gets this slow reply. When it comes, latest already holds resource 8.
  // With no items it would offer one default voice and open without a menu, so a reply that wasn't
  // dropped would show up as a second push.
  cloud.fail({ path: detection, how: { result: 1, data }, ms: 5000, times: 1 });
  void initOpenResource(app, { ...row, res_type: 'mix' });
  void initOpenResource(app, { ...row, ref_id: '8', res_type: 'mix' });
  await pass(10_000);
  expect(push.mock.calls.map(([, { resourceId }]) => resourceId)).toEqual(['8']);
});

// The types without a screen need a reply too: initOpenResource looks at the type only after the
// voices have come back, so a story that isn't out yet is reported as such first.
test.each([
  ['not out yet', 'mix', { result: 2 }, /尚未發佈/],
  ['nothing for this app', 'project2', { result: 1, data: {} }, /暫時未支援/],
  ['known, but without a screen', 'storybook_pdf', { result: 1, data: {} }, /暫時未支援/],
])('what is %s says so and opens nothing', async (_what, res_type, how, text) => {
  const { app, cloud, alerts, press, push } = await launchIn('hk', 'zh');
  cloud.fail({ path: detection, how });
  void initOpenResource(app, { ...row, res_type });
  await pass();
  expect(alerts.at(-1)?.message).toMatch(text);
  press('我知道了');
  await pass();
  expect(push).not.toHaveBeenCalled();
  expect(app.state.isRefreshing).toBe(false);
});

test.each([['html'], ['broken'], [{ result: 9 }]] as const)(
  'without a usable answer (%j) it opens in the voice of the reader',
  async (how) => {
    // The reader of English tells the fallback apart: the reply set by launchIn lists no voices
    // and would lead to Cantonese, the default in "hk".
    const { app, cloud, alerts, opened } = await launchIn('hk', 'english');
    cloud.fail({ path: detection, how });
    void initOpenResource(app, { ...row, res_type: 'mix' });
    await pass();
    expect(opened()[1]).toMatchObject({ rsLanguage: 'english' });
    expect(alerts).toEqual([]);
  },
);

test('a song opens without a network, for its files may be here', async () => {
  const { app, alerts, opened } = await launchIn('hk', 'zh');
  app.put({ isNetworkConnected: false });
  // The song's own voice wins: ownVoice alone would give Cantonese to this reader.
  void initOpenResource(app, { ...row, res_type: 'song_english' });
  await pass();
  expect([opened()[0], opened()[1].voLanguage, alerts]).toEqual(['KTVPlayer', 'english', []]);
});

test('offline one may try again or let it be', async () => {
  const { app, press, push } = await launchIn('hk', 'zh');
  app.put({ isNetworkConnected: false });
  const tap = () => void initOpenResource(app, { ...row, res_type: 'mix' });
  tap();
  await pass();
  press('取消');
  await pass();
  expect([push.mock.calls.length, app.state.isRefreshing]).toEqual([0, false]);
  tap();
  await pass();
  // The network must be back before the press, for "retry" asks the cloud again straight away.
  app.put({ isNetworkConnected: true });
  press('重試');
  await pass();
  expect(push).toHaveBeenCalledTimes(1);
});

test('homework on a phone that is held across comes with the advice to hold it upright', async () => {
  const { app, alerts, press, push } = await launchIn('hk', 'zh');
  app.put({ isTablet: false, orientation: 'landscape' });
  void initOpenResource(app, { ...row, res_type: 'eval' });
  await pass();
  // The advice holds the screen back: nothing is pushed until it has been answered.
  expect([alerts.length, push.mock.calls.length]).toEqual([1, 0]);
  press('我知道了');
  await pass();
  expect(push.mock.lastCall?.[0]).toBe('WayfindNewProject');

  // Turning it would change nothing.
  screen.lock('landscape');
  // With the screen locked across, isBetterTurned is false, so the second push comes without an
  // alert.
  void initOpenResource(app, { ...row, res_type: 'eval' });
  await pass();
  expect([alerts.length, push.mock.calls.length]).toEqual([0, 2]);
  // The screen is shared by the whole module, unlike the app that launchIn makes anew, so the lock
  // would outlast this test.
  screen.unlock();
});

test('a message opens its resource under the name it gives, in the voice of the reader', async () => {
  const { app, cloud, opened } = await launchIn('tw', 'zh');
  // With an empty res_name the title is split at the full-width colon and the part after it
  // becomes the name. The type is found in capitals too.
  const data = { res_id: '7', course_id: '3', res_type: 'EVAL', res_name: '' };
  openFromMessage(app, { title: '新任務：小青蛙', data });
  await pass();
  expect(opened()).toMatchObject([
    'WayfindNewProject',
    {
      resourceTitle: '小青蛙',
      resourceId: '7',
      rsLanguage: 'cantonese',
      langValueArray: ['putonghua', 'english'],
    },
  ]);
  // A message doesn't ask which voices there are: the menu follows from the region alone, and the
  // voice from the app's language, even where that menu lacks it.
  expect(cloud.seen).toEqual([]);
});

// The case of the grade tells where it came from: "k2" is the account's own in small letters, "K2"
// the fallback of launchParams for an account without one.
test.each([
  ['mei', { userAccType: 'student', gradeType: 'k2' }],
  ['mum@plumgrove.test', { userAccType: 'staff', gradeType: 'K2' }],
] as const)('a player learns who %s is', async (name, expected) => {
  const { signIn, opened, app } = await launchIn('hk', 'zh');
  await signIn(name);
  void initOpenResource(app, { ...row, res_type: 'img_real' });
  await pass();
  expect(opened()[1]).toMatchObject(expected);
});
