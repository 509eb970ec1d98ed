/*
 * Checks how trouble and questions reach the user, with `_alert` replaced so that no dialog has to
 * open.
 */
import { NO_ANSWER, OFFLINE } from '../api/ask';
import { linkTexts } from '../links/texts';
import { App } from './App';
import { askPerson, tellTrouble } from './talk';
import { commonTexts } from './texts/common';

// The second number is how often both the retry and the closing of the alert are expected: only
// OFFLINE gets a promise that the returning network settles.
test.each([
  [OFFLINE, 1],
  [NO_ANSWER, 0],
])('%i: what had no network goes once there is one, and its alert with it', async (result, times) => {
  // The network state has to be set before `tellTrouble`, which starts waiting on it at once.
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

test.each([
  ['what is asked', linkTexts, 'addToFamily', 'cn', '询问'],
  ['what is said', commonTexts, 'getDataFailure', 'zh', '訊息'],
] as const)(
  '%s bears its title, in the language in which it is said',
  (_what, texts, key, language, title) => {
    // The state starts in 'zh', so the 'cn' row passes only if the title follows the `language`
    // option.
    const app = new App();
    app._alert = jest.fn();
    void askPerson<string>(app, texts, key, ['yes', 'no'], { language });
    expect(app._alert).toHaveBeenCalledWith(title, expect.any(String), expect.any(Array), undefined);
  },
);
