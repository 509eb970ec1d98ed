import { useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { Picture } from '../../ui/Picture';
import { pictures } from '../../ui/pictures';
import { colors } from '../../ui/theme';
import { useSource } from './useSource';
import { Zooming } from './Zooming';

/** A picture that fits its place and can be drawn closer with two fingers or a double tap. */
export function ZoomablePicture({ address }: { address: string }) {
  const source = useSource(address);
  const [isClose, setClose] = useState(false);
  const [zooming] = useState(() => new Zooming(setClose));
  return (
    <View
      // Until it is drawn closer, one finger still moves the page around it.
      style={[styles.window, { touchAction: isClose ? 'none' : 'pan-x pan-y' } as object]}
      onLayout={({ nativeEvent: { layout } }) => zooming.measure(layout)}
      {...zooming.handlers}
    >
      <Animated.View style={[styles.picture, { transform: zooming.transform }]}>
        <Picture source={source} fit="contain" placeholder={pictures.logo} style={StyleSheet.absoluteFill} />
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  window: { flex: 1, overflow: 'hidden', backgroundColor: colors.white },
  picture: { flex: 1, pointerEvents: 'none' },
});
