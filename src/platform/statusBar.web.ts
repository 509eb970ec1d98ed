export type { StatusBarLook } from './statusBar';

/** A page has no system bar. */
export const setStatusBar = (): void => undefined;
