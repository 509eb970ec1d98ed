/*
 * Sends links and push messages through an app that talks to a test cloud, and checks what the
 * user meets: alerts, dialogs, calls of the navigator and the requests that reached the cloud.
 * atHome builds that world; the tests then feed it takeLink or getLocalNotification, press buttons
 * by their label and move the clock with pass. Timers are fake, so whatever waits on one goes on
 * only when the clock is moved. The order of arriving, pressing and passing is therefore part of
 * what is tested.
 */
import { deployment } from '@deployment';
import { tokenFor } from '../../cloud/testClient';
import type { OpenDialog } from '../app/dialogProps';
import { openDialog } from '../app/openDialogs';
import type { AppState } from '../app/state';
import { ownerCheck } from '../platform/ownerCheck';
import { push } from '../platform/push';
import type { PushMessage, PushPayload } from '../platform/push.types';
import { storage } from '../platform/storage';
import { appInCloud } from '../testing/appInCloud';
import { takeUniveralLinkAction } from './contentLinks';
import { takeLink } from './incoming';
import { getDeliveredNotification, getLocalNotification } from './messages/intake';
import { waitingMessages } from './messages/waiting';

/**
 * The signs %, &, ? and = would come out changed if the words were encoded or decoded like a URL
 * on their way to the alert.
 */
const words = { title: 'Ready? 50% & more = fun', body: 'a?b&c=d' };
// nextTick and queueMicrotask stay real, so work queued on them still runs while the clock stands.
beforeEach(() => jest.useFakeTimers({ doNotFake: ['nextTick', 'queueMicrotask'] }));
afterEach(() => {
  jest.useRealTimers();
  // Spies on push and ownerCheck sit on shared objects and would otherwise reach into the next
  // test.
  jest.restoreAllMocks();
});

/** A family's app with its home open; the handles of the screens note where they are sent. */
async function atHome(username = 'mum@plumgrove.test') {
  const world = appInCloud();
  await world.signIn(username);
  const { app, cloud } = world;
  // navigate and push only note their calls and leave currentScreen and openRoutes as they are. A
  // test that needs another screen sets it in the state itself.
  const navigation = { name: 'KidHome', params: {}, navigate: jest.fn(), push: jest.fn() };
  app.put({
    mainViewIsLoaded: true,
    currentScreen: 'KidHome',
    openRoutes: ['Router', 'KidHome'],
    navigator: navigation as never,
  });
  // The async variant lets promises settle between timers, which chains of pauses and requests
  // need. pass(0) runs only what is due at once.
  const pass = (ms = 3000) => jest.advanceTimersByTimeAsync(ms);
  // The ids come in the order of the requests and repeats are kept, so a message reported twice
  // shows up twice.
  const reads = () =>
    cloud.seen.filter(({ path }) => path === '/device/update_read').map(({ fields }) => fields.id);
  // Ids are compared as text, as they may be numbers in one place and strings in another. True
  // finds the row of whoever is signed in, false the first row of somebody else; without a family
  // the result is undefined.
  const member = (isMine: boolean) => {
    const own = String(app.state.asyncStorage.id);
    return app.state.asyncStorage.family?.find(({ permit_user }) => (String(permit_user) === own) === isMine);
  };
  // The id belongs to the notification, message_id to the message in the cloud. A test can thus
  // send two notifications, m1 and m2, that both report 77 as read. The given data is spread last
  // and may replace the 77.
  const arrive = (data: PushPayload, id = 'm1') => {
    getLocalNotification(app, { id, ...words, data: { message_id: '77', ...data } });
    return pass(0);
  };
  return { ...world, navigation, pass, reads, member, arrive };
}

describe('a push message', () => {
  type Home = Awaited<ReturnType<typeof atHome>>;
  // A row holds the button's label, the payload, a function that reads what was opened, and the
  // value expected of it. The payload decides the button: course_id alone offers the course,
  // res_id alone the lesson, both with a res_type the task, and meeting_id the calendar.
  test.each<[string, PushPayload, (home: Home) => unknown, unknown]>([
    [
      '打開課程',
      { course_id: '12', course_name: 'A & B' },
      ({ navigation }) => navigation.push.mock.calls,
      [['KidHome2', { courseId: '12', courseName: 'A & B' }]],
    ],
    [
      '打開課件',
      { res_id: '34' },
      ({ cloud }) => cloud.seen.map(({ path }) => path),
      expect.arrayContaining(['/main/get_full_info']),
    ],
    [
      '打開任務',
      { course_id: '12', res_id: '34', res_type: 'dr_quill_rel', res_name: 'Q' },
      ({ navigation }) => navigation.push.mock.lastCall,
      ['WayfindProject', expect.objectContaining({ courseId: '12', resourceId: '34', resourceTitle: 'Q' })],
    ],
    [
      '打開實時課堂日曆',
      { meeting_id: '9' },
      ({ navigation }) => navigation.navigate.mock.calls.at(-1)?.[0],
      'ZoomList',
    ],
  ])(
    'is asked about in its own words; "%s" opens the right thing with nothing over it, and counts as read',
    async (button, data, opened, expected) => {
      const home = await atHome();
      // Something has to lie over the home first, or the check for no dialogs at the end would
      // prove nothing.
      openDialog(home.app, 'HomeNews', {});
      // The message is addressed to the person signed in; for another member a change of account
      // would be offered instead.
      await home.arrive({ ...data, user_id: String(home.member(true)?.permit_user) });
      expect(home.alerts[0]).toMatchObject({
        title: words.title,
        message: expect.stringContaining(words.body),
      });
      home.press(button);
      await home.pass();
      expect(home.reads()).toEqual(['77']);
      expect(opened(home)).toEqual(expected);
      expect(home.app.state.dialogs).toEqual([]);
    },
  );

  test('for another member offers the change; nothing is opened or read', async () => {
    const home = await atHome();
    const other = home.member(false);
    await home.arrive({ course_id: '12', user_id: String(other?.permit_user) });
    expect(home.alerts[0]?.message).toContain(`「${other?.permit_user_name}」`);
    home.press('是');
    await home.pass();
    // The swap must name the member to whom the message was addressed, not merely happen.
    expect(home.cloud.seen.find(({ path }) => path === '/user/swap')?.fields.user_id).toBe(
      other?.permit_user,
    );
    // Agreeing to the change does not count as reading the message.
    expect(home.reads()).toEqual([]);
  });

  test('for somebody without a name says so', async () => {
    const home = await atHome();
    const { permit_user } = home.member(true) ?? {};
    // The names are removed in place from the rows that the app's state holds, before the message
    // arrives, so the alert has only its fallback to show.
    for (const row of home.app.state.asyncStorage.family ?? []) row.permit_user_name = undefined;
    await home.arrive({ course_id: '12', user_id: String(permit_user) });
    expect(home.alerts[0]?.message).toContain('收件人：尚未命名');
  });

  test('for a stranger asks nothing and holds nothing up', async () => {
    const home = await atHome();
    await home.arrive({ course_id: '12', user_id: 'nobody' });
    // A new id, so that this one cannot be passed over as a repeat of m1. It also names no course,
    // which covers a stranger's message that leads nowhere.
    await home.arrive({ user_id: 'nobody' }, 'm3');
    expect(home.alerts).toEqual([]);
    // Without a user_id it is for whoever is there. Its alert shows that the two before it do not
    // block the queue.
    await home.arrive({}, 'm2');
    expect(home.alerts).toHaveLength(1);
  });

  // Here isParent stays as it is; the open ParentUnlocker alone must be enough to hold messages
  // back.
  const withUnlocker = { dialogs: [{ name: 'ParentUnlocker', props: {}, id: 1 } as const] };
  test.each<[string, Partial<AppState>]>([
    ['is alone', { isParent: false }],
    ['stands before the first question of the home', withUnlocker],
  ])('that comes while a child %s waits for a grown-up, unread', async (_where, place) => {
    const home = await atHome('mei');
    // The values are kept before the row's place is set over them, and put back later to let the
    // grown-up in.
    const { isParent, openRoutes, dialogs } = home.app.state;
    home.app.setState(place);
    await home.arrive({});
    await home.arrive({}, 'm2');
    await home.pass();
    expect([home.alerts, home.reads()]).toEqual([[], []]);
    // The app may end before one is there.
    expect(await waitingMessages.read()).toMatchObject([{ id: 'm1' }, { id: 'm2' }]);
    home.app.setState({ isParent, openRoutes, dialogs });
    await home.pass();
    home.press('我知道了');
    await home.pass();
    home.press('我知道了');
    await home.pass();
    // Both messages carry the default message_id, so 77 twice means two separate reads. The second
    // alert could be pressed only after the first was answered.
    expect(home.reads()).toEqual(['77', '77']);
  });
  test('that comes while nobody is signed in waits until somebody is, and at home', async () => {
    const home = await atHome();
    home.app.setState({
      asyncStorage: { familyToken: '' },
      mainViewIsLoaded: false,
      currentScreen: 'LoginMain',
    });
    await home.arrive({});
    await home.signIn('mum@plumgrove.test');
    await home.pass();
    // Signing in is not enough: the alert comes only once the state also says that the home is
    // loaded and in front.
    expect(home.alerts).toEqual([]);
    home.app.setState({ mainViewIsLoaded: true, currentScreen: 'KidHome' });
    await home.pass();
    expect(home.alerts).toMatchObject([{ title: words.title }]);
  });
  test('that waits for a grown-up is not shown to the next family', async () => {
    const home = await atHome();
    home.app.setState({ isParent: false });
    await home.arrive({});
    await home.signIn('teacher@plumgrove.test');
    home.app.setState({ isParent: true });
    await home.pass();
    // The message must be gone from the store as well as from the screen, or a later look at the
    // store could bring it up for the wrong family.
    expect([home.alerts, await waitingMessages.read()]).toEqual([[], []]);
  });

  test('that comes while another is read follows it', async () => {
    const home = await atHome();
    await home.arrive({});
    // Its own message_id makes the order visible in the reads: 77, then 78.
    await home.arrive({ message_id: '78' }, 'm2');
    // The second message waits its turn and is not stacked on the first.
    expect(home.alerts).toHaveLength(1);
    home.press('我知道了');
    await home.pass();
    home.press('我知道了');
    await home.pass();
    expect(home.reads()).toEqual(['77', '78']);
  });

  test('about a lesson that the cloud refuses says so', async () => {
    const home = await atHome();
    // The result is 1402 because isForSchoolOnly looks for 1403, which leads to another text that
    // names the lesson.
    home.cloud.fail({ path: '/main/get_full_info', how: { result: 1402 } });
    await home.arrive({ res_id: '34', user_id: String(home.member(true)?.permit_user) });
    home.press('打開課件');
    await home.pass();
    expect(home.alerts[0]?.message).toContain('沒有資料，請檢查帳號的課件權限。');
  });
  test('about a course opens nothing for a parent without courses', async () => {
    const dad = await atHome('dad@plumgrove.test');
    await dad.arrive({ course_id: '12', user_id: String(dad.member(true)?.permit_user) });
    dad.press('打開課程');
    await dad.pass();
    expect(dad.alerts[0]?.message).toContain('沒有課程');
    // Both ways of the navigator are checked, since messages use push for some screens and
    // navigate for others.
    expect([dad.navigation.navigate, dad.navigation.push].map(({ mock }) => mock.calls)).toEqual([[], []]);
  });

  test('that comes again, or still lies in the tray, is not asked about twice', async () => {
    // alerts is one array that changes as alerts come and go, so it can be taken out once and
    // still be read later.
    const { arrive, alerts, press, pass } = await atHome();
    const tray = ['m1', 'm2'].map((id) => ({ id, ...words, data: {} }));
    // m1 is now known twice, by arriving and by lying in the tray, while m2 is only in the tray.
    jest.spyOn(push, 'delivered').mockResolvedValue(tray);
    await arrive({});
    press('我知道了');
    await pass();
    // What is left after the answer to m1 is m2. Had the tray's m1 been counted anew, there would
    // be one more.
    expect(alerts).toHaveLength(1);
    press('我知道了');
    // m1 comes once more after it was answered, and must stay silent.
    await arrive({});
    expect(alerts).toEqual([]);
  });
  test('that came while the app was behind is shown on its return, whoever has kept it', async () => {
    const { app, alerts, press, pass } = await atHome();
    const [told, inTray] = ['m1', 'm2'].map((id) => ({ id, title: id, body: '', data: {} }));
    // m1 is in the app's own store and in the tray, m2 in the tray alone. Merging the two must
    // give m1 and m2, once each.
    await waitingMessages.change(() => [told]);
    jest.spyOn(push, 'delivered').mockResolvedValue([told, inTray]);
    const clear = jest.spyOn(push, 'clearDelivered');
    getDeliveredNotification(app);
    await pass();
    expect(alerts.map(({ title }) => title)).toEqual(['m1']);
    press('我知道了');
    await pass();
    expect(alerts.map(({ title }) => title)).toEqual(['m2']);
    // One message is still unanswered, so the tray must not be emptied yet; the single clearing
    // comes after the last answer.
    expect(clear).not.toHaveBeenCalled();
    press('我知道了');
    await pass();
    expect([alerts, await waitingMessages.read(), clear.mock.calls.length]).toEqual([[], [], 1]);
  });
  test('that is read leaves the tray, and the others wait for whoever has followed it', async () => {
    const { app, alerts, press, pass, member } = await atHome();
    const about = { course_id: '12', user_id: String(member(true)?.permit_user) };
    // Only b leads somewhere. inTray is the handle by which push.clear is told which notice to
    // remove.
    let tray = ['a', 'b', 'c'].map((id) => ({ id, title: id, data: id === 'b' ? about : {}, inTray: id }));
    // The function reads the variable anew at each call, so a notice removed by the clear below is
    // missing the next time. A fixed resolved value would keep returning all three.
    jest.spyOn(push, 'delivered').mockImplementation(async () => tray);
    jest.spyOn(push, 'clear').mockImplementation(async (gone) => {
      tray = tray.filter(({ inTray }) => inTray !== gone);
    });
    // The app is in front again, and says so more than once.
    getDeliveredNotification(app);
    getDeliveredNotification(app);
    await pass();
    // Two calls over the same three notices still count three, not six.
    expect(alerts[0]?.message).toContain('(1/3)');
    press('我知道了');
    await pass();
    press('打開課程');
    await pass();
    // a was read and b was followed, so both have left the tray. c stays there without an alert,
    // which would otherwise cover the course just opened.
    expect([alerts, tray.map(({ id }) => id)]).toEqual([[], ['c']]);
    // The next return to the app is what brings c up.
    getDeliveredNotification(app);
    await pass();
    expect(alerts.map(({ title }) => title)).toEqual(['c']);
  });
  // The rows differ in what the device knows: the first has the message_id but no words, the
  // second has the words but no id. Either must be enough to find the message in the cloud's list.
  test.each<[string, (id: string) => Partial<PushMessage>]>([
    ['what one that was tapped says', (message_id) => ({ data: { message_id } })],
    [
      'where one that waits leads',
      () => ({ title: '小任務：畫一隻青蛙', body: '畫好了就拍張相片給我看。', data: {} }),
    ],
  ])('is made whole by the cloud’s list where the system keeps to itself %s', async (_what, known) => {
    const { app, cloud, alerts, press, pass, navigation } = await atHome();
    // This is the test cloud's own record, so its isRead can be checked at the end without another
    // request.
    const message = cloud.world.messages.find(({ person }) => person === `${app.state.asyncStorage.id}`);
    getLocalNotification(app, { id: 'm1', isPartial: true, data: {}, ...known(`${message?.id}`) });
    await pass();
    expect(alerts).toMatchObject([
      { title: '小任務：畫一隻青蛙', message: expect.stringContaining('畫好了') },
    ]);
    press('打開任務');
    await pass();
    expect(navigation.push.mock.lastCall?.[0]).toBe('WayfindNewProject');
    expect(message?.isRead).toBe(true);
  });
  test('that an earlier version has left waiting is shown, and so is the next', async () => {
    const { app, alerts, press, pass } = await atHome();
    // The older form keeps messageId at the top and the title under notification, unlike the flat
    // id and title used elsewhere here.
    const kept = ['a', 'b'].map((title) => ({ messageId: title, notification: { title }, data: {} }));
    await storage.setItem('notifs', JSON.stringify(kept));
    getDeliveredNotification(app);
    await pass();
    press('我知道了');
    await pass();
    expect(alerts.map(({ title }) => title)).toEqual(['b']);
  });
  test('leads nobody out of the place of a child alone', async () => {
    const { app, navigation, member, pass } = await atHome();
    app.put({ isParent: false });
    // The promise is not awaited: it pauses on fake timers that only pass moves on, so awaiting it
    // here would hang the test.
    void takeLink(app, `zoakids://meeting?region=hk&id=12&user_id=${member(true)?.permit_user}`);
    await pass();
    expect(navigation.navigate).not.toHaveBeenCalled();
  });
  test('that leads nowhere is a notice, once', async () => {
    const home = await atHome();
    await home.arrive({});
    // The same notification id arrives again while the first alert is still open, and must add
    // neither an alert nor a second read.
    await home.arrive({});
    expect(home.alerts).toHaveLength(1);
    home.press('我知道了');
    await home.pass();
    expect(home.reads()).toEqual(['77']);
  });
});

/**
 * The host comes from the deployment, so the links match the pages that the app takes for its own.
 * What is added after /course/ becomes the code, here plum7.
 */
const courseLink = `https://${deployment.webHosts.live}/course/`;
describe('a link to a course', () => {
  test('waits, and opens once for the first who takes it', async () => {
    const home = await atHome();
    void takeLink(home.app, `${courseLink}plum7`);
    // No time has to pass before this check: without an open form, takeLink reaches the content
    // links before its first await.
    expect(home.app.state).toMatchObject({
      waitingLink: { kind: 'course', code: 'plum7' },
      dialogs: [{ name: 'PendingLink' }],
    });
    // fail serves here to dictate a good reply. The course's id 5 takes the place of plum7, and
    // zh_name goes before name because the app's language is zh, which gives 梅 and not n.
    home.cloud.fail({ path: '/course/get', how: { result: 1, data: { id: 5, name: 'n', zh_name: '梅' } } });
    takeUniveralLinkAction(home.app);
    // The first call empties waitingLink before it waits for anything, so the second finds nothing
    // and only one push follows.
    takeUniveralLinkAction(home.app);
    await home.pass();
    expect(home.navigation.push.mock.calls).toEqual([
      ['KidHome2', expect.objectContaining({ courseId: 5, courseName: '梅' })],
    ]);
    expect(home.app.state.isRefreshing).toBe(false);
  });
  test('is nothing for a parent without courses, and asks a parent when a child is alone', async () => {
    const dad = await atHome('dad@plumgrove.test');
    void takeLink(dad.app, `${courseLink}plum7`);
    // The gate refuses with an alert before anything is stored, so no link is left to open later.
    expect([dad.app.state.waitingLink, dad.alerts.length]).toEqual([undefined, 1]);

    // The child's own account and a parent's account handed to a child must behave alike, as
    // isParent is false in both.
    for (const who of ['mei', 'mum@plumgrove.test']) {
      const { app, press, alerts, navigation } = await atHome(who);
      app.put({ isParent: false });
      void takeLink(app, `${courseLink}plum7`);
      press('否');
      expect([app.state.waitingLink, app.state.isParent, alerts]).toEqual([undefined, false, []]);
      expect(navigation.navigate).not.toHaveBeenCalled();
    }
  });
  // The button tells the cases apart: an outage offers another try with 重試, while a refusal such
  // as result 9 is final and can only be acknowledged.
  test.each([
    ['late without end', 'minus' as const, '重試'],
    ['a page', 'html' as const, '重試'],
    ['refused', { result: 9 }, '我知道了'],
  ])('%s: the spinner goes when the user has read why', async (_case, how, button) => {
    const home = await atHome();
    // Only the first request is spoiled, so a retry gets the cloud's ordinary reply.
    home.cloud.fail({ path: '/course/get', how, times: 1 });
    home.app.put({ waitingLink: { kind: 'course', code: 'plum7', isNew: true } });
    takeUniveralLinkAction(home.app);
    await home.pass();
    home.press(button);
    await home.pass();
    // That retry may end in an alert of its own, which has to be closed before the spinner is
    // checked.
    if (button === '重試') home.alerts.length && home.press('我知道了');
    expect(home.app.state.isRefreshing).toBe(false);
  });
});

test('a link to a document of a lesson opens the lesson, which then knows what is wanted', async () => {
  const home = await atHome();
  // codeOf drops the query and keeps "1202/answer", because the last part is no number and the one
  // before it is. readResourcePath later splits this into the id 1202 and the section answer.
  void takeLink(home.app, `https://${deployment.webHosts.live}/resource/1202/answer?from=chat`);
  takeUniveralLinkAction(home.app);
  await home.pass();
  const menu = home.app.state.dialogs.at(-1) as OpenDialog<'VoiceLanguageMenu'>;
  // Opening stops at the choice of a voice; taking the first entry lets it go on to the lesson.
  menu.props.onChoose(0);
  await home.pass();
  const lesson = ['DrQuillInfo', expect.objectContaining({ resourceId: '1202', section: 'answer' })];
  expect(home.navigation.push.mock.lastCall).toEqual(lesson);
});

describe('the companion app', () => {
  // The userId differs from that of the family signed in, or the handover would end with the
  // notice that both are in step already. The name in the link is there to be ignored.
  const handover = (token: string) =>
    `zoakids://callfromzoafamily?token=${token}&deviceId=d&region=mars&lang=zh&name=Wing&userId=other`;

  test('hands over a sign-in that turns out to be worth nothing: the family stays signed in', async () => {
    const home = await atHome();
    void takeLink(home.app, handover('a+b/c='));
    await home.pass();
    const exchange = home.cloud.seen.find(({ path }) => path.endsWith('/gen_access_token'));
    // A plus sign in a query normally reads as a space. The handover escapes it first, so the
    // token must reach the cloud unchanged, with its slash and closing equals sign.
    expect(Object.values(exchange?.fields ?? {})).toContain('a+b/c=');
    // One button means a notice; the question whether to swap accounts would have two.
    expect(home.alerts.map(({ buttons }) => buttons.length)).toEqual([1]);
    expect([home.app.state.region, Boolean(home.app.state.asyncStorage.familyToken)]).toEqual(['hk', true]);
  });
  test('hands over a good one: the cloud says whose it is, and the device’s owner lets the family go', async () => {
    const home = await atHome();
    const { app, alerts, press, pass, navigation } = home;
    app.put({ laSupported: true, laEnabled: true });
    // In the first round the owner's check fails, so the yes alone must not sign the family out.
    const owner = jest.spyOn(ownerCheck, 'ask').mockResolvedValue({ passed: false, error: 'NOT_ENROLLED' });
    const accept = async () => {
      void takeLink(app, handover(tokenFor(home.cloud, 'wong@plumgrove.test', 'companion')));
      await pass();
      // Name and address come from the account that the cloud returns: Kam, although the link says
      // Wing.
      expect(alerts.at(-1)?.message).toContain('Kam (wong@plumgrove.test)');
      press('是');
      await pass();
    };
    await accept();
    // Wing is still signed in and nothing was navigated. The second round differs only in that the
    // check passes.
    expect([app.state.asyncStorage.first_name, navigation.navigate.mock.calls]).toEqual(['Wing', []]);

    owner.mockResolvedValue({ passed: true });
    await accept();
    // The token is matched only as some string, because the app enters with the one it got in
    // exchange and not with the one in the link.
    expect(navigation.navigate.mock.calls).toMatchObject([
      ['Router', { begin: { entry: { token: expect.any(String) } } }],
    ]);
    owner.mockRestore();
  });

  test.each([
    ['offers a child alone no other account', handover('a'), []],
    [
      'fetches a grown-up before it learns who a child alone is',
      'zoakids://requestfromzoafamily?request=token',
      ['ParentalGate'],
    ],
  ])('%s', async (_case, url, dialogs) => {
    const home = await atHome('mei');
    home.app.put({ isParent: false });
    void takeLink(home.app, url);
    // Ten seconds leave room for an alert that comes late. The first link must bring up nothing at
    // all, the second only the gate for a grown-up.
    await home.pass(10_000);
    expect([home.alerts, home.app.state.dialogs.map(({ name }) => name)]).toEqual([[], dialogs]);
  });
});

test.each(['RegNavigator', 'BindNavigator', 'PasswordNavigator'] as const)(
  'a link that comes while somebody fills in %s waits until that is over',
  async (form) => {
    const { app, navigation, pass } = await atHome();
    app.setState({ openRoutes: ['Router', 'LoginMain', form], currentScreen: form });
    void takeLink(app, `${courseLink}plum7`);
    // Even a whole minute must not bring the link up over the form.
    await pass(60_000);
    expect([app.state.dialogs, navigation.navigate.mock.calls]).toEqual([[], []]);
    // Leaving the form is what lets takeLink go on; only then is the link stored as waiting.
    app.setState({ openRoutes: ['Router', 'KidHome'], currentScreen: 'KidHome' });
    await pass();
    expect(app.state.waitingLink).toMatchObject({ code: 'plum7' });
  },
);

describe('a link that carries an account', () => {
  const bo = 'bo';
  test.each([
    ['joins the family that is signed in', 'mum@plumgrove.test', '加入你已登入的家庭'],
    ['begins a family where nobody is', undefined, '註冊新的家庭'],
  ])('of a child %s', async (_case, username, question) => {
    const home = await atHome(username ?? 'mum@plumgrove.test');
    // The case without a user still signs mum in first, and then empties the stored sign-in and
    // family.
    if (!username) home.app.put({ asyncStorage: { familyToken: '', family: [] } });
    openDialog(home.app, 'HomeNews', {});
    // The token is made out for this device's own id.
    const kidToken = tokenFor(home.cloud, bo, home.app.state.deviceId);
    void takeLink(home.app, `zoakids://kidtoken/${kidToken}`);
    await home.pass();
    expect(home.alerts[0]?.message).toContain(question);
    // Nothing may open before the question is answered.
    expect(home.navigation.push).not.toHaveBeenCalled();
    home.press('是');
    await home.pass();
    expect(home.navigation.push.mock.calls).toEqual([
      [
        'BindNavigator',
        { initialView: 'Bind1', kidToken, kidData: expect.objectContaining({ name: 'Ip Bo' }) },
      ],
    ]);
    // HomeNews was open when the link came and must not stay over the form that binds the child.
    expect(home.app.state.dialogs).toEqual([]);
  });
  test('of a child that the family has taken in already says so', async () => {
    const home = await atHome();
    // mei belongs to mum's family already. The question is still asked first, and the notice
    // follows the yes.
    void takeLink(home.app, `zoakids://kidtoken/${tokenFor(home.cloud, 'mei', home.app.state.deviceId)}`);
    await home.pass();
    home.press('是');
    await home.pass();
    expect([home.alerts.at(-1)?.message, home.navigation.push.mock.calls]).toEqual([
      '該帳號經已被加入到本群組',
      [],
    ]);
  });
  test.each([
    ['of a child, but has ended,', 'kidtoken/worthless'],
    ['of another family', 'familytoken/abc'],
  ])('%s says so, and the family stays signed in', async (_case, what) => {
    const home = await atHome();
    void takeLink(home.app, `zoakids://${what}`);
    await home.pass();
    // Only an alert with more than one button is a question to be agreed to. A link that is
    // refused at once shows its notice straight away, and there is nothing to press.
    if (home.alerts[0].buttons.length > 1) home.press('是');
    await home.pass();
    expect(home.alerts[0]?.buttons).toHaveLength(1);
    expect(home.navigation.push).not.toHaveBeenCalled();
    expect(home.app.state.asyncStorage.familyToken).toBeTruthy();
  });
});
