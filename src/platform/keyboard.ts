import { Keyboard } from 'react-native';
import { device } from './device';

/** Tells whenever the keyboard opens or closes. */
export function onKeyboard(tell: (isOpen: boolean) => void): () => void {
  const endings = [
    Keyboard.addListener('keyboardDidShow', () => tell(true)),
    Keyboard.addListener('keyboardDidHide', () => tell(false)),
  ];
  return () => {
    for (const ending of endings) ending.remove();
  };
}

/** In milliseconds: so long a phone's own keyboard for passwords takes to come in the place of the usual one. */
const CHANGES = 300;
/** Somebody has put the keyboard away. Android does so at "Back", and leaves the field as it is; an iPhone doesn't. */
export function onPutAway(tell: () => void): () => void {
  if (device.os !== 'android') return () => undefined;
  let looking: ReturnType<typeof setTimeout> | undefined;
  const hiding = Keyboard.addListener('keyboardDidHide', () => {
    clearTimeout(looking);
    looking = setTimeout(() => Keyboard.isVisible() || tell(), CHANGES);
  });
  return () => {
    clearTimeout(looking);
    hiding.remove();
  };
}
