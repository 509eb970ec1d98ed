/** On phones pages give it back by themselves when they are to be still. */
export const takeDisplay = (): void => undefined;
