import { Keyboard } from 'react-native';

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
