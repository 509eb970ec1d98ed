/*
 * Measures its own box first and only then puts the audio player in, since the player is given its
 * width as a number.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ScreenProps } from '../../app/Screen';
import { EmbeddedAudioPlayer } from '../../media/EmbeddedAudioPlayer';
import { onSize } from '../../ui/onSize';
import { radius } from '../../ui/theme';

const HEIGHT = 72;

/** What somebody has said, as wide as its place. */
export function VoiceMessage({ app, navigation, address }: ScreenProps & { address: string }) {
  // 0 means not measured yet; the player is mounted with the first real width.
  const [width, setWidth] = useState(0);
  return (
    <View style={styles.box} onLayout={onSize((size) => setWidth(size.width))}>
      {width > 0 && (
        <EmbeddedAudioPlayer
          {...{ app, navigation, width }}
          video={address}
          height={HEIGHT}
          isPreview
          hasOnEnd={false}
        />
      )}
    </View>
  );
}
/**
 * The minimum height keeps the place of the player while the box is still empty.
 */
const styles = StyleSheet.create({
  box: { alignSelf: 'stretch', minHeight: HEIGHT, borderRadius: radius.m, overflow: 'hidden' },
});
