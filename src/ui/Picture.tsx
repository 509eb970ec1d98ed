import { Image, type ImageSource } from 'expo-image';
import { useEffect, useRef, useState } from 'react';
import type { ImageStyle, StyleProp } from 'react-native';
import { pictures } from './pictures';
import { SecondChance } from './SecondChance';

export interface PictureProps {
  /** An address, or one of the app's own pictures. */
  source?: string | number | null;
  /** Width through height; the place is taken before the picture is there, so nothing jumps. */
  ratio?: number;
  fit?: 'cover' | 'contain';
  label?: string;
  placeholder?: number;
  style?: StyleProp<ImageStyle>;
  /** It is there; phones tell how wide and high. */
  onLoad?: (size?: { width: number; height: number }) => void;
  onError?: () => void;
}
/** Has pictures fetched that are about to be shown. The app's own are here already. */
export function fetchPictures(sources: PictureProps['source'][]): void {
  void Image.prefetch(sources.filter((source) => typeof source === 'string' && source !== '') as string[]);
}
export const keepPictures = (_sources: number[]): void => undefined;

export function Picture({
  source,
  ratio,
  fit = 'cover',
  label,
  placeholder,
  style,
  onLoad,
  onError,
}: PictureProps) {
  const [tries, setTries] = useState(0);
  const chance = useRef<SecondChance>(undefined);
  useEffect(
    () => () => {
      chance.current?.end();
      chance.current = undefined;
    },
    [source],
  );
  return (
    <Image
      // Android fetches nothing twice for the same view.
      key={tries}
      source={
        (typeof source === 'string' ? { uri: source } : (source ?? pictures.placeholder)) as ImageSource
      }
      placeholder={typeof source === 'string' ? (placeholder ?? pictures.placeholder) : undefined}
      placeholderContentFit={fit}
      contentFit={fit}
      accessibilityLabel={label}
      accessible={Boolean(label)}
      transition={typeof source === 'string' ? 150 : 0}
      recyclingKey={typeof source === 'string' ? source : undefined}
      // Without a size of its own or a place that was given, it would be there and not be seen.
      style={[
        ratio ? { width: '100%', aspectRatio: ratio } : style ? null : { width: '100%', height: '100%' },
        style,
      ]}
      // Where a picture is seen whole: else an iPhone unpacks all of it on the thread that draws.
      enforceEarlyResizing={fit === 'contain' && typeof source === 'string'}
      onLoad={({ source: size }) => {
        chance.current?.end();
        onLoad?.(size);
      }}
      onError={() => {
        chance.current ??= new SecondChance(() => setTries((before) => before + 1));
        chance.current.begin();
        onError?.();
      }}
    />
  );
}
