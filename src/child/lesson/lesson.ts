import type { CourseItemRecord, Language, Region } from '../../api/records';
import type { VoiceLanguage } from '../../app/launcher/voices';
import { voicesOf } from '../../courses/voices';
import type { Lookout } from '../shelf/Lookout';
import { hasTrack, type Playable, type TracksByVoice } from './tracks';

/** What the child's player plays, and where it came from. */
export interface ChildPlayerParams extends Playable {
  thisResourceData: CourseItemRecord;
  /** In lower case. */
  resourceType: string;
  /** The voice that plays. */
  defaultLanguage: VoiceLanguage;
  /** All that the player may go on to, in the order of their cards; this one too. */
  otherResourceData: CourseItemRecord[];
  fromView: Opener;
}
/** The place that a lesson was opened from opens the next one as well. */
export interface Opener {
  play(row: CourseItemRecord): Promise<void>;
  /** The child has seen it. */
  onSeen(row: CourseItemRecord): void;
  /** Knows which lessons a child can play. */
  readonly lookout: Pick<Lookout, 'obstacleTo' | 'canPlay' | 'firstOf'>;
}

/** Films where there are any, else games. */
const mainTracks = ({ videos, games }: Playable): TracksByVoice => (hasTrack(videos) ? videos : games);

/** The voices in which a lesson can be had, in the order of the region. */
export const voicesIn = (lesson: Playable, region: Region): VoiceLanguage[] =>
  voicesOf(region).filter((voice) => mainTracks(lesson)[voice].length > 0);

/** English for who reads English, as long as the lesson has it; else the first of the region's voices that it has. */
export function firstVoice(lesson: Playable, region: Region, language: Language): VoiceLanguage {
  const voices = voicesIn(lesson, region);
  return language === 'english' && voices.includes('english') ? 'english' : voices[0];
}
