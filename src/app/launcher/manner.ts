import type { Language, Region, ResourceDisplayInfo } from '../../api/records';
import type { App } from '../App';
import { askPerson } from '../talk';
import { offeredVoices } from './offeredVoices';
import { type Opening, resourceTypeOf } from './resourceTypes';
import { launcherTexts } from './texts';
import type { VoiceCode } from './voices';

/** What differs between the lists from which resources open. */
export interface Manner {
  typeOf: (resType?: string | null) => Opening | undefined;
  /** At least one. */
  voicesOf: (info: ResourceDisplayInfo, region: Region, language: Language) => VoiceCode[];
  /** Also before it comes out. */
  opensComing?: boolean;
  /** Says that nothing opens this. */
  refuse: (app: App) => void;
}
export const forFamilies: Manner = {
  typeOf: resourceTypeOf,
  voicesOf: offeredVoices,
  refuse: (app) => void askPerson(app, launcherTexts, 'notYetSupported'),
};
