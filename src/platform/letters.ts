import { PixelRatio } from 'react-native';

/** How much larger than usual the owner of the device has it write. */
export const letterScale = (): number => PixelRatio.getFontScale();

/** By how much a style has to enlarge letters for that, `most` times at most: phones do it by themselves. */
export const styledScale = (_most: number): number => 1;
