/*
 * Runs DrQuillInfo on a test stage with a prepared answer from the cloud and checks what it opens,
 * says and offers. Each test calls open with its items, presses buttons by their labels and moves
 * the fake clock on, since speech waits for a timer. What was said is read back from the calls to
 * the mocked startSound.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import type { ResourceItemRecord } from '../api/records';
import { startSound } from '../platform/sound';
import { onStage } from '../testing/onStage';
import { DrQuillInfo } from './DrQuillInfo';

// The inner mock stands for the function that startSound returns, so that callers have something
// to call when they end a sound.
jest.mock('../platform/sound', () => ({ startSound: jest.fn(() => jest.fn()) }));
jest.mock('../media/EmbeddedVideoPlayer', () => ({ EmbeddedVideoPlayer: 'Player' }));
// These two stay real so that promises can settle while the clock stands still; faked, they would
// hold up the answer from the cloud.
beforeEach(() => jest.useFakeTimers({ doNotFake: ['nextTick', 'queueMicrotask'] }));
afterEach(() => jest.useRealTimers());
/**
 * Moves the clock on inside act, so that state set by timers and promises is drawn before the test
 * goes on.
 */
const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

/**
 * The file names carry the voice: word('frog') sounds as frog-zh.mp3 in Cantonese and frog.mp3 in
 * English, which is how heard tells them apart.
 */
const word = (name: string): ResourceItemRecord => ({
  item_type: 'vocab',
  file: `${name}.png`,
  lang: [{ lang: 'zh', vo_lang: 'CANTONESE', text: name, video_file: `https://host/${name}.mp4` }],
  sound: [
    { vo_lang: 'CANTONESE', file: `https://host/${name}-zh.mp3` },
    { vo_lang: 'ENGLISH', file: `https://host/${name}.mp3` },
  ],
});
const paper = (section: string) => ({ item_type: 'document', section, file: `https://host/${section}.pdf` });
const film = { item_type: 'video', section: 'MAIN', file: 'https://host/main.mp4' };

async function open(item: ResourceItemRecord[], params: object = {}) {
  // Mock calls outlive a test, so they are cleared here; heard would otherwise list the clips of
  // the test before.
  jest.mocked(startSound).mockClear();
  const lesson = { region: 'hk', rsLanguage: 'cantonese', voLanguage: 'cantonese', resourceId: '7' };
  const stage = onStage(DrQuillInfo, { ...lesson, ...params }, {}, ({ cloud, signInAs }) => {
    signInAs('mei');
    // Despite the name of the method, result 1 with data is the answer that the lesson is built
    // from.
    cloud.fail({ path: '/main/get_full_info', how: { result: 1, data: { item } } });
  });
  await pass(100);
  const size = { nativeEvent: { layout: { width: 300, height: 400 } } };
  // Nothing is laid out in a test, so each View that waits for onLayout is told a size of 300 by
  // 400 by hand.
  const measure = () => {
    for (const view of stage.UNSAFE_root.findAll(
      ({ type, props }: { type: unknown; props: { onLayout?: unknown } }) =>
        type === 'View' && Boolean(props.onLayout),
    ))
      fireEvent(view, 'layout', size);
  };
  // Measures again after each press, because the press may have brought in views that don't know
  // their size yet.
  const press = (label: string) => {
    fireEvent.press(screen.getByLabelText(label));
    measure();
  };
  /** Clips are here already, under a name of their own. */
  const heard = () =>
    jest.mocked(startSound).mock.calls.map(([source]) => /([a-z]+(-zh)?)[^/]*$/.exec(`${source}`)?.[1]);
  return { ...stage, press, heard };
}

test('a link leads to the paper that it names, wherever that stands', async () => {
  // The param is in lower case and the section in capitals, and another paper and a film stand
  // before it, so neither exact spelling nor place can be what finds it.
  const { navigation } = await open([paper('RECOMMEND'), film, paper('ANSWER')], { section: 'answer' });
  expect(navigation.navigate.mock.calls).toEqual([['PDFViewer', { pdfUrl: 'https://host/ANSWER.pdf' }]]);
});

test('words speak one at a time, each first in the voice of the lesson', async () => {
  const { press, heard } = await open([film, word('frog'), word('duck'), word('snail')]);
  press('Words');
  press('Next');
  // Only 100 ms are spent on the second card, too short for it to speak. So duck is missing below
  // and snail-zh is the first clip heard.
  await pass(100);
  press('Next');
  await pass(2000);
  expect(heard()).toEqual(['snail-zh']);
  // A chosen voice speaks at once, without the clock moving. It doesn't last beyond the card:
  // going back to duck is heard in Cantonese again.
  press('ENGLISH');
  press('Previous');
  await pass(2000);
  expect(heard()).toEqual(['snail-zh', 'snail', 'duck-zh']);
});

test('how a word is written can be seen where the voice is Chinese', async () => {
  const { press, navigation } = await open([film, word('frog')]);
  press('Words');
  press('How to write it');
  const strokes = expect.objectContaining({ videos: ['https://host/frog.mp4'] });
  expect(navigation.push).toHaveBeenCalledWith('AVPlayer', strokes);
  // The same word in the English voice has no strokes to show, so the button has to go.
  press('ENGLISH');
  expect(screen.queryByLabelText('How to write it')).toBeNull();
});
