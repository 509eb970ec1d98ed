/** Browsers look after their windows themselves. */
export const appIsTapped = (): void => undefined;
