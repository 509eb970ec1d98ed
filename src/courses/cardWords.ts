import type { Id, Language } from '../api/records';
import { textOf } from '../app/pack';
import type { CardMarks } from './cardMarks';
import { courseTexts } from './texts';

interface Given {
  rank?: Id | null;
  star?: Id | null;
  /** The picture of the award. */
  icon?: string | null;
}
/** What a medal and a picture on a work tell the eye, for whoever hears it. */
export const medalWord = ({ rank }: Given, language: Language): string =>
  Number(rank) > 0 ? textOf(courseTexts, language, 'medal', { place: Number(rank) }) : '';
export const awardWord = ({ star, icon }: Given, language: Language): string =>
  icon ? textOf(courseTexts, language, Number(star) > 0 ? 'stars' : 'award', { stars: Number(star) }) : '';

/** The same of the marks on a card. */
export function cardWords({ isSeen, isWaiting, work, award }: CardMarks, language: Language) {
  const say = (key: keyof typeof courseTexts) => textOf(courseTexts, language, key);
  if (isWaiting) return [say('workWaits')];
  const stage = work && (work.isMarked ? 'marked' : work.isHandedIn ? 'submitted' : 'notSubmitted');
  return [isSeen && say('seen'), stage && say(stage), awardWord({ icon: award }, language)];
}
