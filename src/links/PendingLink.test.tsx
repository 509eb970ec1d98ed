/*
 * Checks that a request which fails after its link was given up no longer leads anybody to the
 * sign-in screen.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { appInCloud } from '../testing/appInCloud';
import { PendingLink } from './PendingLink';

test('whoever has given up a link goes on with something else, though its page fails later', async () => {
  const { app, cloud } = appInCloud();
  const navigate = jest.fn();
  app.put({
    language: 'english',
    canInitNavigator: true,
    currentScreen: 'LoginMain',
    navigator: { navigate } as never,
    waitingLink: { kind: 'resource', code: '1202', isNew: true },
  });
  let fail = () => {};
  const until = new Promise<void>((done) => {
    fail = done;
  });
  cloud.fail({ path: '/main/get_promo', how: 'minus', until });
  render(<PendingLink app={app} />);
  fireEvent.press(await screen.findByRole('button', { name: 'Close' }));
  // On LoginMain goToSignIn wouldn't navigate anyway, so without this move the test would pass
  // even if the late failure were heeded.
  app.put({ currentScreen: 'PasswordNavigator' });
  await act(async () => {
    fail();
    // Lets what follows the failure run before the check.
    await new Promise(setImmediate);
  });
  expect(navigate).not.toHaveBeenCalled();
});
