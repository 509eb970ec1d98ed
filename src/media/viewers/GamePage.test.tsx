import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { appInCloud } from '../../testing/appInCloud';
import { GamePage } from './GamePage';

const page = () => screen.UNSAFE_queryByType('WebView' as never)?.props;

test.each(['onRenderProcessGone', 'onContentProcessDidTerminate'])(
  'a game that the system has ended can be started again (%s)',
  async (ending) => {
    const { app } = appInCloud();
    app.put({ language: 'english' });
    render(<GamePage app={app} game={{ url: 'https://host/game' }} onClose={jest.fn()} />);
    await act(async () => undefined);
    act(() => page()?.onLoad());
    act(() => page()?.[ending]());
    expect(page()).toBeUndefined();
    await act(async () => fireEvent.press(screen.getByLabelText('Retry')));
    expect(page()?.source).toEqual({ uri: 'https://host/game' });
  },
);
