/** What a child hears, and not how it is written. */
export type Tongue = 'cantonese' | 'putonghua' | 'english';

/** Has the device's own voice say a sentence, in place of the one before. Without a voice for it there is silence. */
export type Pronounce = (sentence: string, tongue: Tongue) => void;
