/*
 * Tries out SectionScreen through a small section of words, with faked timers and a mocked sound
 * player. Each test sets the reply, opens the section on a stage, lets time pass and then looks at
 * the sounds started, the log calls sent and the text on the screen. The reply and the set of
 * drawn pages are shared variables that open sets afresh.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import type { Reply } from '../../api/ask';
import { startSound } from '../../platform/sound';
import { layOut } from '../../testing/layOut';
import { onStage } from '../../testing/onStage';
import { newSection, type SectionParams, SectionScreen } from './SectionScreen';

// Each start returns a function of its own, so code that calls the result to stop a sound still
// works.
jest.mock('../../platform/sound', () => ({ startSound: jest.fn(() => jest.fn()) }));
// These two stay real so that work queued through them goes on while the clock stands still.
beforeEach(() => jest.useFakeTimers({ doNotFake: ['nextTick', 'queueMicrotask'] }));
afterEach(() => jest.useRealTimers());
const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

const sixty = Array.from({ length: 60 }, (_, number) => `word ${number}`);
/**
 * Read at the moment of each fetch, so a test can change it before a retry.
 */
let answer: Reply<string[]>;
let drawn: Set<number>;

class Words extends SectionScreen<SectionParams, string> {
  state = newSection<string>();
  protected readonly logType = 'vocab';
  protected fetchPages = async () => answer;
  protected tabOf = (label: string) => ({ icon: 'vocabulary' as const, label });
  protected clipsOf = (word: string) => [`file:///${word}.mp3`];
  protected drawPage(word: string, index: number) {
    drawn.add(index);
    return <Text>{`page of ${word}`}</Text>;
  }
}

async function open(reply: Reply<string[]>, params: Partial<SectionParams> = {}) {
  answer = reply;
  drawn = new Set();
  jest.mocked(startSound).mockClear();
  const its = { region: 'hk', rsLanguage: 'english', resourceId: '7', sectionCompleted: false, ...params };
  const stage = onStage(Words, its);
  // Lets the reply arrive and the first pages draw, yet ends before the first word speaks or the
  // section is noted.
  await pass(600);
  layOut();
  const noted = () => stage.cloud.seen.filter(({ path }) => path === '/main/set_log').length;
  const heard = () => jest.mocked(startSound).mock.calls.map(([source]) => source);
  return { ...stage, noted, heard };
}

test('a section speaks, counts as seen after a moment, and holds only the pages near the one in view', async () => {
  const { noted, heard } = await open({ result: 1, data: sixty });
  expect(noted()).toBe(0);
  // With the 600 ms of opening, 2700 ms have passed by now.
  await pass(2100);
  expect([noted(), heard()]).toEqual([1, ['file:///word 0.mp3']]);
  // Counts different pages, not renders: at most 3 of the 60 were drawn.
  expect(drawn.size).toBeLessThan(4);
});

test('quick changes of the page leave one voice: that of the last one', async () => {
  const { heard } = await open({ result: 1, data: sixty });
  for (const word of ['word 1', 'word 2', 'word 3']) {
    fireEvent.press(screen.getByLabelText(word));
    // Shorter than the wait before a page speaks, so each press must silence the one before; word
    // 0 must not be heard either.
    await pass(100);
  }
  await pass(1000);
  expect(heard()).toEqual(['file:///word 3.mp3']);
});

// Results -1 and 24 count as not loaded, while 9 reads the same as a successful but empty list.
test.each([
  ['an outage', { result: -1, data: [] }, /didn’t load/],
  ['a sign-in that has ended', { result: 24, data: [] }, /didn’t load/],
  ['a refusal', { result: 9, data: [] }, /nothing here yet/],
  ['an empty section', { result: 1, data: [] }, /nothing here yet/],
])('%s says so, and nothing counts as seen', async (_what, reply, text) => {
  const { noted } = await open(reply);
  await pass(5000);
  expect(screen.getByText(text)).toBeTruthy();
  expect(noted()).toBe(0);
});

test('after an outage it can be tried again', async () => {
  await open({ result: -1, data: [] });
  answer = { result: 1, data: ['word 0'] };
  fireEvent.press(screen.getByRole('button', { name: 'Retry' }));
  await pass(100);
  expect(screen.queryByText(/didn’t load/)).toBeNull();
});

test('what was done before is not noted again, and a closed section is silent', async () => {
  const { noted, heard, unmount } = await open({ result: 1, data: sixty }, { sectionCompleted: true });
  // Closed while the first word is still waiting to speak, which shows that unmounting cancels it.
  unmount();
  await pass(5000);
  expect([noted(), heard()]).toEqual([0, []]);
});
