import * as Speech from 'expo-speech';
import { hush } from '../platform/speech';
import { appInCloud } from '../testing/appInCloud';
import { someFilm } from '../testing/someFilm';
import { sayAloud } from './aloud';
import { registerMedia } from './runningMedia';
import type { AppState } from './state';

const heard = jest.mocked(Speech.speak);
const VOICES = [
  { identifier: 'en', language: 'en-GB' },
  { identifier: 'yue', language: 'zh-HK' },
] as Speech.Voice[];
beforeEach(() => {
  heard.mockClear();
  jest.mocked(Speech.getAvailableVoicesAsync).mockResolvedValue(VOICES);
});
const settled = () => new Promise(setImmediate);

test.each<[string, Partial<AppState>, boolean | undefined, string | undefined]>([
  ['a child of Hong Kong hears Cantonese', { language: 'zh', region: 'hk' }, undefined, 'zh-HK'],
  [
    'who learns in English hears that, also beside a film that rests',
    { language: 'english' },
    false,
    'en-GB',
  ],
  ['without a voice for it there is silence', { language: 'cn', region: 'cn' }, undefined, undefined],
  ['a film has the word first', { language: 'english' }, true, undefined],
  ['nobody speaks out of a pocket', { language: 'english', appState: 'background' }, undefined, undefined],
])('%s', async (_, state, plays, language) => {
  const { app } = appInCloud();
  app.put(state);
  if (plays !== undefined) registerMedia(app, someFilm(plays));
  sayAloud(app, 'Hello!');
  await settled();
  expect(heard.mock.calls).toEqual(language ? [['Hello!', { language }]] : []);
});

test('a touch ends it, also before the voice has been found', async () => {
  const { app } = appInCloud();
  app.put({ language: 'english' });
  sayAloud(app, 'Hello!');
  hush();
  await settled();
  expect(heard).not.toHaveBeenCalled();
  sayAloud(app, 'Hello!');
  await settled();
  hush();
  expect(heard.mock.invocationCallOrder[0]).toBeLessThan(
    jest.mocked(Speech.stop).mock.invocationCallOrder.at(-1) ?? 0,
  );
});
