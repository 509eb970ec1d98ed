/*
 * Makes the player a page of its own that fills the space its layout reports.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ScreenProps } from '../app/Screen';
import { onSize } from '../ui/onSize';
import { EmbeddedVideoPlayer as Player, type VideoPlayerProps } from './EmbeddedVideoPlayer';

declare module '../app/navigation' {
  interface RouteParams {
    EmbeddedVideoPlayer: Partial<VideoPlayerProps> & { video: string };
  }
}

/** The player as a page of its own: what it is opened with are the player's properties. */
export function EmbeddedVideoPlayer({ app, navigation }: ScreenProps) {
  const { screenWidth, screenHeight } = app.state;
  // The screen's size serves for the first render, until the layout has been measured.
  const [{ width, height }, setSize] = useState({ width: screenWidth, height: screenHeight });
  // The route's parameters are spread last, so a width or height among them wins over the measured
  // one.
  return (
    <View style={styles.page} onLayout={onSize(setSize)}>
      <Player
        {...{ app, navigation, width, height }}
        video={navigation.params.video}
        {...navigation.params}
      />
    </View>
  );
}
const styles = StyleSheet.create({ page: { flex: 1 } });
