const USUAL = 16;
const scale = Number.parseFloat(getComputedStyle(document.documentElement).fontSize) / USUAL || 1;

/** How much larger than usual the reader has the browser write. */
export const letterScale = (): number => scale;
export const onLetterScale = (_tell: () => void) => () => undefined;
export const pageScale = letterScale;
/** Browsers enlarge by themselves only what has no size of its own. */
export const styledScale = (most: number): number => Math.min(scale, most);
export const heldLine = (_most: number, _usual: number): number => 1;
