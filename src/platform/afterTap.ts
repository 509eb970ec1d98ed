/** A tap reaches what it is meant for before the keyboard goes. */
export const afterTap = (then: () => void): void => then();
