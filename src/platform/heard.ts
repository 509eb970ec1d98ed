import { AccessibilityInfo } from 'react-native';

/** Says something to whoever can't see it. */
export const announce = (text: string): void => AccessibilityInfo.announceForAccessibility(text);
export const tellPlace = (_name?: string): void => undefined;
