const TYPES: Record<string, string> = {
  pdf: 'application/pdf',
  doc: 'application/msword',
  docx: 'application/vnd.openxmlformats-officedocument.wordprocessingml.document',
  xls: 'application/vnd.ms-excel',
  xlsx: 'application/vnd.openxmlformats-officedocument.spreadsheetml.sheet',
  ppt: 'application/vnd.ms-powerpoint',
  pptx: 'application/vnd.openxmlformats-officedocument.presentationml.presentation',
  ppsx: 'application/vnd.openxmlformats-officedocument.presentationml.slideshow',
  txt: 'text/plain',
  png: 'image/png',
  jpg: 'image/jpeg',
  jpeg: 'image/jpeg',
  gif: 'image/gif',
  bmp: 'image/bmp',
  webp: 'image/webp',
  mp4: 'video/mp4',
  mov: 'video/quicktime',
  '3gp': 'video/3gpp',
  m3gp: 'video/3gpp',
  mpeg: 'video/mpeg',
  wmv: 'video/x-ms-wmv',
  mp3: 'audio/mpeg',
  m4a: 'audio/mp4',
  wav: 'audio/wav',
};

/** Anything else that a record says in its place is never fetched or opened. */
export const isWebAddress = (text: string | null | undefined): text is string =>
  /^https?:\/\//i.test(text ?? '');

/** The last piece of an address's or a file's path: neither its host nor what it asks for. */
export const fileName = (address: string): string =>
  address
    .replace(/[?#].*/s, '')
    .replace(/^\w+:\/\/[^/]*/, '')
    .replace(/^.*\//s, '');

/** "mp4" of "https://host/a.b/Film.MP4?x=1.2"; empty where the name has none. */
export const fileExtension = (address: string): string =>
  /.\.([a-z\d]+)$/is.exec(fileName(address))?.[1]?.toLowerCase() ?? '';

/** The address with more to ask for. */
export const withQuery = (address: string, query: string): string =>
  `${address}${address.includes('?') ? '&' : '?'}${query}`;

/** A name that somebody has given, without its ending and without what would mean more in a path or an address. */
export const plainName = (name: string): string =>
  name
    .replace(/.*[\\/]/s, '')
    .replace(/\.\w+$/, '')
    .replace(/[?#%:|[\]]/g, '_');

/** Empty for a type that the app doesn't know. */
export const mimeOf = (extension: string): string => TYPES[extension.toLowerCase()] ?? '';

/** On many phones a page that leads to a file shows nothing of it. */
export const leadsToFile = (address: string): boolean =>
  isWebAddress(address) && mimeOf(fileExtension(address)) !== '';

/** What is recorded here lies in a film without pictures, and is told by its name. */
export const RECORDED = '_myvoice';
/** There is nothing to see in it. */
export const isSound = (address: string): boolean =>
  fileName(address).includes(RECORDED) || mimeOf(fileExtension(address)).startsWith('audio');

/** What a file of that type is called by; empty for a type that the app doesn't know. */
export const extensionFor = (type = ''): string =>
  Object.keys(TYPES).find((extension) => TYPES[extension] === type) ?? '';

/** Whether a file begins as a web page does: that is what a hotel's network answers in place of a film. */
export const isWebPage = (start: Uint8Array): boolean =>
  /^\W*<(!--|(!doctype html|html|head|title|meta|script|body)\b)/i.test(
    String.fromCharCode(...start.subarray(0, 200)),
  );

/** An address as systems demand it: some pages name their files with blanks, brackets or a lone "%". */
export const writtenOut = (address: string): string =>
  encodeURI(address).replace(/%25(?=[0-9a-f]{2})/gi, '%');
