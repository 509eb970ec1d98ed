import { App } from '../app/App';
import { Navigator } from './Navigator';
import type { OpenScreen } from './ScreenStack';

jest.useFakeTimers({ doNotFake: ['queueMicrotask'] });

/** The screens that were open before, and those that are now, by their names. */
function change(from: string[], to: string[], currentScreen = from.at(-1)) {
  const app = new App();
  const page = { _fetchCourseData: jest.fn() };
  const course = { _fetchCourseData: jest.fn() };
  const film = { _willPlayNext: jest.fn() };
  Object.assign(app.state.references, { KidHome: page, KidHome2: [{}, course], WayfindAnimation: film });
  app.put({ currentScreen });

  const navigator = new Navigator({ app, navigateTo: 'LoginMain' });
  const marked = jest.fn();
  navigator.setState = marked;
  const open: Record<string, OpenScreen> = {};
  const screenOf = (name: string) => {
    open[name] ??= { name, params: { id: 7 }, setParams: jest.fn() } as unknown as OpenScreen;
    return open[name];
  };
  navigator.onNavigationStateChange(from.map(screenOf), to.map(screenOf));
  return { app, page, course, film, marked, top: screenOf(to.at(-1) as string) };
}
const settled = () => jest.advanceTimersByTimeAsync(1000);

test.each([
  ['a player', ['KidHome', 'MixContentPlayer'], ['KidHome'], 'home'],
  ['the settings', ['KidHome', 'Setting'], ['KidHome'], ''],
  ['a player over a course page', ['KidHome', 'KidHome2', 'PDFViewer'], ['KidHome', 'KidHome2'], 'course'],
  ['a web page in a film', ['WayfindAnimation', 'WayfindWebView'], ['WayfindAnimation'], 'film'],
  ['the words of a film', ['WayfindAnimation', 'WayfindVocab'], ['WayfindAnimation'], ''],
])('back from %s', async (_where, from, to, refreshed) => {
  const { app, page, course, film, top } = change(from, to);
  await settled();
  expect(app.state).toMatchObject({ prevScreen: from.at(-1), currentScreen: to.at(-1), navigator: top });
  const calls = { home: page._fetchCourseData, course: course._fetchCourseData, film: film._willPlayNext };
  const called = Object.entries(calls).filter(([, call]) => call.mock.calls.length);
  expect(called.map(([name]) => name).join()).toBe(refreshed);
  expect(top.setParams).not.toHaveBeenCalled();
});

test('a new screen shows its bar, and the way in marks the courses', async () => {
  const { marked, top } = change(['KidHome'], ['Router']);
  await settled();
  expect(top.setParams).toHaveBeenCalledWith({ fullscreen: false });
  expect(marked).toHaveBeenCalledWith({ activeFuncName: 'kidhome' });
});

test('a course page on a course page, or a changed parameter, is no new route', async () => {
  const { app, course } = change(['KidHome2'], ['KidHome2', 'KidHome2']);
  await settled();
  expect([app.state.prevScreen, course._fetchCourseData.mock.calls]).toEqual(['', []]);
});
