import { startClip } from '../app/clip';
import { isWebAddress } from '../platform/fileTypes';
import type { SoundSource } from '../platform/sound.types';
import { createStore } from '../ui/store';
import { fetchAll } from './download/storedFiles';

/** A place where a clip may be missing, as records from the cloud have it. */
export type Clip = SoundSource | null | undefined;
/** Runs once when a clip is over, and says whether it was heard; never for one that was stopped or replaced. */
type OnEnd = (wasHeard: boolean) => void;

/** A page of the app's own, or words like "File Unavailable", are no sounds. */
const isSound = (clip: Clip): clip is SoundSource =>
  typeof clip === 'number' || /^(https?:\/\/|file:|blob:|data:|\/)/i.test(clip ?? '');

/** The short sounds of one screen, one at a time: a new one takes the place of the one before. */
export class ClipPlayer {
  /** Whether something is to be heard just now. */
  readonly isSpeaking = createStore(false);
  private readonly stored = new Map<string, string>();
  private end?: () => void;
  private isClosed = false;

  /** An address, a stored file or a clip of the app's own. One that can't play, or keeps silent, counts as ended. */
  play(clip: Clip, onEnd?: OnEnd): void {
    this.stop();
    if (this.isClosed) return;
    const finish = (wasHeard: boolean) => {
      this.stop();
      onEnd?.(wasHeard);
    };
    if (isSound(clip)) {
      const onSpeak = () => this.isSpeaking.set(true);
      this.end = startClip(this.stored.get(`${clip}`) ?? clip, { onEnd: finish, onSpeak });
    } else {
      const soon = setTimeout(finish, 0, false);
      this.end = () => clearTimeout(soon);
    }
  }
  /** The first of them that can be heard: a voice, or else the word that there is none. */
  playFirst([clip, ...others]: Clip[], onEnd?: OnEnd): void {
    this.play(clip, (wasHeard) => {
      if (wasHeard || !others.length) onEnd?.(wasHeard);
      else this.playFirst(others, onEnd);
    });
  }
  /** One after the other. At the end it says whether the last one was heard. */
  playAll([clip, ...others]: Clip[], onEnd?: OnEnd): void {
    this.play(clip, (wasHeard) => {
      if (others.length) this.playAll(others, onEnd);
      else onEnd?.(wasHeard);
    });
  }
  stop(): void {
    this.end?.();
    this.end = undefined;
    this.isSpeaking.set(false);
  }
  /** For the end of the screen: nothing sounds from now on. */
  close(): void {
    this.isClosed = true;
    this.stop();
  }

  /** Fetches clips that will be needed, so that they play without delay. Tells how much has come, from 0 to 1. */
  async prepare(clips: Clip[], onProgress?: (part: number) => void): Promise<void> {
    const addresses = clips.filter((clip) => typeof clip === 'string' && isWebAddress(clip));
    const isWanted = () => !this.isClosed;
    const found = await fetchAll(addresses as string[], { onProgress, isWanted });
    for (const [address, path] of found) this.stored.set(address, path);
  }
}
