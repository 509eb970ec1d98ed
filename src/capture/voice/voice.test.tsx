/*
 * Taps through the voice recorder and reads its history with a faked microphone, files in memory
 * and a clock that the taps move on. `open` prepares all this and returns the means to press, to
 * reach the screen and to see what it hands over. Tests that are about the history alone call
 * `keepVoice` and `keptVoices` directly. They share one storage key, which is removed after each
 * test.
 */
import { act, fireEvent } from '@testing-library/react-native';
import { AppState } from 'react-native';
import { isRecording, limitMedia, stillnessOf } from '../../app/runningMedia';
import { files } from '../../platform/files';
import * as microphone from '../../platform/microphone';
import type { VoiceRecording } from '../../platform/microphone.types';
import { storage } from '../../platform/storage';
import { memoryFiles } from '../../testing/memoryFiles';
import { onStage } from '../../testing/onStage';
import { VoiceRecorder } from '../VoiceRecorder';
import { keepVoice, keptVoices } from './voiceRecords';

/**
 * Has to be the key of the kept list in voiceRecords, since one test writes an earlier history
 * there by hand.
 */
const KEY = 'plumgroveVoiceRecords';
const mine = { userId: 5, courseId: 27, resourceId: 9, resourceTitle: 'Frog' };
afterEach(async () => {
  jest.restoreAllMocks();
  jest.useRealTimers();
  await storage.removeItem(KEY);
});

/** A microphone that hears 2.5 seconds, unless it is told to fail. */
async function open(params: object = mine, { starts = true, stops = true, isFull = false } = {}) {
  const { stored } = memoryFiles();
  jest.spyOn(files, 'isFull').mockResolvedValue(isFull);
  // Stands still between taps, so the time from one tap to the next is just what the test says.
  let now = Date.now();
  jest.spyOn(Date, 'now').mockImplementation(() => now);
  jest.spyOn(microphone, 'recordVoice').mockImplementation(async (path) => {
    // `starts: false` refuses the microphone at once; `stops: false` lets it begin and fails only
    // when the voice is asked for.
    if (!starts) throw new Error('refused');
    return {
      async stop() {
        if (!stops) throw new Error('nothing');
        // Only stopping writes the file, so a path that is handed over too early would lead to
        // nothing in `stored`.
        stored.set(path, 'a voice');
        return { path, seconds: 2.5 };
      },
    };
  });
  const give = jest.fn();
  const stage = onStage(VoiceRecorder, { give, ...params });
  await act(async () => undefined);
  // Taps come a second apart.
  const press = (label: string, after = 1000) => {
    now += after;
    return act(async () => void fireEvent.press(stage.getByLabelText(label)));
  };
  const recorder = () => stage.opened.current as VoiceRecorder;
  return { ...stage, press, recorder, give, stored };
}

// The title also chooses the way: with “Done” in it the recording still runs when `done` is
// called, which then has to stop it first.
test.each(['is listed, can be heard', 'is stopped by “Done”'])(
  'a recording %s and is handed over',
  async (what) => {
    const { press, recorder, unmount, give, getByText, stored } = await open();
    await press('Start');
    if (!what.includes('Done')) {
      await press('Stop');
      // 2.5 seconds are kept as 00:00:02, and the list leaves out the hours.
      getByText('00:02');
    }
    await act(() => recorder().done());
    unmount();
    const [[work]] = give.mock.calls;
    expect(work).toMatchObject({ type: 'video/mp4', name: expect.stringMatching(/^voice_\d+_self\.mp4$/) });
    expect(stored.get(work.path)).toBe('a voice');
  },
);

test('one that is under way when the screen is left is there the next time', async () => {
  const { press, unmount, give } = await open();
  await press('Start');
  unmount();
  // Stopping and keeping are asynchronous and outlast the screen, so they are let finish before
  // the history is read.
  await act(async () => undefined);
  // Leaving hands over nothing, in one single call, while the voice waits in the history.
  expect([give.mock.calls, (await keptVoices(mine)).length]).toEqual([[[undefined]], 1]);
});

test('what a teacher said to one child is offered for the next, but never by itself', async () => {
  memoryFiles();
  // Person and lesson are the same for both, so `keptVoices` finds the voice for either child.
  // Only `answeredWork` tells them apart.
  const to = (answeredWork: number, resourceTitle: string) => ({ ...mine, answeredWork, resourceTitle });
  await keepVoice({ path: '/documents/2_myvoice.mp4', seconds: 3 }, to(1, 'Mei'));
  const { recorder, alert, getByLabelText, unmount, give } = await open(to(2, 'Ching'));
  getByLabelText(/Play Mei/);
  // The voice is listed but not selected, so `done` has nothing to hand over and asks for a
  // choice.
  await act(() => recorder().done());
  expect(alert.mock.lastCall?.[1]).toContain('select an audio');
  unmount();
  expect(give).toHaveBeenCalledWith(undefined);
});

// The last two fail in the same way; the full device only changes the words of the alert.
test.each([
  ['does not start', { starts: false }, 'check the microphone'],
  ['brings nothing', { stops: false }, 'check the microphone'],
  ['finds no room', { stops: false, isFull: true }, 'the device is full'],
])('a microphone that %s is no dead end', async (_what, faults, word) => {
  const { press, alert, getByLabelText, queryByLabelText } = await open(mine, faults);
  await press('Start');
  // A microphone that was refused has left no Stop to press.
  if (queryByLabelText('Stop')) await press('Stop');
  expect(alert.mock.lastCall?.[1]).toContain(word);
  getByLabelText('Start');
});

test('the clock stands still when a slow microphone begins after it was stopped', async () => {
  jest.useFakeTimers();
  const { press, queryByText } = await open();
  let begin: (voice: VoiceRecording) => void = () => undefined;
  // It stays pending until the test calls `begin`, so Stop is pressed while the microphone is
  // still opening.
  jest.spyOn(microphone, 'recordVoice').mockReturnValue(new Promise((done) => (begin = done)));
  await press('Start');
  await press('Stop');
  await act(async () => begin({ stop: async () => ({ path: '/documents/1_myvoice.mp4', seconds: 0.1 }) }));
  await act(async () => jest.advanceTimersByTime(3000));
  // A clock that was started by the late beginning would have reached this by now.
  expect(queryByText('00:00:03')).toBeNull();
});

test('the history is kept by file name, also of earlier full paths, and belongs to a person and a lesson', async () => {
  memoryFiles();
  // The folder is not that of today, and the ids are strings where `mine` has numbers. The record
  // is still found, by its file name and by `isSameId`.
  const path = '/var/mobile/old folder/1_myvoice.mp4';
  const earlier = { createTime: '2026-01-01 10:00:00', userId: '5', courseId: '27', resourceId: '9', path };
  await storage.setItem(KEY, JSON.stringify([earlier]));
  await keepVoice({ path: '/documents/2_myvoice.mp4', seconds: 61 }, mine);
  await keepVoice({ path: '/documents/3_myvoice.mp4', seconds: 1 }, { ...mine, userId: 6 });
  // Its path isn't one in the documents folder, so `keepVoice` returns a record but doesn't store
  // it.
  await keepVoice({ path: 'blob:on a full device', seconds: 1 }, mine);
  // The newest comes first. The third voice is missing because it belongs to person 6.
  expect((await keptVoices(mine)).map((one) => one.path)).toEqual([
    '/documents/2_myvoice.mp4',
    '/documents/1_myvoice.mp4',
  ]);
  expect(await keptVoices({ ...mine, userId: 6 })).toHaveLength(1);
});

test('a voice isn’t recorded on behind a rest, and what has been said until then is there', async () => {
  const { app, press, getByLabelText, getByText } = await open();
  await press('Start');
  await act(async () => limitMedia(app, 'still')());
  getByLabelText('Start');
  // The voice is listed with its length, so the rest has stopped and kept it rather than thrown it
  // away.
  getByText('00:02');
  expect(isRecording(app)).toBe(false);
});

test('pages of the web are still while a voice is recorded', async () => {
  const { app, press } = await open();
  await press('Start');
  expect(stillnessOf(app).get()).toBe(true);
  await press('Stop');
  expect(stillnessOf(app).get()).toBe(false);
});

test('a double tap is one, and a slip of the finger takes the place of no voice', async () => {
  const { press, recorder, queryByLabelText, getByText } = await open();
  await press('Start');
  // Only 200 ms after Start, which is too soon to count as a tap of its own: the recording goes
  // on.
  await press('Stop', 200);
  expect(queryByLabelText('Stop')).toBeTruthy();
  await press('Stop');
  getByText('00:02');
  const [voice] = recorder().state.records;
  // A microphone that brings no voice at all, as after a slip of the finger.
  jest.spyOn(microphone, 'recordVoice').mockResolvedValue({ stop: async () => undefined });
  await press('Start');
  await press('Stop');
  // The earlier voice is still the only one and still the selected one.
  expect([recorder().state.records, recorder().state.selected]).toEqual([[voice], voice]);
});

test('a voice that plays is silent once the device shows something else', async () => {
  const { press, getByRole, queryByRole } = await open();
  for (const name of ['Start', 'Stop']) await press(name);
  // The name has to match as a whole: a row of the history is called “Play” together with its
  // time, the player's button “Play” alone.
  await act(async () => void fireEvent.press(getByRole('button', { name: 'Play' })));
  expect(queryByRole('button', { name: 'Pause' })).toBeTruthy();
  await act(async () => {
    // `addEventListener` is a mock here and brings no events, so the test calls the registered
    // listeners itself.
    for (const [, tell] of jest.mocked(AppState.addEventListener).mock.calls) tell('background');
  });
  expect(queryByRole('button', { name: 'Pause' })).toBeNull();
});

test('the next family on a device hears nothing of what another has said', async () => {
  memoryFiles();
  const ofChild = (userId: number) => ({ ...mine, userId, resourceTitle: `Lesson ${userId}` });
  await keepVoice({ path: '/documents/5_myvoice.mp4', seconds: 3 }, ofChild(5));
  await keepVoice({ path: '/documents/6_myvoice.mp4', seconds: 3 }, ofChild(6));
  // Person 1 is signed in with child 6 as family, so of the two kept voices only the one of 6 is
  // theirs. The ids match although one is a string and the other a number.
  const { findByRole, queryByLabelText } = onStage(
    VoiceRecorder,
    { courseId: '', resourceId: '', userId: 1 },
    {},
    ({ app }) =>
      app.put({ asyncStorage: { id: 1, familyToken: 'a', family: [{ permit_user: '6', relation_id: 7 }] } }),
  );
  await findByRole('button', { name: /Lesson 6/ });
  // Looked at only after the family's own voice has shown: before that, an empty list would pass
  // as well.
  expect(queryByLabelText(/Lesson 5/)).toBeNull();
});
