import type { Language } from '../api/records';
import { textOf } from '../app/pack';
import type { CardMarks } from './cardMarks';
import { courseTexts } from './texts';

/** What the marks on a card tell the eye, for whoever hears it. */
export function cardWords({ isSeen, isWaiting, work }: CardMarks, language: Language): string[] {
  const say = (key: keyof typeof courseTexts) => textOf(courseTexts, language, key);
  if (isWaiting) return [say('workWaits')];
  const stage = work && (work.isMarked ? 'marked' : work.isHandedIn ? 'submitted' : 'notSubmitted');
  return [...(isSeen ? [say('seen')] : []), ...(stage ? [say(stage)] : [])];
}
