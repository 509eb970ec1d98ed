import { Image } from 'expo-image';
import { createVideoPlayer, type VideoThumbnail } from 'expo-video';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { files } from './files';
import type { FilmStillProps } from './film.types';
import { inTurnHere } from './queue';
import { VideoView } from './VideoView';

/** In pixels. */
const WIDEST = 960;
/** In milliseconds: of an address that it can't read a system may say nothing, and the others wait. */
const COMES = 20_000;

async function take(source: string): Promise<VideoThumbnail | undefined> {
  const player = createVideoPlayer(await files.source(source));
  player.keepScreenOnWhilePlaying = false;
  try {
    await new Promise((done, fail) => {
      player.addListener('sourceChange', done);
      setTimeout(fail, COMES);
    });
    const [still] = await player.generateThumbnailsAsync(0, { maxWidth: WIDEST, maxHeight: WIDEST });
    return still;
  } finally {
    player.release();
  }
}

/** The first picture of a film. They are taken one after the other: a page full of players would need all of a device's memory. */
export function FilmStill({ source, style }: FilmStillProps) {
  const [still, setStill] = useState<VideoThumbnail | 'none'>();
  useEffect(() => {
    let isShown = true;
    inTurnHere('film stills', async () => (isShown ? take(source) : undefined))
      .catch(() => undefined)
      .then((found) => isShown && setStill(found ?? 'none'));
    return () => {
      isShown = false;
    };
  }, [source]);
  // Streams and sounds have none: there the player shows what it can.
  if (still === 'none') return <VideoView source={source} paused style={style} />;
  return (
    <View style={style}>
      <Image source={still} contentFit="contain" style={StyleSheet.absoluteFill} />
    </View>
  );
}
