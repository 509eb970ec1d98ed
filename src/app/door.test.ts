/*
 * Checks when `goOut` opens a link at once and when a parent has to answer first. `atTheDoor`
 * builds a signed-in family, lays the state of the case over it and replaces `openLink` by a spy;
 * each test then leaves, and answers or puts away the question.
 */
import { waysOut } from '../platform/out/waysOut';
import { familyInCloud } from '../testing/appInCloud';
import type { OpenDialog } from './dialogProps';
import { goOut } from './door';
import { topDialog } from './openDialogs';
import { waits } from './waits';

// The spies sit on the shared `waysOut` and on `Date`, so a clock set ahead would reach the next
// test.
afterEach(() => jest.restoreAllMocks());

async function atTheDoor(place: object) {
  const { app } = await familyInCloud();
  app.setState(place);
  const open = jest.spyOn(waysOut, 'openLink').mockResolvedValue(true);
  const leave = () => void goOut(app, ({ openLink }) => openLink('https://elsewhere.test/'));
  /** Answers the question for parents, where there is one. */
  const answer = async () => {
    // Picked up before the dialogs are emptied, as it couldn't be found afterwards. Where no
    // question is open, answering does nothing.
    const gate = topDialog(app) as OpenDialog<'ParentalGate'> | undefined;
    app.setState({ dialogs: [] });
    gate?.props.onPass();
    // Lets the waiting promises of `goOut` run before anything is counted.
    await new Promise(setImmediate);
  };
  return { app, open, leave, answer };
}
const signedOut = { asyncStorage: { familyToken: '' }, isParentSeen: false };

// The number is how often the link has opened before an answer; after it the count is 1 in each
// case.
test.each([
  ['a parent is there', {}, 1],
  ['nobody has shown to be one', { isParentSeen: false }, 0],
  ['a child is alone', { isParent: false }, 0],
  ['the app is starting', { isLogoUp: true }, 0],
  ['nobody is signed in', signedOut, 0],
])('while %s, a way out opens by itself or asks for a grown-up first', async (_who, place, opened) => {
  const { open, leave, answer } = await atTheDoor(place);
  leave();
  await new Promise(setImmediate);
  expect(open).toHaveBeenCalledTimes(opened);
  await answer();
  expect(open).toHaveBeenCalledTimes(1);
});

test('before a sign-in one answer is enough for what follows, until the device may have changed hands', async () => {
  const { app, open, leave, answer } = await atTheDoor(signedOut);
  leave();
  await answer();
  leave();
  // Nothing is awaited here: with company still counting, the link opens within the call itself.
  expect([open.mock.calls.length, app.state.dialogs]).toEqual([2, []]);
  const later = Date.now() + waits.grownUpStays;
  // Only this clock moves on. `performance.now` doesn't, and the longer of the two spans decides.
  jest.spyOn(Date, 'now').mockReturnValue(later);
  leave();
  expect([open.mock.calls.length, topDialog(app)?.name]).toEqual([2, 'ParentalGate']);
});

test('who puts the question away stays', async () => {
  const { app, open, leave } = await atTheDoor(signedOut);
  leave();
  app.setState({ dialogs: [] });
  await new Promise(setImmediate);
  expect(open).not.toHaveBeenCalled();
});
