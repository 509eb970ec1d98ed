import type { RefObject } from 'react';
import type { View } from 'react-native';

/** Phones and tablets do this by themselves. */
export const useKeyboardPlace = (_area: RefObject<View | null>, _isOnTop: boolean): void => undefined;
export const useTurn = (_page: RefObject<View | null>, _isInView: boolean): void => undefined;
export const hasKeyboard = (_area: View | null): boolean => false;
/** They know by a view's own word that it lies over others. */
export const useCover = (_area: RefObject<View | null>, _how: object): void => undefined;
