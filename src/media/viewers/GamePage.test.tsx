/*
 * Checks that a game can be started again after its web view has ended or its page hasn't answered
 * in time. The tests call the WebView's own props in place of the system.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { waits } from '../../app/waits';
import { appInCloud } from '../../testing/appInCloud';
import { GamePage } from './GamePage';

/**
 * Undefined while no WebView is drawn; the first test relies on that.
 */
const page = () => screen.UNSAFE_queryByType('WebView' as never)?.props;

async function open() {
  const { app } = appInCloud();
  app.put({ language: 'english' });
  render(<GamePage app={app} game={{ url: 'https://host/game' }} onClose={jest.fn()} />);
  // Lets the pending promises settle, so the page has its source.
  await act(async () => undefined);
}
const retry = () => act(async () => fireEvent.press(screen.getByLabelText('Try again')));

test.each(['onRenderProcessGone', 'onContentProcessDidTerminate'])(
  'a game that the system has ended can be started again (%s)',
  async (ending) => {
    await open();
    act(() => page()?.onLoad());
    act(() => page()?.[ending]());
    expect(page()).toBeUndefined();
    await retry();
    expect(page()?.source).toEqual({ uri: 'https://host/game' });
  },
);

test('a game whose page never answers can be asked for again; one that is there stays', async () => {
  // Comes before open(), so that timers started on mounting are fake as well.
  jest.useFakeTimers();
  await open();
  act(() => void jest.advanceTimersByTime(waits.pageGivesUp));
  await retry();
  act(() => page()?.onLoad());
  act(() => void jest.advanceTimersByTime(waits.pageGivesUp));
  expect(page()?.source).toEqual({ uri: 'https://host/game' });
  jest.useRealTimers();
});
