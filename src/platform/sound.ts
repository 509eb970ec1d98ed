import { type AudioPlayer, createAudioPlayer } from 'expo-audio';
import { setAudioMode } from './audioMode';
import type { SoundSource, StartSound } from './sound.types';

void setAudioMode({ records: false }).catch(() => undefined);

/** Nothing where the address is none that the device understands. */
function open(source: SoundSource): AudioPlayer | undefined {
  const isPath = typeof source === 'string' && source.startsWith('/');
  try {
    return createAudioPlayer(isPath ? `file://${source}` : source, {
      updateInterval: 250,
      // Its end would silence whatever else is playing.
      keepAudioSessionActive: true,
    });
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
    // None of these alone both silences it and gives back what the device has only a few of.
    player.pause();
    player.remove();
    player.release();
  };
};
