import { act, fireEvent, render, screen as view } from '@testing-library/react-native';
import { BackHandler, Text } from 'react-native';
import { App } from '../app/App';
import type { NavigationHandle } from '../app/navigation';
import { Screen, type ScreenContext } from '../app/Screen';
import { handleBack } from '../platform/backHandlers';
import { Layer } from '../ui/Layer';
import { OverAllHost } from '../ui/OverAll';
import { RouteStack } from './RouteStack';

// The windows that `Explained` opens need the real host, which `start` renders beside the stack.
jest.unmock('../ui/OverAll');
jest.useFakeTimers();

/**
 * Holds the pages that are mounted, whether in view or not, so that a test can tell a covered
 * screen from a closed one.
 */
const open = new Set<Page>();
class Page extends Screen<{ name?: string }> {
  protected onMount() {
    // The timer does nothing; it is there so that a page which isn't cleaned up shows in the timer
    // count of the last test.
    this.timers.every(1000, () => undefined);
    open.add(this);
    this.atClose(() => void open.delete(this));
  }
  render() {
    return <Text>{`${this.navigation.name} ${this.params.name ?? ''}`}</Text>;
  }
}
class Flow extends Screen {
  /**
   * Leaves the system's back button to the steps inside.
   */
  protected onBackPress = () => false;
  render() {
    return <RouteStack routes={{ Reg1: Page, Reg2: Page }} initial="Reg1" context={this.props} />;
  }
}
class Explained extends Screen {
  render() {
    return (
      <Layer>
        <Text>How to get a medal?</Text>
      </Layer>
    );
  }
}
class Broken extends Screen {
  render(): never {
    throw new Error('There is nothing to draw.');
  }
}
/**
 * Fails as a screen's file does when it can't be loaded, whereas `Broken` loads and then throws
 * while drawing.
 */
const missing = () => Promise.reject(new Error('There is no network.'));
/**
 * Most names share one class, because the rules for homes and the like go by the route's name and
 * not by its screen.
 */
const routes = {
  Missing: missing,
  Broken,
  Router: Page,
  KidHome: Page,
  Setting: Page,
  Achievement: Explained,
  Coin: Page,
  Bookmark: Page,
  PDFViewer: Page,
  ImageViewerWithDownload: Page,
  RegNavigator: Flow,
};

const openAs = (name: string) => [...open].filter(({ navigation }) => navigation.name === name);

function start() {
  const app = new App();
  const context: ScreenContext = { app };
  const onChange = jest.fn();
  render(
    <>
      <RouteStack routes={routes} initial="Router" context={context} onChange={onChange} />
      <OverAllHost />
    </>,
  );
  // A second is more than the 300 ms of a slide, so the screen that leaves is gone before the app
  // gets its new navigator, the last of the current screens told to `onChange`.
  const move = (work: (top: NavigationHandle) => void) => {
    act(() => work(app.state.navigator as NavigationHandle));
    act(() => void jest.advanceTimersByTime(1000));
    act(() => app.put({ navigator: onChange.mock.lastCall?.[1].at(-1) }));
  };
  // Trimmed, since a page without a `name` parameter draws its route's name with a space behind
  // it.
  const seen = () => view.getAllByText(/./).map(({ props }) => props.children.trim());
  return { app, move, seen, onChange };
}

test('a route that is open is gone back to, with its parameters kept; a push opens it once more', () => {
  const { move, seen } = start();
  move((top) => top.navigate('PDFViewer', { pdfUrl: 'a', name: 'hello' }));
  move((top) => top.push('ImageViewerWithDownload', { imageUrl: 'b', name: '1' }));
  move((top) => top.push('ImageViewerWithDownload', { imageUrl: 'c', name: '2' }));
  expect(seen()).toEqual(['ImageViewerWithDownload 2']);
  expect(openAs('ImageViewerWithDownload')).toHaveLength(2);
  // Only `pdfUrl` is given, so the "hello" seen next comes from the first opening. Both image
  // viewers above it are closed.
  move((top) => top.navigate('PDFViewer', { pdfUrl: 'd' }));
  expect(seen()).toEqual(['PDFViewer hello']);
  expect(openAs('ImageViewerWithDownload')).toHaveLength(0);
});

test('two quick taps on "back" close one screen; a home has no way back, and nobody goes back to the way in', () => {
  const { move, seen } = start();
  move((top) => top.navigate('Bookmark'));
  move((top) => top.goBack());
  expect(seen()).toEqual(['Bookmark']);
  move((top) => top.navigate('KidHome'));
  move((top) => top.navigate('Setting'));
  move((top) => top.navigate('Coin'));
  // Both calls fall into one step, before the slide has ended; only Coin may close.
  move((top) => {
    top.goBack();
    top.goBack();
  });
  expect(seen()).toEqual(['Setting']);
  move((top) => top.goBack());
  move((top) => top.goBack());
  expect(seen()).toEqual(['KidHome']);
});

test('a window of a screen lies over no other, and is there again with its own', () => {
  const { move, seen } = start();
  move((top) => top.navigate('Achievement'));
  expect(seen()).toEqual(['How to get a medal?']);
  move((top) => top.navigate('Coin'));
  expect(seen()).toEqual(['Coin']);
  move((top) => top.goBack());
  expect(seen()).toEqual(['How to get a medal?']);
});

test('the steps of a flow know the routes outside, and its first step leads out', () => {
  const { app, move, seen } = start();
  move((top) => top.navigate('Setting'));
  move((top) => top.navigate('RegNavigator', { initialView: 'Reg1' }));
  // Takes the handle from the mounted page, since the app's navigator is the flow's own screen and
  // not a step in it.
  const step = (name: string) => openAs(name)[0].navigation;
  expect(app.state.navigator?.name).toBe('RegNavigator');
  act(() => step('Reg1').navigate('Reg2', { reg1Data: '', emailPhone: '' }));
  act(() => void jest.advanceTimersByTime(1000));
  expect(seen()).toEqual(['Reg2']);
  move(() => step('Reg2').navigate('Coin'));
  // Reg2 is still the last step of its flow, but Coin covers the flow, so it doesn't count as on
  // top.
  expect([seen(), step('Reg2').isOnTop()]).toEqual([['Coin'], false]);
  move((top) => top.goBack());
  act(() => step('Reg2').goBack());
  act(() => void jest.advanceTimersByTime(1000));
  // The flow has no step before Reg1, so this closes RegNavigator on the outer stack.
  move(() => step('Reg1').goBack());
  expect(seen()).toEqual(['Setting']);
});

test.each(['Missing', 'Broken'])('a screen can be left although its file is %s', async (name) => {
  const { app, move, seen } = start();
  app.put({ language: 'english' });
  move((top) => top.navigate('Setting'));
  // React reports the errors on the console, which would clutter the test's output.
  const log = jest.spyOn(console, 'error').mockImplementation();
  move((top) => top.navigate(name as 'Coin'));
  // Lets the rejected promise of `Missing` settle, so that the substitute with its "Back" button
  // is drawn.
  await act(async () => undefined);
  log.mockRestore();
  fireEvent.press(view.getByRole('button', { name: 'Back' }));
  act(() => void jest.advanceTimersByTime(1000));
  expect(seen()).toEqual(['Setting']);
});

test.each(['Missing', 'Broken'])(
  'from a home that is %s no press of "back" leads out of the app',
  async (name) => {
    const { move } = start();
    const log = jest.spyOn(console, 'error').mockImplementation();
    move((top) => top.navigate(name as 'Coin'));
    await act(async () => undefined);
    log.mockRestore();
    // True means that the press was used up here, so the system doesn't act on it by leaving the
    // app.
    expect(handleBack()).toBe(true);
  },
);

test('a screen opened and closed fifty times leaves nothing behind', () => {
  const listeners = jest.spyOn(BackHandler, 'addEventListener');
  const { app, move } = start();
  const count = () => [
    (app as unknown as { listeners: Set<unknown> }).listeners.size,
    jest.getTimerCount(),
    listeners.mock.results.filter(({ value }) => !value.remove.mock?.calls.length).length,
  ];
  // One round trip before the first count, so that what is set up only once doesn't look like
  // something left behind.
  move((top) => top.navigate('KidHome'));
  move((top) => top.navigate('Setting'));
  move((top) => top.goBack());
  const before = count();
  for (let times = 0; times < 50; times++) {
    move((top) => top.push('Bookmark'));
    move((top) => top.goBack());
  }
  expect([count()[0], count()[1]]).toEqual([before[0], before[1]]);
});
