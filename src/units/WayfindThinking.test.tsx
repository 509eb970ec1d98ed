import { act, fireEvent, screen } from '@testing-library/react-native';
import { startSound } from '../platform/sound';
import { layOut } from '../testing/layOut';
import { onStage } from '../testing/onStage';
import { WayfindThinking } from './WayfindThinking';

jest.mock('../platform/sound', () => ({ startSound: jest.fn(() => jest.fn()) }));
beforeEach(() => jest.useFakeTimers({ doNotFake: ['nextTick', 'queueMicrotask'] }));
afterEach(() => jest.useRealTimers());
const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

const spoken = (name: string, more: object = {}) => ({
  name,
  sound: [{ vo_lang: 'ENGLISH', file: `file:///${name}.mp3` }],
  ...more,
});
const questions = [spoken('Where?', { id: 1 }), spoken('Why?', { id: 2 })];
const answers = [spoken('Here.', { question_id: 1 }), spoken('Because.', { question_id: 2 })];

async function open(resourceType = 'trekway') {
  jest.mocked(startSound).mockClear();
  const params = { region: 'hk', rsLanguage: 'english', resourceId: '7', resourceType };
  const stage = onStage(WayfindThinking, params, {}, ({ cloud }) => {
    cloud.fail({ path: '/trek/get_extend_question', how: { result: 1, data: questions } });
    cloud.fail({ path: '/trek/get_extend_answer', how: { result: 1, data: answers } });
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
  expect(heard()).toEqual(['Where?', 'Here.', 'Why?', 'Where?'].map((name) => `file:///${name}.mp3`));
});

test('an answer that is left at once stays unsaid', async () => {
  await open();
  press('Display Answer');
  press('Question(2)');
  await pass(2000);
  expect(heard()).toEqual(['file:///Where?.mp3', 'file:///Why?.mp3']);
});
