/**
 * Gives the value back as text; nothing is downloaded or unpacked.
 */
export const ownPicture = async (picture: unknown): Promise<string> => String(picture);
