/** `KeyboardRoom` does it. */
export const showField = (): void => undefined;
