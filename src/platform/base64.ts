import type { Content } from './files.types';

export const base64Of = (content: Blob): Promise<string> =>
  new Promise((done, fail) => {
    const reader = new FileReader();
    reader.onload = () => done(String(reader.result).replace(/^.*?,/, ''));
    reader.onerror = () => fail(reader.error);
    reader.readAsDataURL(content);
  });

export const piecesOf = (whole: Blob): Content => ({
  size: whole.size,
  piece: (begin, end) => base64Of(whole.slice(begin, end)),
});

/** So many letters at a time: more than a call takes as its arguments. */
const STRETCH = 0x2000;
export function base64OfBytes(bytes: Uint8Array): string {
  let letters = '';
  for (let place = 0; place < bytes.length; place += STRETCH)
    letters += String.fromCharCode(...bytes.subarray(place, place + STRETCH));
  return btoa(letters);
}
export function bytesOfBase64(text: string): Uint8Array {
  const letters = atob(text);
  const bytes = new Uint8Array(letters.length);
  for (let place = 0; place < bytes.length; place++) bytes[place] = letters.charCodeAt(place);
  return bytes;
}
/** Of a picture that a page has drawn: it comes as an address that holds it. */
export const bytesOfPicture = (address: string): Uint8Array => bytesOfBase64(address.replace(/.*,/, ''));
