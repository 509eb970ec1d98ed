import type { Route } from '../../app/routes';
import type { SectionCode } from '../../courses/sections';
import type { SectionParams } from './SectionScreen';

/** The screen of each section of a lesson. */
export const sectionRoutes = {
  MAIN: 'WayfindAnimation',
  VOCAB: 'WayfindVocab',
  MC: 'WayfindMC',
  EXTEND: 'WayfindThinking',
  STORYBOOK: 'WayfindStorybook',
  EXPLORE: 'WayfindSharing',
} as const satisfies Record<SectionCode, Route>;

/** All are opened in the same way. */
type Openings = Record<(typeof sectionRoutes)[SectionCode], SectionParams>;
declare module '../../app/navigation' {
  interface RouteParams extends Openings {}
}
