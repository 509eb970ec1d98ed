import { act, fireEvent, render, screen as view } from '@testing-library/react-native';
import { clearDialogs, closeDialog, openDialog, topDialog } from '../app/openDialogs';
import { PARENTAL_SETTINGS, readSettings } from '../app/settingKeys';
import { storage } from '../platform/storage';
import { appInCloud } from '../testing/appInCloud';
import { isRightAnswer, withGrownUp } from './gate';
import { ParentAge } from './locks/ParentAge';
import { ParentUnlocker } from './locks/ParentUnlocker';
import { chooseMinutes, switchTimer } from './time/timerSetting';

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

describe('a lock', () => {
  const product = () => {
    const [, one, other] = /(\d) x (\d)/.exec(view.getByText(/\d x \d/).props.children) ?? [];
    return Number(one) * Number(other);
  };
  function open(props = {}, state = {}) {
    const { app } = appInCloud();
    app.put({ language: 'english', ...state });
    openDialog(app, 'ParentUnlocker', props);
    render(<ParentUnlocker app={app} {...props} />);
    return { app, opened: () => app.state.dialogs.map(({ name }) => name) };
  }

  test('after a mistake the right answer counts at once, and leads to the settings of the timer', async () => {
    const { opened } = open();
    type(99);
    expect(view.getByText('That’s not right. Please try again')).toBeTruthy();
    type(product());
    expect(opened()).toEqual(['ParentUnlocker']);
    await pass(1000);
    expect(opened()).toEqual(['ParentTimerSetting']);
  });
  test('whoever leaves in the last moment has not opened anything', async () => {
    const { opened } = open();
    type(product());
    view.unmount();
    await pass(3000);
    expect(opened()).toEqual(['ParentUnlocker']);
  });
  test('before the parents’ side there is no way round it, and nothing behind it', async () => {
    const { opened } = open({ blockReturn: true });
    expect(view.queryByLabelText('Close')).toBeNull();
    type(product());
    await pass(1000);
    expect(opened()).toEqual([]);
  });
  test('who has forgotten the passcode answers a sum, and it is gone once the answer is right', async () => {
    const { app, opened } = open({ blockReturn: true }, { parentalPasscode1: '1234' });
    press('Use a sum instead');
    type('99');
    await pass(1000);
    expect(app.state.parentalPasscode1).toBe('1234');
    type(product());
    await pass(1000);
    expect([opened(), app.state.parentalPasscode1]).toEqual([[], undefined]);
  });
});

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
    app.put({ language: 'english', asyncStorage: { type: 'STUDENT' } });
    openDialog(app, question, { blockReturn: true });
    const Question = { ParentAge, ParentUnlocker }[question];
    render(<Question app={app} blockReturn />);
    press('Close');
    expect(app.state.dialogs.map(({ name }) => name)).toEqual(['InitOption']);
  },
);

test('until somebody has said who is there, the way out of the app takes a grown-up', () => {
  const { app } = appInCloud();
  const goOn = jest.fn();
  app.put({ isLogoUp: true });
  withGrownUp(app, 'OPENLINK', goOn);
  expect(topDialog(app)?.name).toBe('ParentalGate');
  closeDialog(app, 'ParentalGate');
  openDialog(app, 'InitOption');
  app.put({ isLogoUp: false });
  withGrownUp(app, 'OPENLINK', goOn);
  expect(topDialog(app)?.name).toBe('ParentalGate');
  expect(goOn).not.toHaveBeenCalled();
});

test.each([
  ['1931', false],
  ['1932', true],
  ['2007', true],
  ['2008', false],
  ['0000', false],
])('in 2025 a parent born in %s passes: %s', (year, passes) =>
  expect(isRightAnswer({ kind: 'birth', digits: 4 }, year)).toBe(passes),
);

test('the first time a parent gives a year of birth, of which only that is kept', async () => {
  const { app } = appInCloud();
  app.put({ language: 'english' });
  openDialog(app, 'ParentAge');
  render(<ParentAge app={app} />);
  type(2019);
  type(1980);
  await pass(1000);
  expect(await storage.getItem('ZOAZariParentAge')).toBe('true');
  expect(app.state.dialogs).toMatchObject([{ name: 'ParentUnlocker', props: { blockReturn: true } }]);
});

test('the timer begins with half an hour of play, and keeps what a parent chooses', async () => {
  const { app } = appInCloud();
  const kept = () => readSettings(PARENTAL_SETTINGS);
  switchTimer(app, true);
  chooseMinutes(app, 'newPlayTime', 45);
  expect(await kept()).toMatchObject({ useParentTimer: true, newPlayTime: 45, newRecessTime: 15 });
  switchTimer(app, false);
  expect(await kept()).toMatchObject({ useParentTimer: false, newPlayTime: 0, newRecessTime: 0 });
  switchTimer(app, true);
  expect(app.state).toMatchObject({ newPlayTime: 30, newRecessTime: 15 });
});
