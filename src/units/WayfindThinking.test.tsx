/*
 * Plays the question screen on fake time and checks what is spoken, what is shown and where the
 * way on leads. `open` plants questions, answers and the unit's details as replies in the
 * simulated cloud, then lets time pass until the first page has settled. Sounds aren't played: the
 * calls of the mocked `startSound`, in their order, are the record of what was heard.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { waits } from '../app/waits';
import { startSound } from '../platform/sound';
import { layOut } from '../testing/layOut';
import { onStage } from '../testing/onStage';
import { WayfindThinking } from './WayfindThinking';

jest.mock('../platform/sound', () => ({ startSound: jest.fn(() => jest.fn()) }));
// Two kinds of callbacks stay real, so that waiting code can go on while the timers stand still.
beforeEach(() => jest.useFakeTimers({ doNotFake: ['nextTick', 'queueMicrotask'] }));
afterEach(() => jest.useRealTimers());
/**
 * The async form lets promises settle between timers, and `act` applies the updates that follow
 * from them.
 */
const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

const spoken = (name: string, more: object = {}) => ({
  name,
  sound: [{ vo_lang: 'ENGLISH', file: `file:///${name}.mp3` }],
  ...more,
});
const questions = [spoken('Where?', { id: 1 }), spoken('Why?', { id: 2 })];
/**
 * Joined to the questions by `question_id`, so 'Here.' belongs to 'Where?'.
 */
const answers = [spoken('Here.', { question_id: 1 }), spoken('Because.', { question_id: 2 })];

async function open(resourceType = 'trekway', item: object[] | 'minus' = []) {
  // The mock is shared by the whole file, and without this the sounds of earlier tests would be
  // counted.
  jest.mocked(startSound).mockClear();
  const params = { region: 'hk', rsLanguage: 'english', resourceId: '7', resourceType };
  const stage = onStage(WayfindThinking, params, {}, ({ cloud }) => {
    cloud.fail({ path: '/trek/get_extend_question', how: { result: 1, data: questions } });
    cloud.fail({ path: '/trek/get_extend_answer', how: { result: 1, data: answers } });
    // A list becomes a good reply; 'minus' is passed on as the fault itself. `fail` serves for
    // both, as it sets how a path answers.
    const how = item === 'minus' ? item : { result: 1, data: { item } };
    cloud.fail({ path: '/main/get_full_info', how });
  });
  await pass(600);
  layOut();
  await pass(1000);
  return stage;
}
const press = (label: string) => fireEvent.press(screen.getByLabelText(label));
const heard = () => jest.mocked(startSound).mock.calls.map(([source]) => source);

test('every page begins with its question, also when somebody has looked at the answer before', async () => {
  await open();
  press('Display Answer');
  await pass(1000);
  press('Question(2)');
  await pass(1000);
  expect(screen.queryByLabelText('Hide Answer')).toBeNull();
  expect(screen.queryByText('Because.')).toBeNull();
  press('Question(1)');
  await pass(1000);
  expect(screen.queryByText('Here.')).toBeNull();
  // 'Where?' is heard again on the return, but 'Here.' isn't: the opened answer was closed when
  // the page was left.
  expect(heard()).toEqual(['Where?', 'Here.', 'Why?', 'Where?'].map((name) => `file:///${name}.mp3`));
});

test.each([
  ['a unit of the series', 'trekway', [], 'WayfindSharing'],
  ['another one with ideas', 'learn', [{ item_type: 'multi' }], 'WayfindThinking2'],
  ['another one without', 'learn', [{ item_type: 'vocab' }], undefined],
  ['another one of which nobody knows', 'learn', 'minus' as const, undefined],
])('%s leads on to what the family can do', async (_what, type, item, route) => {
  const { navigation } = await open(type, item);
  // Several pages may each draw the button, so the first will do. With none, nothing is pressed
  // and the last route is undefined, as the table expects.
  const ways = screen.queryAllByRole('button', { name: 'Go to Family Exploration' });
  if (ways.length) fireEvent.press(ways[0]);
  expect(navigation.navigate.mock.lastCall?.[0]).toBe(route);
});

test('the way on that an outage has kept away comes later', async () => {
  const { app, cloud } = await open('learn', 'minus');
  const ways = () => screen.queryAllByRole('button', { name: 'Go to Family Exploration' }).length;
  cloud.heal();
  cloud.fail({ path: '/main/get_full_info', how: { result: 1, data: { item: [{ item_type: 'multi' }] } } });
  act(() => app.setState({ isNetworkConnected: false }));
  // Going offline and waiting past this delay must not bring the button. It comes after the
  // connection is back, when the ideas are asked for again.
  await pass(waits.othersChange + 1);
  expect(ways()).toBe(0);
  act(() => app.setState({ isNetworkConnected: true }));
  await pass(1000);
  expect(ways()).toBeGreaterThan(0);
});

test('an answer that is left at once stays unsaid', async () => {
  await open();
  press('Display Answer');
  // No time passes between the two presses, so 'Here.' has no chance to begin.
  press('Question(2)');
  await pass(2000);
  expect(heard()).toEqual(['file:///Where?.mp3', 'file:///Why?.mp3']);
});
