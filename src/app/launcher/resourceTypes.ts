import type { Id } from '../../api/records';
import type { RouteFor } from '../navigation';
import type { ResourceLaunchParams } from './launchParams';
import type { VoiceCode } from './voices';

/** The screen that opens a resource, and how. */
export interface Opening {
  route: RouteFor<ResourceLaunchParams>;
  /** The voice where there is no choice: the one for the app's language, or a song's own; else the one on offer. */
  voice?: 'own' | VoiceCode;
  /** The same picture in every language: nobody needs to ask which voices there are. */
  isSilent?: boolean;
  /** Its files may lie on the device: without a network it opens all the same. */
  playsOffline?: boolean;
  /** Children hand in something for it. */
  takesWork?: boolean;
  /** What the screen of a class's works gets beside the usual parameters. */
  extras?: { classId?: Id; displayNavBar: boolean };
}
export interface ResourceType extends Opening {
  /** Whether a child can play it alone. Where that differs from one to the next, its files tell. */
  playsAlone: 'always' | 'never' | 'differs';
  /** Links to the product's sites may name it. */
  isInLinks: boolean;
}

const played = { playsAlone: 'always', isInLinks: true } as const;
const read = { playsAlone: 'never', isInLinks: true } as const;
const series: ResourceType = { ...played, route: 'WayfindInfo' };
const song: ResourceType = { ...played, route: 'KTVPlayer', playsOffline: true };
const files: ResourceType = { ...read, route: 'WayfindProject', voice: 'own', takesWork: true };
const pictures: ResourceType = { ...files, isSilent: true };
const homework: ResourceType = {
  playsAlone: 'never',
  isInLinks: false,
  route: 'WayfindNewProject',
  voice: 'own',
  takesWork: true,
};

/** What opens each type of resource. Other types are not for this app. */
const TYPES: Partial<Record<string, ResourceType>> = {
  trekway: series,
  learn: series,
  news: series,
  science: series,
  storybook_video: series,
  sunny_leaf: { ...played, route: 'SunnyLeafPlayer' },
  dr_quill: { ...played, route: 'DrQuillInfo' },
  cantonese_opera: { ...played, route: 'CantoneseOperaInfo' },
  html5_game: { ...played, route: 'HTML5GamePlayer' },
  mix: { ...played, route: 'MixContentPlayer' },
  song_zh: { ...song, voice: 'zh' },
  song_cn: { ...song, voice: 'cn' },
  song_english: { ...song, voice: 'english' },
  nestling: { ...played, route: 'NestlingPlayer' },
  mc: { ...played, route: 'WayfindMC2' },
  document: { ...files, playsAlone: 'differs' },
  video: { ...files, playsAlone: 'always' },
  audio: files,
  download: files,
  worksheet: files,
  dr_quill_rel: { ...files, playsAlone: 'always', isInLinks: false },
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
