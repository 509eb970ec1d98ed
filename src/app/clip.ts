import { startSound } from '../platform/sound';
import type { SoundSource } from '../platform/sound.types';
import { waits } from './waits';
import { whenStill } from './whenStill';

interface Told {
  /** Runs once when it is over, and says whether it was heard; never after it was stopped. */
  onEnd?: (wasHeard: boolean) => void;
  /** It is to be heard just now. */
  onSpeak?: () => void;
}

/** Plays a sound once. One that can't play, or keeps silent, counts as ended. Returns how to stop it. */
export function startClip(clip: SoundSource, { onEnd, onSpeak }: Told = {}): () => void {
  let wasHeard = false;
  const finish = () => {
    stop();
    onEnd?.(wasHeard);
  };
  const silence = whenStill(waits.clipBegins, finish);
  const stopSound = startSound(clip, {
    onMove: () => {
      wasHeard = true;
      onSpeak?.();
      silence.moved();
    },
    onLoad: silence.moved,
    onEnd: () => {
      wasHeard = true;
      finish();
    },
    onError: finish,
  });
  function stop() {
    silence.end();
    stopSound();
  }
  return stop;
}
