import { type AudioSource, createAudioPlayer } from 'expo-audio';

/** Plays a short clip once. Whoever waits goes on when it has ended, and also when it can't be played. */
export function playClip(source: AudioSource): Promise<void> {
  return new Promise((ended) => {
    try {
      const player = createAudioPlayer(source);
      const subscription = player.addListener('playbackStatusUpdate', (status) => {
        if (!status.didJustFinish) return;
        subscription.remove();
        player.remove();
        ended();
      });
      player.play();
    } catch {
      ended();
    }
  });
}
