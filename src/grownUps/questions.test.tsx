/*
 * Tests the questions that stand between a child and what only a grown-up may do: the locks
 * themselves, what a right answer opens, and how long it counts. Dialogs are entries in the app's
 * state, and nothing draws them here. So a test opens an entry, renders the matching component by
 * hand where keys are to be pressed, and then reads the entries to see where the answer has led.
 */
import { act, fireEvent, render, screen as view } from '@testing-library/react-native';
import type { App } from '../app/App';
import { askToExit } from '../app/askToExit';
import type { OpenDialog } from '../app/dialogProps';
import { companyUntil, displayParentalGate, noteGrownUp, withGrownUp } from '../app/grownUp';
import { swapTo } from '../app/members/swapTo';
import { clearDialogs, closeDialog, openDialog, topDialog } from '../app/openDialogs';
import { storage } from '../platform/storage';
import { appInCloud } from '../testing/appInCloud';
import { sleep } from '../testing/clocks';
import { ParentAge } from './locks/ParentAge';
import { ParentalGate } from './locks/ParentalGate';
import { ParentUnlocker } from './locks/ParentUnlocker';
import { PasscodeSetup } from './locks/PasscodeSetup';
import { openOutside } from './openOutside';
import { ParentTimerSetting } from './time/ParentTimerSetting';
import { PlayTimeSetting } from './time/PlayTimeSetting';

// The date matters for the year of birth: in 2025 somebody born in 2019 is a child.
beforeEach(() => jest.useFakeTimers({ now: new Date(2025, 5, 1) }));
afterEach(() => jest.useRealTimers());
/** In steps, so that what one of them draws can begin the next. */
const pass = async (ms: number) => {
  for (let left = ms; left > 0; left -= 500)
    await act(() => jest.advanceTimersByTimeAsync(Math.min(left, 500)));
};
const type = (digits: string | number) => {
  for (const digit of `${digits}`) fireEvent.press(view.getByLabelText(digit));
};
const press = (label: string) => fireEvent.press(view.getByLabelText(label));
const handIn = (digits: string | number) => {
  type(digits);
  press('Submit');
};

/**
 * To be called anew for each answer, since a mistake changes the sum.
 */
const product = () => {
  const [, one, other] = /(\d) x (\d)/.exec(view.getByText(/\d x \d/).props.children) ?? [];
  return Number(one) * Number(other);
};

describe('a lock', () => {
  // The entry and the drawn component get the same props; `opened` lists the entries by name, the
  // drawn one staying on screen even when its entry is gone.
  function open(props = {}, state = {}) {
    const { app } = appInCloud();
    app.put({ language: 'english', ...state });
    openDialog(app, 'ParentUnlocker', props);
    render(<ParentUnlocker app={app} {...props} />);
    return { app, opened: () => app.state.dialogs.map(({ name }) => name) };
  }

  test('a mistake is seen for a second; then another sum leads to the settings of the timer', async () => {
    const { opened } = open();
    handIn(99);
    expect(view.getByText('Incorrect, please re-enter')).toBeTruthy();
    // Right, but typed while the mistake is still shown: neither the digits nor the button count
    // then, so the dialog is still open a second later.
    handIn(product());
    await pass(1000);
    expect(opened()).toEqual(['ParentUnlocker']);
    handIn(product());
    await pass(1000);
    expect(opened()).toEqual(['ParentTimerSetting']);
  });
  test('nothing counts before it is handed in: digits can be taken back, and another sum be asked for', async () => {
    const { opened } = open();
    const sum = () => view.getByText(/\d x \d/).props.children;
    // Nothing is typed yet, so the button is disabled and this mustn't count as a mistake.
    press('Submit');
    // The answer has room for two digits: 98 stays and the 7 is dropped. Deleting then leaves 9.
    type(987);
    expect(view.queryByText('98')).not.toBeNull();
    press('Delete');
    expect(view.queryByText('98')).toBeNull();
    const before = sum();
    const random = jest.spyOn(Math, 'random');
    // Makes the next draw repeat the same two factors, so that the lock has to draw again. A
    // factor from 4 to 9 is turned back into its sixth of the range: 7 gives 3 / 6 + 0.01 = 0.51.
    // After these two values Math.random is itself again.
    for (const factor of before.match(/\d/g)) random.mockReturnValueOnce((factor - 4) / 6 + 0.01);
    press('New question');
    random.mockRestore();
    // The question mark is back where the digits stood, so the new sum starts with nothing typed.
    expect([sum() === before, view.queryByText('?') !== null]).toEqual([false, true]);
    type(product());
    // The right answer stands there for two seconds without being handed in, and nothing happens.
    await pass(2000);
    expect(opened()).toEqual(['ParentUnlocker']);
    press('Submit');
    await pass(1000);
    expect(opened()).toEqual(['ParentTimerSetting']);
  });
  test('whoever leaves in the last moment has not opened anything', async () => {
    const { opened } = open();
    handIn(product());
    // A right answer passes after a short wait, and unmounting clears that timer, so neither the
    // dialog nor the settings change.
    view.unmount();
    await pass(3000);
    expect(opened()).toEqual(['ParentUnlocker']);
  });
  test('before the parents’ side there is no way round it, and nothing behind it', async () => {
    const { opened } = open({ blockReturn: true });
    expect(view.queryByLabelText('Close')).toBeNull();
    handIn(product());
    await pass(1000);
    // With blockReturn the dialog just closes; the timer's settings, which open otherwise, would
    // lie in the way.
    expect(opened()).toEqual([]);
  });
  test('who has forgotten the passcode answers a sum, and it is gone once the answer is right', async () => {
    const { app, opened } = open({ blockReturn: true }, { parentalPasscode1: '1234' });
    press('Use Mathematics Identification');
    // A mistake after giving up the passcode must bring another sum and not the passcode's boxes;
    // the passcode itself is still kept.
    handIn(99);
    await pass(1000);
    expect(app.state.parentalPasscode1).toBe('1234');
    handIn(product());
    await pass(1000);
    expect([opened(), app.state.parentalPasscode1]).toEqual([[], undefined]);
  });
});

test('a gate opens for a right answer only, and goes on', async () => {
  const { app } = appInCloud();
  app.put({ language: 'english' });
  const onPass = jest.fn();
  // Stands for any errand: the gate's props are taken from the entry that this opens, so the test
  // covers the way from the request to the errand.
  displayParentalGate(app, 'SUPPORT', onPass);
  const [gate] = app.state.dialogs as OpenDialog<'ParentalGate'>[];
  render(<ParentalGate app={app} {...gate.props} />);
  // Each row holds what to type, how often onPass has run by then, and how many dialogs are left.
  // `product` is passed uncalled, because the sum it must read appears only after the first
  // mistake.
  for (const [answer, passes, open] of [
    [() => 99, 0, 1],
    [product, 1, 0],
  ] as const) {
    type(answer());
    // The last digit hands the answer in, but it is seen for a moment before the gate opens.
    expect(onPass).not.toHaveBeenCalled();
    await pass(1000);
    expect([onPass.mock.calls.length, app.state.dialogs.length]).toEqual([passes, open]);
  }
});

test('a passcode is taken when it is typed twice alike, and asked for from then on', async () => {
  const { app, alerts, press: answer } = appInCloud();
  app.put({ language: 'english' });
  render(<PasscodeSetup app={app} />);
  // Both rounds in one go: 1234, then 1235, which differs and brings the message.
  type(12341235);
  expect(alerts).toHaveLength(1);
  act(() => answer('I Got It'));
  // All eight digits are needed again, since the message clears the first round too.
  type(12341234);
  await pass(1);
  const isKept = async () => [app.state.parentalPasscode1, await storage.getItem('zoaZariParentalPasscode')];
  expect(await isKept()).toEqual(['1234', '1234']);

  const onPass = jest.fn();
  view.unmount();
  render(<ParentalGate app={app} mode="SUPPORT" onPass={onPass} />);
  type(1234);
  await pass(1000);
  // Passing with the passcode leaves it in place; it goes only when a sum has been answered in its
  // stead.
  expect([onPass.mock.calls.length, ...(await isKept())]).toEqual([1, '1234', '1234']);
});

// These questions outlast clearDialogs, and a link that comes in later doesn't get on top of them.
test.each(['InitOption', 'ParentAge', 'ParentUnlocker'] as const)('no link leads past %s', (question) => {
  const { app } = appInCloud();
  openDialog(app, question);
  clearDialogs(app);
  openDialog(app, 'PendingLink');
  expect(topDialog(app)?.name).toBe(question);
});

test.each(['ParentAge', 'ParentUnlocker'] as const)(
  'a child turns back from %s to the choice',
  (question) => {
    const { app } = appInCloud();
    // Somebody who has said they are a child gets a Close here, though blockReturn is set; it
    // leads back to the first choice and not into the app.
    app.put({ language: 'english', asyncStorage: { type: 'STUDENT' } });
    openDialog(app, question, { blockReturn: true });
    const Question = { ParentAge, ParentUnlocker }[question];
    render(<Question app={app} blockReturn />);
    press('Close');
    expect(app.state.dialogs.map(({ name }) => name)).toEqual(['InitOption']);
  },
);

test('until somebody has said who is there, the way out of the app takes a grown-up, and “Back” is none', () => {
  const { app, alerts } = appInCloud();
  const goOn = jest.fn();
  // Two moments in which nobody is known yet: while the logo is up, and while the first choice is
  // open. The gate has to come up in both, above whatever is there.
  app.put({ isLogoUp: true });
  withGrownUp(app, 'OPENLINK', goOn);
  expect(topDialog(app)?.name).toBe('ParentalGate');
  closeDialog(app, 'ParentalGate');
  openDialog(app, 'InitOption');
  app.put({ isLogoUp: false });
  withGrownUp(app, 'OPENLINK', goOn);
  expect(topDialog(app)?.name).toBe('ParentalGate');
  expect(goOn).not.toHaveBeenCalled();
  // Leaving by “Back” isn't even offered at this point, so no alert may appear.
  void askToExit(app);
  expect(alerts).toEqual([]);
});

// The number is how many of two errands in a row bring up the gate.
test.each([
  ['a child alone is asked anew for the next errand', false, 2],
  ['a parent on their own side is there from then on', true, 1],
])('after an answer %s', async (_what, isParent, expected) => {
  const { app } = appInCloud();
  app.put({ asyncStorage: { familyToken: 'token' }, isParent, isParentSeen: false });
  let asked = 0;
  for (const _errand of [1, 2]) {
    withGrownUp(app, 'OPENLINK', jest.fn());
    const gate = topDialog(app) as OpenDialog<'ParentalGate'> | undefined;
    if (gate) asked += 1;
    // Closing the gate with its own onPass does what a right answer does, without drawing a lock.
    closeDialog(app, 'ParentalGate', gate?.props.onPass);
    await pass(1);
  }
  expect(asked).toBe(expected);
});

test('an answer counts for what it has let begin, but not once the device has slept', () => {
  const { app } = appInCloud();
  app.put({ isParent: false });
  // The answer counts until a moment on the app's own clock, the same one that the pauses go by.
  const counts = () => performance.now() < companyUntil(app);
  expect(counts()).toBe(false);
  displayParentalGate(app, 'SWAPACCOUNT', jest.fn());
  (topDialog(app) as OpenDialog<'ParentalGate'>).props.onPass();
  expect(counts()).toBe(true);
  // That clock stands still in sleep, so the hour has to be noticed in some other way.
  sleep(3_600_000);
  expect(counts()).toBe(false);
});

// Each row opens something that a grown-up may leave lying open and returns the step that a child
// could then take there.
test.each<[string, (app: App) => () => void]>([
  [
    'the family’s cards',
    (app) => {
      openDialog(app, 'MemberCards', { mode: '' });
      return () => swapTo(app, { permit_user: '103' });
    },
  ],
  [
    'the time to play',
    (app) => {
      render(<PlayTimeSetting app={app} />);
      return () => press('Start Timer');
    },
  ],
  [
    'the timer',
    (app) => {
      render(<ParentTimerSetting app={app} />);
      return () => fireEvent.press(view.getByRole('switch'));
    },
  ],
])('%s, left open by a grown-up, take one again an hour later', (_what, open) => {
  const { app, cloud } = appInCloud();
  app.put({ isParent: false, language: 'english', useParentTimer: true, timeSetting: 10 });
  const use = open(app);
  const isAsked = () => {
    use();
    return topDialog(app)?.name === 'ParentalGate';
  };
  noteGrownUp(app);
  sleep(3_600_000);
  expect(isAsked()).toBe(true);
  // The step was held back entirely: the settings are as before and the cloud has heard nothing.
  expect([app.state.useParentTimer, app.state.timeSetting, cloud.seen]).toEqual([true, 10, []]);
  closeDialog(app, 'ParentalGate');
  noteGrownUp(app);
  // The same step goes through without a question right after a grown-up has been noted, so it was
  // the hour that made the difference.
  expect(isAsked()).toBe(false);
});

test('whoever waits for a page of the web goes on once the question has been put away', async () => {
  const { app } = appInCloud();
  app.put({ isParent: false });
  const goOn = jest.fn();
  void openOutside(app, 'https://host/frogs').then(goOn);
  await pass(1);
  expect(goOn).not.toHaveBeenCalled();
  closeDialog(app, 'ParentalGate');
  await pass(1);
  // Closing the gate unanswered must still settle the promise, or the caller would wait for ever.
  // Undefined means that no grown-up let it, which differs from a page that failed to open.
  expect(goOn).toHaveBeenCalledWith(undefined);
});

test('the first time a parent gives a year of birth, of which only that is kept', async () => {
  const { app } = appInCloud();
  app.put({ language: 'english' });
  openDialog(app, 'ParentAge');
  render(<ParentAge app={app} />);
  // Six years old in the faked 2025, so the year is refused with words of its own.
  handIn(2019);
  expect(view.getByText(/doesn’t seem appropriate for a parent/)).toBeTruthy();
  // A refused year is shown for longer than a wrong sum, and until it goes no key counts.
  await pass(1500);
  // A fifth digit begins the year anew.
  type(2019);
  handIn(1980);
  await pass(1000);
  // What is kept is that a grown-up has answered, not the year 1980.
  expect(await storage.getItem('ZOAZariParentAge')).toBe('true');
  // The age question has made way for the unlocker, which has to be passed as well before the
  // parents' side.
  expect(app.state.dialogs).toMatchObject([{ name: 'ParentUnlocker', props: { blockReturn: true } }]);
});
