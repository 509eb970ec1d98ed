/** On phones no page fills the display while a child is alone. */
export const takeDisplay = (): void => undefined;
