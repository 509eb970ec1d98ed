import { useContext, useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { FinePicture } from '../../ui/FinePicture';
import { HoldPage } from '../../ui/Pager';
import { pictures } from '../../ui/pictures';
import { colors } from '../../ui/theme';
import { useSource } from './useSource';
import { Zooming } from './Zooming';

/** A picture that fits its place and can be drawn closer with two fingers or a double tap. */
export function ZoomablePicture({ address }: { address: string }) {
  const source = useSource(address);
  const [isHeld, setHeld] = useState(false);
  const [isClose, setClose] = useState(false);
  const [zooming] = useState(() => new Zooming(setHeld));
  const hold = useContext(HoldPage);
  useEffect(() => {
    hold(isHeld);
    if (isHeld) setClose(true);
    return () => hold(false);
  }, [hold, isHeld]);
  return (
    <View
      ref={zooming.ref}
      // Until it is drawn closer, one finger still moves the page around it.
      style={[styles.window, { touchAction: isHeld ? 'none' : 'pan-x pan-y' } as object]}
      onLayout={({ nativeEvent: { layout } }) => zooming.measure(layout)}
      {...zooming.handlers}
    >
      <Animated.View style={[styles.picture, { transform: zooming.transform }]}>
        <FinePicture source={source} placeholder={pictures.logo} isClose={isClose} />
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  window: { flex: 1, overflow: 'hidden', backgroundColor: colors.white },
  picture: { flex: 1, pointerEvents: 'none' },
});
