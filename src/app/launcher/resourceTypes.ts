import type { Route } from '../routes';
import type { VoiceCode } from './voices';

export interface ResourceType {
  route: Route;
  /** The voice where there is no choice: the one for the app's language, or a song's own; else the one on offer. */
  voice?: 'own' | VoiceCode;
  /** The same picture in every language: nobody needs to ask which voices there are. */
  isSilent?: boolean;
  /** Its files may lie on the device: without a network it opens all the same. */
  playsOffline?: boolean;
  /** What the screen gets beside the usual parameters. */
  extras?: object;
}

const work = { uploadId: null, studentId: null, icon: null, star: null, classId: null, comment: null };
const series: ResourceType = { route: 'WayfindInfo' };
const files: ResourceType = { route: 'WayfindProject', voice: 'own', extras: work };
const pictures: ResourceType = { ...files, isSilent: true };
const homework: ResourceType = { route: 'WayfindNewProject', voice: 'own', extras: work };

/** Children hand in something for it. */
export const takesWork = ({ extras }: ResourceType): boolean => extras === work;

/** What opens each type of resource. Other types are not for this app. */
const TYPES: Partial<Record<string, ResourceType>> = {
  trekway: series,
  learn: series,
  news: series,
  science: series,
  storybook_video: series,
  sunny_leaf: { route: 'SunnyLeafPlayer' },
  dr_quill: { route: 'DrQuillInfo' },
  cantonese_opera: { route: 'CantoneseOperaInfo' },
  html5_game: { route: 'HTML5GamePlayer', extras: { isMultiLanguage: false } },
  mix: { route: 'MixContentPlayer' },
  song_zh: { route: 'KTVPlayer', voice: 'zh', playsOffline: true },
  song_cn: { route: 'KTVPlayer', voice: 'cn', playsOffline: true },
  song_english: { route: 'KTVPlayer', voice: 'english', playsOffline: true },
  nestling: { route: 'NestlingPlayer' },
  mc: { route: 'WayfindMC2' },
  document: files,
  video: files,
  audio: files,
  download: files,
  worksheet: files,
  dr_quill_rel: files,
  img_cartoon: pictures,
  img_line_graph: pictures,
  img_real: pictures,
  project: homework,
  eval: homework,
};

export function resourceTypeOf(resType: string | null | undefined): ResourceType | undefined {
  const name = (resType ?? '').toLowerCase();
  return Object.hasOwn(TYPES, name) ? TYPES[name] : undefined;
}
