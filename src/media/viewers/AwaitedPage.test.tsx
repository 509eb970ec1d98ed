/*
 * Drives the web page's events by hand under fake timers and checks when a page stays, gives way
 * to a retry button or counts as there. GamePage stands for pages needed whole, PageArea for those
 * of use as soon as something shows.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import type { App } from '../../app/App';
import { SHOWN } from '../../platform/pageStart';
import { appInCloud } from '../../testing/appInCloud';
import { GamePage } from './GamePage';
import { PageArea } from './PageArea';

const page = () => screen.UNSAFE_queryByType('WebView' as never)?.props;
const retry = () => act(async () => fireEvent.press(screen.getByLabelText('Retry')));
const wait = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

const url = 'https://host/game';
const open = (draw: (app: App) => ReactElement) => {
  const { app } = appInCloud();
  app.put({ language: 'english' });
  render(draw(app));
  // An empty async act lets work begun by the first drawing settle before a test looks at the
  // page.
  return act(async () => undefined);
};
const openGame = () => open((app) => <GamePage app={app} game={{ url }} onClose={jest.fn()} />);

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

// Android reports the end of a page's process by the first event, iOS by the second.
test.each(['onRenderProcessGone', 'onContentProcessDidTerminate'])(
  'a game that the system has ended can be started again (%s)',
  async (ending) => {
    await openGame();
    // The page has loaded already, so its failure must also replace 'done'.
    act(() => page()?.onLoad({ nativeEvent: { url } }));
    act(() => page()?.[ending]());
    expect(page()).toBeUndefined();
    await retry();
    expect(page()?.source).toEqual({ uri: url });
  },
);

test('a game of which nothing comes can be asked for again', async () => {
  await openGame();
  act(() => page()?.onLoadProgress({ nativeEvent: { progress: 0.1 } }));
  // Twenty seconds without any further progress end the try.
  await wait(20_000);
  expect(page()).toBeUndefined();
  await retry();
  expect(page()).toBeDefined();
});

test('a game that still moves stays, and who has waited long may try again beside it', async () => {
  await openGame();
  // Eight rounds of 15 seconds make two minutes. The progress stays at 0.42, so the event itself
  // counts as movement, not a growing number.
  for (let seconds = 0; seconds < 120; seconds += 15) {
    act(() => page()?.onLoadProgress({ nativeEvent: { progress: 0.42 } }));
    await wait(15_000);
  }
  expect([page() !== undefined, screen.queryByLabelText('Retry') !== null]).toEqual([true, true]);
  act(() => page()?.onLoad({ nativeEvent: { url } }));
  expect(screen.queryByLabelText('Retry')).toBeNull();
});

test('a page counts as there once something of it can be seen, and stays if the rest never comes', async () => {
  const onProgress = jest.fn();
  await open((app) => <PageArea app={app} uri={url} onProgress={onProgress} />);
  // No onLoad follows; the message alone has to bring 'done', and the long silence after it must
  // not turn that into 'failed'.
  act(() => page()?.onMessage({ nativeEvent: { data: SHOWN, url } }));
  expect(onProgress).toHaveBeenLastCalledWith('done');
  await wait(120_000);
  expect([page() !== undefined, onProgress.mock.lastCall]).toEqual([true, ['done']]);
});
