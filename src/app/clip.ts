import { startSound } from '../platform/sound';
import type { SoundSource } from '../platform/sound.types';
import { waits } from './waits';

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
  let silence = setTimeout(finish, waits.clipBegins);
  const stopSound = startSound(clip, {
    onMove: () => {
      wasHeard = true;
      onSpeak?.();
      clearTimeout(silence);
      silence = setTimeout(finish, waits.clipBegins);
    },
    onEnd: () => {
      wasHeard = true;
      finish();
    },
    onError: finish,
  });
  function stop() {
    clearTimeout(silence);
    stopSound();
  }
  return stop;
}
