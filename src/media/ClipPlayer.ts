import type { App } from '../app/App';
import { startClip } from '../app/clip';
import { registerMedia } from '../app/runningMedia';
import { waits } from '../app/waits';
import { whenStill } from '../app/whenStill';
import { isWebAddress } from '../platform/fileTypes';
import type { SoundSource } from '../platform/sound.types';
import { createStore } from '../ui/store';
import { fetchOnce } from './download/storedFiles';

/** A place where a clip may be missing, as records from the cloud have it. */
export type Clip = SoundSource | null | undefined;
/** Runs once when a clip is over, and says whether it was heard; never for one that was stopped or replaced. */
type OnEnd = (wasHeard: boolean) => void;

/** A page of the app's own, or words like "File Unavailable", are no sounds. */
const isSound = (clip: Clip): clip is SoundSource =>
  typeof clip === 'number' || /^(https?:\/\/|file:|blob:|data:|\/)/i.test(clip ?? '');

/** The short sounds of one screen, one at a time: a new one takes the place of the one before. */
export class ClipPlayer {
  /** What is to be heard, or is held until it may be. */
  private wanted?: { clip: Clip; onEnd?: OnEnd; isHeld?: boolean };
  private readonly leave: () => void;
  /** Whether something is to be heard just now. */
  readonly isSpeaking = createStore(false);
  private readonly stored = new Map<string, string>();
  /** What was prepared, and isn't here yet. */
  private readonly coming = new Set<string>();
  /** What somebody waits to hear: the others come after it. */
  private urgent?: Promise<void>;
  private end?: () => void;
  private isClosed = false;

  constructor(app: App) {
    this.leave = registerMedia(app, {
      isPlaying: () => this.wanted !== undefined && !this.wanted.isHeld,
      pause: () => {
        const { wanted } = this;
        this.stop();
        if (wanted) this.wanted = { ...wanted, isHeld: true };
      },
      resume: () => this.wanted?.isHeld && this.play(this.wanted.clip, this.wanted.onEnd),
      finish: () => {
        const { wanted } = this;
        this.stop();
        wanted?.onEnd?.(true);
      },
      leaveFullscreen: () => undefined,
    });
  }

  /** An address, a stored file or a clip of the app's own. One that can't play, or keeps silent, counts as ended. */
  play(clip: Clip, onEnd?: OnEnd): void {
    this.stop();
    if (this.isClosed) return;
    this.wanted = { clip, onEnd };
    const finish = (wasHeard: boolean) => {
      this.stop();
      onEnd?.(wasHeard);
    };
    const start = () => {
      const onSpeak = () => this.isSpeaking.set(true);
      this.end = startClip(this.stored.get(`${clip}`) ?? (clip as SoundSource), { onEnd: finish, onSpeak });
    };
    if (this.coming.has(`${clip}`)) this.end = this.fetchFirst(`${clip}`, start, () => finish(false));
    else if (isSound(clip)) start();
    else {
      const soon = setTimeout(finish, 0, false);
      this.end = () => clearTimeout(soon);
    }
  }
  /** However slowly it comes, it is waited for: only what doesn't move at all is given up. */
  private fetchFirst(clip: string, start: () => void, giveUp: () => void): () => void {
    const coming = whenStill(waits.clipComes, giveUp);
    let isWanted = true;
    this.urgent = this.fetch(clip, coming.moved).then(() => {
      coming.end();
      if (isWanted) start();
    });
    return () => {
      isWanted = false;
      coming.end();
    };
  }
  private async fetch(clip: string, onProgress?: () => void): Promise<void> {
    const path = await fetchOnce(clip, { onProgress, isWanted: () => !this.isClosed });
    if (path) this.stored.set(clip, path);
    this.coming.delete(clip);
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
    this.wanted = undefined;
    this.isSpeaking.set(false);
  }
  /** For the end of the screen: nothing sounds from now on. */
  close(): void {
    this.isClosed = true;
    this.stop();
    this.leave();
  }

  /** Fetches clips that will be needed, one after the other, so that they play without delay. */
  async prepare(clips: Clip[]): Promise<void> {
    const addresses = clips.filter((clip) => typeof clip === 'string' && isWebAddress(clip)) as string[];
    for (const address of addresses) if (!this.stored.has(address)) this.coming.add(address);
    for (const address of this.coming) {
      await this.urgent;
      if (this.isClosed) return;
      await this.fetch(address);
    }
  }
}
