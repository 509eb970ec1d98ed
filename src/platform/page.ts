import type { RefObject } from 'react';
import type { View } from 'react-native';

/** Phones and tablets do this by themselves. */
export const useKeyboardPlace = (_area: RefObject<View | null>, _isOnTop: boolean): void => undefined;
export const tellLanguage = (_language: string): void => undefined;
export const makeRoomForKeyboard = (): (() => void) => () => undefined;
