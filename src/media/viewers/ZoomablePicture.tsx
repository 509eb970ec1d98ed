import { useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { files } from '../../platform/files';
import { Picture } from '../../ui/Picture';
import { pictures } from '../../ui/pictures';
import { colors } from '../../ui/theme';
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

/** What a picture takes as its source. Addresses are taken as they are; a file of the device needs a moment. */
function useSource(address: string): string {
  const [local, setLocal] = useState('');
  const isLocal = address.startsWith('/');
  useEffect(() => {
    let isShown = isLocal;
    if (isLocal)
      files.source(address).then(
        (found) => isShown && setLocal(found),
        () => undefined,
      );
    return () => {
      isShown = false;
    };
  }, [address, isLocal]);
  return isLocal ? local : address;
}

const styles = StyleSheet.create({
  window: { flex: 1, overflow: 'hidden', backgroundColor: colors.white },
  picture: { flex: 1, pointerEvents: 'none' },
});
