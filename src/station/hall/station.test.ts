/*
 * Checks the way from a page's message to its effect, the sign-in data and the state of a task.
 * Most cases go through open, which builds an app with the station's screen in front and mocks for
 * showing, answering and navigating, and then through say, which sends one message and moves the
 * fake clock on. The expectations compare whole lists of calls, so an extra call fails a case just
 * as a lacking one does.
 */
import type { App } from '../../app/App';
import { errand } from '../../app/errand';
import { clearDialogs, topDialog } from '../../app/openDialogs';
import * as contentLinks from '../../links/contentLinks';
import { appInCloud } from '../../testing/appInCloud';
import { takeMessage } from './actions';
import { stateOf } from './familyTasks';
import { signInMessage, stationAddress } from './messages';

// The pause before a game is a timer; with fake timers the cases can step past it without waiting.
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

function open() {
  const { app } = appInCloud();
  const navigate = jest.fn();
  // currentScreen must be GodotWebView, or the games would be dropped after their pause. The token
  // holds a space and an ampersand to show whether the address encodes it.
  app.put({
    asyncStorage: { familyToken: 'a token&more' },
    currentScreen: 'GodotWebView',
    navigator: { navigate } as never,
  });
  // Replaced by a mock that resolves at once, so the case sees what was asked for and no lesson is
  // loaded.
  const presentContent = jest.spyOn(contentLinks, 'presentContent').mockResolvedValue();
  const show = jest.fn();
  const answer = jest.fn();
  const say = async (message: unknown) => {
    takeMessage({ app, show }, typeof message === 'string' ? message : JSON.stringify(message), answer);
    // The pause before a game has to fit into these 1250 ms, or show would not have been called
    // yet when it is checked.
    await jest.advanceTimersByTimeAsync(1250);
  };
  return { app, say, show, answer, navigate, presentContent };
}
const dialogsOf = ({ state }: App) => state.dialogs.map(({ name }) => name);

test.each([
  [{ action: 'openPlumGrove' }, { displayExitOptions: true }],
  [{ action: 'openEvalTaskList' }, { displayEvalTaskList: true }],
  [{ action: 'bridge-connected' }, { connected: true }],
  [{ action: 'openCoralCaper' }, { displayGodotGameView: true, gameParams: { type: 'coralcaper' } }],
  [{ action: 'openCapsuleMachine' }, { displayGodotGameView: true, gameParams: { type: 'awardactivity' } }],
  [
    { action: 'openBopBopGame4' },
    { displayGodotGameView: true, gameParams: { type: 'weekdaygame', weekday: '4' } },
  ],
  [
    { action: 'openVideo', payload: 'https://a.test/f.mp4' },
    { displayVideo: true, payload: 'https://a.test/f.mp4' },
  ],
  [
    { action: 'openEvalTask', payload: '{"courseId":"7","referenceId":8}' },
    { displayEvalTask: true, evalCourseId: '7', evalResourceId: 8 },
  ],
])('%j shows %j', async (message, layers) => {
  const { say, show } = open();
  await say(message);
  // Exactly one call with exactly these layers.
  expect(show.mock.calls).toEqual([[layers]]);
});

test('lessons and files belong to the app; so do the family, the news and the timer, which take a grown-up', async () => {
  const { app, say, navigate, presentContent } = open();
  await say({ action: 'openResource', payload: 1001 });
  expect(presentContent).toHaveBeenCalledWith(app, 'resource/1001', true);
  // The route follows the path and not the query: Sheet.PDF?x=1.doc opens as a PDF, in spite of
  // its capitals and the .doc at the end.
  await say({
    action: 'openFile',
    payload: { fileName: 'Frogs', filePath: 'https://a.test/Sheet.PDF?x=1.doc' },
  });
  await say({ action: 'openFile', payload: { fileName: 'Frogs', filePath: 'https://a.test/b.png' } });
  expect(navigate.mock.calls.map(([route, { name }]) => [route, name])).toEqual([
    ['PDFViewer', 'Frogs'],
    ['ImageViewerWithDownload', 'Frogs'],
  ]);
  // Without a parent signed in, the family and the news have to stop at the gate; the timer opens
  // its own dialog directly.
  app.put({ isParent: false });
  const asked = [];
  for (const action of ['switchUser', 'openNews', 'openTimerSetting']) {
    await say({ action });
    asked.push(topDialog(app)?.name);
    // Cleared each round, so that topDialog can't report the dialog of the action before.
    clearDialogs(app);
  }
  expect(asked).toEqual(['ParentalGate', 'ParentalGate', 'ParentUnlocker']);
});

test('what was asked for in the page is given up by the next tap there, and by nothing that the page says itself', async () => {
  const { app, say } = open();
  const lesson = jest.fn();
  // The inner promise never settles, so the errand can end only by being given up, which resolves
  // it with undefined.
  void errand(app, new Promise(() => {})).then(lesson);
  // This action is listed in SENT_BY_ITSELF, so the errand must still be pending afterwards.
  await say({ action: 'askAuthenToken' });
  expect(lesson).not.toHaveBeenCalled();
  await say({ action: 'openVideo', payload: 'https://a.test/f.mp4' });
  expect(lesson).toHaveBeenCalledWith(undefined);
});

test('the sign-in is told when it is asked for, as it is then, and lies encoded in the address', async () => {
  const { app, say, answer } = open();
  expect(answer).not.toHaveBeenCalled();
  // Changed after the app was set up, to show that the message is built from the state at the time
  // of asking.
  app.put({ language: 'english' });
  await say({ action: 'askAuthenToken' });
  expect(answer.mock.calls).toEqual([[signInMessage(app)]]);
  expect(JSON.parse(signInMessage(app)).payload).toMatchObject({
    access_token: 'a token&more',
    lang: 'english',
  });
  // Unencoded, the ampersand would end the parameter and the token would come back as 'a token'.
  expect(new URL(stationAddress(app)).searchParams.get('access_token')).toBe('a token&more');
});

test.each([
  'no message',
  'null',
  '[]',
  '{"action":7}',
  '{"action":"constructor"}',
  '{"action":"openEvalTask","payload":{"courseId":"7","referenceId":"8"}}',
  '{"action":"openEvalTask","payload":"{"}',
  '{"action":"openVideo","payload":"file:///data/secret.mp4"}',
  '{"action":"openFile","payload":{"filePath":"javascript:alert(1)"}}',
  '{"action":"openFile"}',
])('%s does nothing', async (message) => {
  const { app, say, show, answer, navigate } = open();
  await say(message);
  // The calls of all three mocks are put into one list, so a single call to any of them fails the
  // case.
  expect([show, answer, navigate].flatMap(({ mock }) => mock.calls)).toEqual([]);
  expect(dialogsOf(app)).toEqual([]);
});

test.each<[string, unknown, boolean, boolean]>([
  ['nobody has opened', undefined, false, false],
  ['has an empty log', [], false, false],
  ['was only looked at', { user_record_file: null, movie_status: 'Y' }, false, false],
  ['has marks without a file', { user_record_file: '', star: '3' }, false, false],
  ['was handed in', { user_record_file: 'frog.jpg', star: null }, true, false],
  ['was marked', { user_record_file: 'frog.jpg', star: '3' }, true, true],
])('a task that %s', (_what, user_log, isHandedIn, isMarked) => {
  // The log is the one field that stateOf reads, so the rest of the record is left out.
  expect(stateOf({ user_log } as never)).toEqual({ isHandedIn, isMarked });
});
