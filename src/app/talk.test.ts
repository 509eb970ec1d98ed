import { NO_ANSWER, OFFLINE } from '../api/ask';
import { App } from './App';
import { tellTrouble } from './talk';

test.each([
  [OFFLINE, 1],
  [NO_ANSWER, 0],
])('%i: what had no network goes once there is one, and its alert with it', async (result, times) => {
  const app = new App();
  app.setState({ isNetworkConnected: result !== OFFLINE });
  const isGone = jest.fn();
  app._alert = (_title, _message, _buttons, until) => void until?.then(isGone);
  const retry = jest.fn();
  const onGiveUp = jest.fn();
  void tellTrouble(app, { result, data: undefined }, { retry, onGiveUp });
  await new Promise(setImmediate);
  expect(retry).not.toHaveBeenCalled();
  app.setState({ isNetworkConnected: true });
  await new Promise(setImmediate);
  expect([isGone, retry, onGiveUp].map(({ mock }) => mock.calls.length)).toEqual([times, times, 0]);
});
