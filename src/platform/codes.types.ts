/** The text of the code in a picture; nothing where there is none. */
export type ReadCode = (path: string) => Promise<string | undefined>;
