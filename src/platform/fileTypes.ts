/** cache: goes when that is cleared; camera: it may hand this over; library: this is offered; work: and this is taken. */
type Use = 'cache' | 'camera' | 'library' | 'work';

const TYPES: Record<string, readonly [mime: string, ...uses: Use[]]> = {
  pdf: ['application/pdf', 'cache'],
  doc: ['application/msword', 'cache'],
  docx: ['application/vnd.openxmlformats-officedocument.wordprocessingml.document', 'cache'],
  xls: ['application/vnd.ms-excel', 'cache'],
  xlsx: ['application/vnd.openxmlformats-officedocument.spreadsheetml.sheet', 'cache'],
  ppt: ['application/vnd.ms-powerpoint', 'cache'],
  pptx: ['application/vnd.openxmlformats-officedocument.presentationml.presentation', 'cache'],
  ppsx: ['application/vnd.openxmlformats-officedocument.presentationml.slideshow', 'cache'],
  txt: ['text/plain', 'cache'],
  png: ['image/png', 'cache', 'camera', 'library', 'work'],
  jpg: ['image/jpeg', 'cache', 'camera', 'library', 'work'],
  jpeg: ['image/jpeg', 'cache', 'camera', 'library', 'work'],
  gif: ['image/gif', 'cache'],
  bmp: ['image/bmp', 'cache'],
  webp: ['image/webp', 'cache'],
  mp4: ['video/mp4', 'cache', 'camera', 'library', 'work'],
  mov: ['video/quicktime', 'cache', 'camera', 'library', 'work'],
  '3gp': ['video/3gpp', 'cache', 'camera', 'library'],
  m3gp: ['video/3gpp', 'cache'],
  mpeg: ['video/mpeg'],
  wmv: ['video/x-ms-wmv'],
  mp3: ['audio/mpeg', 'cache'],
  m4a: ['audio/mp4'],
  wav: ['audio/wav', 'cache'],
};

export type MediaKind = 'image' | 'video';
/** The endings of what has that use; of all kinds, or of one. */
export const extensionsFor = (use: Use, kind: MediaKind | '' = ''): string[] =>
  Object.entries(TYPES).flatMap(([extension, [mime, ...uses]]) =>
    uses.includes(use) && mime.startsWith(kind) ? extension : [],
  );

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
export const mimeOf = (extension: string): string => TYPES[extension.toLowerCase()]?.[0] ?? '';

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
  Object.keys(TYPES).find((extension) => TYPES[extension]?.[0] === type) ?? '';

/** Whether a file begins as a web page does: that is what a hotel's network answers in place of a film. */
export const isWebPage = (start: Uint8Array): boolean =>
  /^\W*<(!--|(!doctype html|html|head|title|meta|script|body)\b)/i.test(
    String.fromCharCode(...start.subarray(0, 200)),
  );

/** An address as systems demand it: some pages name their files with blanks, brackets or a lone "%". */
export const writtenOut = (address: string): string =>
  encodeURI(address).replace(/%25(?=[0-9a-f]{2})/gi, '%');
