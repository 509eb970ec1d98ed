import { act, fireEvent, render, screen as view } from '@testing-library/react-native';
import { clearDialogs, openDialog, topDialog } from '../app/openDialogs';
import { PARENTAL_SETTINGS, readSettings } from '../app/settingKeys';
import { storage } from '../platform/storage';
import { appInCloud } from '../testing/appInCloud';
import { isParentsYear, ParentAge } from './locks/ParentAge';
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

describe('the quiz', () => {
  const question = (): string => view.getByText(/\d x \d/).props.children;
  const product = () => {
    const [, one, other] = /(\d) x (\d)/.exec(question()) ?? [];
    return Number(one) * Number(other);
  };
  function open(props = {}) {
    const { app } = appInCloud();
    app.put({ language: 'english' });
    openDialog(app, 'ParentUnlocker', props);
    render(<ParentUnlocker app={app} {...props} />);
    return { app, opened: () => app.state.dialogs.map(({ name }) => name) };
  }

  test('a right answer leads to the settings of the timer', async () => {
    const { opened } = open();
    type(`${product()}`.padStart(2, '0'));
    press('Submit');
    await pass(1500);
    expect(opened()).toEqual(['ParentUnlocker']);
    await pass(500);
    expect(opened()).toEqual(['ParentTimerSetting']);
  });
  test('a wrong one brings a new question, which has to be answered', async () => {
    const { opened } = open();
    type(99);
    press('Submit');
    await pass(1000);
    expect(view.getByText('Incorrect, please re-enter')).toBeTruthy();
    await pass(1000);
    expect(view.queryByText('99')).toBeNull();
    expect(opened()).toEqual(['ParentUnlocker']);
  });
  test('whoever returns in the last moment has not opened anything', async () => {
    const { opened } = open();
    type(product());
    press('Submit');
    await pass(500);
    view.unmount();
    await pass(3000);
    expect(opened()).toEqual(['ParentUnlocker']);
  });
  test('before the parents’ side there is no way round it, and nothing behind it', async () => {
    const { opened } = open({ blockReturn: true });
    expect(view.queryByLabelText('Return')).toBeNull();
    type(product());
    press('Submit');
    await pass(2000);
    expect(opened()).toEqual([]);
  });
});

test.each(['InitOption', 'ParentAge', 'ParentUnlocker'] as const)('no link leads past %s', (question) => {
  const { app } = appInCloud();
  openDialog(app, question);
  clearDialogs(app);
  openDialog(app, 'PendingLink');
  expect(topDialog(app)?.name).toBe(question);
});

test.each([
  ['1931', false],
  ['1932', true],
  ['2009', true],
  ['2010', false],
  ['2026', false],
  ['0000', false],
])('in 2025 a parent born in %s passes: %s', (year, passes) => expect(isParentsYear(year)).toBe(passes));

test('the first time a parent gives a year of birth, of which only that is kept', async () => {
  const { app } = appInCloud();
  app.put({ language: 'english' });
  openDialog(app, 'ParentAge');
  render(<ParentAge app={app} />);
  type(2019);
  press('Submit');
  await pass(2500);
  // A fifth digit begins anew.
  type(20191980);
  press('Submit');
  await pass(2000);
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
