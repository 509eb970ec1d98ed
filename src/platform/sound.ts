import { type AudioPlayer, createAudioPlayer, setAudioModeAsync } from 'expo-audio';
import type { SoundSource, StartSound } from './sound.types';

// Whoever taps a voice wants to hear it, also while the device doesn't ring.
void setAudioModeAsync({ playsInSilentMode: true }).catch(() => undefined);

/** Nothing where the address is none that the device understands. */
function open(source: SoundSource): AudioPlayer | undefined {
  const isPath = typeof source === 'string' && source.startsWith('/');
  try {
    return createAudioPlayer(isPath ? `file://${source}` : source, { updateInterval: 250 });
  } catch {
    return undefined;
  }
}

export const startSound: StartSound = (source, { onMove, onEnd, onError }) => {
  const player = open(source);
  if (!player) {
    const telling = setTimeout(onError);
    return () => clearTimeout(telling);
  }
  const subscription = player.addListener('playbackStatusUpdate', (status) => {
    if (status.error) onError();
    else if (status.didJustFinish) onEnd();
    else if (status.playing && status.currentTime > 0) onMove();
  });
  player.play();
  let isOver = false;
  return () => {
    if (isOver) return;
    isOver = true;
    subscription.remove();
    player.remove();
  };
};
