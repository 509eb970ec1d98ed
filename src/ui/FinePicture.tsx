import { useState } from 'react';
import { PixelRatio, StyleSheet, View } from 'react-native';
import type { FinePictureProps } from './FinePicture.types';
import { onSize } from './onSize';
import { Picture } from './Picture';

/** In pixels; more of a picture takes more memory than small phones have. */
const LONGEST = 4096;
const LARGEST = 5;

/**
 * A picture that fits its place, and can be looked at closely. The systems unpack no more of one than fills its view: so
 * that is larger then, and drawn smaller.
 */
export function FinePicture({ isClose, ...picture }: FinePictureProps) {
  const [place, setPlace] = useState({ width: 0, height: 0 });
  /** Width through height. What is unpacked later is the same picture, however it is rounded. */
  const [ratio, setRatio] = useState<number>();
  let growth = 1;
  if (isClose && ratio && place.width) {
    const width = Math.min(place.width, place.height * ratio);
    const longest = Math.max(width, width / ratio) * PixelRatio.get();
    growth = Math.max(1, Math.min(LONGEST / longest, LARGEST));
  }
  const [size, edge] = [`${100 * growth}%`, `${50 * (1 - growth)}%`] as const;
  return (
    <View style={StyleSheet.absoluteFill} onLayout={onSize(setPlace)}>
      {/* The picture itself must not be drawn smaller: an iPhone would measure it so. */}
      <View
        style={{
          ...{ position: 'absolute', left: edge, top: edge, width: size, height: size },
          transform: [{ scale: 1 / growth }],
        }}
      >
        <Picture
          {...picture}
          fit="contain"
          onLoad={(found) =>
            picture.source && found && setRatio((known) => known ?? found.width / found.height)
          }
          style={StyleSheet.absoluteFill}
        />
      </View>
    </View>
  );
}
