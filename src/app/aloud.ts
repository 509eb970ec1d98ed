import { pronounce } from '../platform/speech';
import type { App } from './App';
import { ownVoice, VOICE } from './launcher/voices';
import { isMediaPlaying, isRecording } from './runningMedia';

/** Says a sentence to a child who can't read it, in the language that it learns in. A film has the word first. */
export function sayAloud(app: App, sentence: string): void {
  const { region, language, appState } = app.state;
  if (appState === 'active' && !isMediaPlaying(app) && !isRecording(app))
    pronounce(sentence, VOICE[ownVoice(region, language)]);
}
