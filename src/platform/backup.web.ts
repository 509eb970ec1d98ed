/** What a browser keeps stays with it. */
export const backup = {
  read: async (_key: string): Promise<string | null> => null,
  write: async (_key: string, _text: string): Promise<void> => undefined,
};
