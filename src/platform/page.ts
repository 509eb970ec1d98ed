import type { RefObject } from 'react';
import { AccessibilityInfo, type View } from 'react-native';

/** Phones and tablets do this by themselves. */
export const useKeyboardPlace = (_area: RefObject<View | null>, _isOnTop: boolean): void => undefined;
export const useTurn = (_page: RefObject<View | null>, _isInView: boolean): void => undefined;
export const hasKeyboard = (_area: View | null): boolean => false;
/** They know by a view's own word that it lies over others. */
export const useCover = (_area: RefObject<View | null>, _how: object): void => undefined;
/** Says something to whoever can't see it. */
export const announce = (text: string): void => AccessibilityInfo.announceForAccessibility(text);
/** Browsers keep camera and microphone from a page that comes without encryption. */
export const isUnencrypted = false;
export const tellPlace = (_name?: string): void => undefined;
/** Their screen readers tell languages apart by the letters. */
export const tongueOf = (_text: unknown): object | undefined => undefined;
export const tellLanguage = (_language: string): void => undefined;
export const makeRoomForKeyboard = (): (() => void) => () => undefined;
