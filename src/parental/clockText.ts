/**
 * Turns seconds into minutes and seconds, dropping fractions: 65.9 gives "01:05".
 */
const twoDigits = (value: number) => String(Math.floor(value)).padStart(2, '0');

/** "05:07"; an hour reads "60:00". */
export const clockText = (seconds: number): string => `${twoDigits(seconds / 60)}:${twoDigits(seconds % 60)}`;
