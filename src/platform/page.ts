import type { RefObject } from 'react';
import { AccessibilityInfo, type View } from 'react-native';

/** Phones and tablets do this by themselves. */
export const useKeyboardPlace = (_area: RefObject<View | null>, _isOnTop: boolean): void => undefined;
/** They know by a view's own word that it lies over others. */
export const useCover = (_area: RefObject<View | null>, _how: object): void => undefined;
/** Says something to whoever can't see it. */
export const announce = (text: string): void => AccessibilityInfo.announceForAccessibility(text);
export const tellTitle = (_title?: string): void => undefined;
/** Browsers keep camera and microphone from a page that comes without encryption. */
export const isUnencrypted = false;
export const tellLanguage = (_language: string): void => undefined;
export const makeRoomForKeyboard = (): (() => void) => () => undefined;
