import { fileExtension, mimeOf } from '../../platform/fileTypes';
import type { IconName } from '../../ui/Icon';

export type FileKind = 'image' | 'document' | 'spreadsheet' | 'presentation' | 'pdf' | 'video' | 'audio';

const KINDS: [type: RegExp, kind: FileKind][] = [
  [/^image/, 'image'],
  [/^video/, 'video'],
  [/^audio/, 'audio'],
  [/pdf$/, 'pdf'],
  [/sheet$|excel$/, 'spreadsheet'],
  [/presentation$|slideshow$|powerpoint$/, 'presentation'],
  [/word/, 'document'],
];
/** What a file is, by the first of its names that tells. */
export function fileKind(...names: string[]): FileKind | undefined {
  const type = names.map((name) => mimeOf(fileExtension(name))).find(Boolean) ?? '';
  return KINDS.find(([mime]) => mime.test(type))?.[1];
}

/** By which a kind is known before its name is read. */
export const fileLooks: Record<FileKind, { icon: IconName; color: string }> = {
  image: { icon: 'image', color: '#8c02cc' },
  document: { icon: 'document', color: '#1956bf' },
  spreadsheet: { icon: 'spreadsheet', color: '#277032' },
  presentation: { icon: 'presentation', color: '#7a5523' },
  pdf: { icon: 'pdf', color: '#960505' },
  video: { icon: 'film', color: '#d96c00' },
  audio: { icon: 'music', color: '#3d7a79' },
};
