import { StyleSheet } from 'react-native';
import { unstable_createElement as element } from 'react-native-web';
import type { PictureProps } from './Picture';
import { pictures } from './pictures';
import { SecondChance } from './SecondChance';

const NOTHING = 'data:image/svg+xml,<svg xmlns="http://www.w3.org/2000/svg" width="1" height="1"/>';

/** Has pictures fetched that are about to be shown. */
export function fetchPictures(sources: PictureProps['source'][]): void {
  for (const source of sources) if (source) new Image().src = String(source);
}

const kept: HTMLImageElement[] = [];
/** The same for pictures that must be there when nothing can be fetched any more. */
export function keepPictures(sources: number[]): void {
  for (const source of sources) kept.push(Object.assign(new Image(), { src: String(source) }));
}

const chances = new WeakMap<HTMLImageElement, SecondChance>();
/** Nobody waits for what has left the page. */
const tidy = (image: HTMLImageElement) => () => chances.get(image)?.end();

/** The browser's own element: in a long list there is no time for more. */
export const Picture = ({
  source,
  ratio,
  fit = 'cover',
  label = '',
  placeholder = pictures.placeholder,
  style,
  onLoad,
  onError,
}: PictureProps) => {
  const address = String(source || pictures.placeholder);
  const isOwn = typeof source !== 'string';
  const behind = { backgroundImage: `url(${placeholder})`, backgroundSize: fit };
  return element('img', {
    // Another picture begins anew, with the placeholder behind it.
    key: address,
    ref: tidy,
    src: address,
    alt: label,
    decoding: 'async',
    draggable: false,
    style: [
      styles.picture,
      { objectFit: fit },
      !isOwn && behind,
      // Other than a view, a picture doesn't fill the place between its edges by itself.
      ratio ? { width: '100%', aspectRatio: ratio } : { width: '100%', height: '100%' },
      style,
    ],
    onLoad: ({ currentTarget: image }: { currentTarget: HTMLImageElement }) => {
      // Taken away from behind a picture that hides it, it would leave a gap until that one is unpacked.
      if (fit === 'contain') image.style.backgroundImage = 'none';
      if (image.getAttribute('src') !== address) return;
      chances.get(image)?.end();
      onLoad?.();
    },
    onError: ({ currentTarget: image }: { currentTarget: HTMLImageElement }) => {
      // The browser's sign for a broken picture gives way, also where the placeholder doesn't come either.
      const isFirst = image.getAttribute('src') !== `${placeholder}`;
      image.src = isFirst ? `${placeholder}` : NOTHING;
      if (!isFirst) return;
      const chance = chances.get(image) ?? new SecondChance(() => (image.src = address));
      chances.set(image, chance);
      chance.begin();
      onError?.();
    },
  });
};

const styles = StyleSheet.create({
  picture: {
    display: 'block',
    // Like every other element it lies above what was drawn before it.
    position: 'relative',
    flexShrink: 0,
    backgroundPosition: 'center',
    backgroundRepeat: 'no-repeat',
  } as object,
});
