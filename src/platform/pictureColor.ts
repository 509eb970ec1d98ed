import { Image } from 'expo-image';

const DIGITS = '0123456789ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz#$%*+,-.:;=?@[]^_{|}~';
/** Behind its two first characters, the shortest blur that there is holds one colour. */
const COLOR = 2;

/** The colour of a picture seen from far away; nothing where it can't be seen. */
export async function pictureColor(address: string): Promise<string | undefined> {
  const blur = await Image.generateBlurhashAsync(address, [1, 1]).catch(() => null);
  if (!blur) return undefined;
  const color = [...blur.slice(COLOR, COLOR + 4)].reduce((sum, digit) => sum * 83 + DIGITS.indexOf(digit), 0);
  return `#${color.toString(16).padStart(6, '0')}`;
}
