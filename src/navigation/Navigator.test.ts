import { App } from '../app/App';
import { remeasure } from '../app/layout';
import type { OpenScreen } from '../stack/ScreenStack';
import { Navigator } from './Navigator';

jest.useFakeTimers({ doNotFake: ['queueMicrotask'] });

/** The screens that were open before, and those that are now, by their names. */
function change(from: string[], to: string[], currentScreen = from.at(-1)) {
  const app = new App();
  app.put({ currentScreen });
  const navigator = new Navigator({ app });
  remeasure(app);
  const tell = jest.fn();
  app.subscribe(tell);
  const open: Record<string, OpenScreen> = {};
  const screenOf = (name: string) => {
    open[name] ??= {
      name,
      params: { id: 7 },
      setParams: jest.fn(),
      view: { onReturn: jest.fn() },
    } as unknown as OpenScreen;
    return open[name];
  };
  navigator.onNavigationStateChange(from.map(screenOf), to.map(screenOf));
  return { app, tell, navigator, screenOf, top: screenOf(to.at(-1) as string) };
}
const settled = () => jest.advanceTimersByTimeAsync(1000);

test('a screen that comes into view again hears where from, and stays as it was left', async () => {
  const { app, screenOf, top } = change(['KidHome', 'KidHome2', 'PDFViewer'], ['KidHome', 'KidHome2']);
  await settled();
  expect(app.state).toMatchObject({
    currentScreen: 'KidHome2',
    openRoutes: ['KidHome', 'KidHome2'],
    navigator: top,
  });
  expect(top.view?.onReturn).toHaveBeenCalledWith('PDFViewer');
  expect(screenOf('KidHome').view?.onReturn).not.toHaveBeenCalled();
  expect(top.setParams).not.toHaveBeenCalled();
});

test('a new screen shows its bar', async () => {
  const { top } = change(['KidHome'], ['KidHome', 'Setting']);
  await settled();
  expect(top.setParams).toHaveBeenCalledWith({ fullscreen: false });
  expect(top.view?.onReturn).not.toHaveBeenCalled();
});

test('a changed parameter is no new route; nor is a course page on a course page, but whoever waits to come into view hears of it', async () => {
  const { app, top, tell, navigator } = change(['KidHome2'], ['KidHome2']);
  await settled();
  expect(tell).not.toHaveBeenCalled();
  const another = { ...top, view: { onReturn: jest.fn() } } as unknown as OpenScreen;
  navigator.onNavigationStateChange([top], [top, another]);
  await settled();
  expect(app.state.openRoutes).toHaveLength(2);
  expect(another.view?.onReturn).not.toHaveBeenCalled();
  expect(tell).toHaveBeenCalled();
});
