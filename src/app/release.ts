/** What the stores count by. */
export const release = { version: '3.2.8', build: { ios: '1.0', android: '328' } } as const;
