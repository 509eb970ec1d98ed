import { isSameId } from '../../api/ids';
import type { Id, ResourceItemRecord } from '../../api/records';
import type { QuizAnswerRecord, QuizQuestionRecord, SpokenRecord } from '../../api/series';
import {
  addressOf,
  clipFor,
  type Lesson,
  lessonLanguage,
  versionFor,
  writtenFor,
} from '../../courses/voices';
import type { Clip } from '../../media/ClipPlayer';
import { isPicture, spokenBy } from '../words';

/** What stands or is said in a quiz. */
export interface Spoken {
  text: string;
  picture?: string;
  /** How it sounds: the first of these that can be heard. */
  clips: Clip[];
}
export interface Option extends Spoken {
  isRight: boolean;
}
export interface Question extends Spoken {
  id?: Id;
  options: Option[];
}
/** All that can be heard of a question. */
export const clipsIn = ({ clips, options }: Question): Clip[] =>
  [{ clips }, ...options].flatMap((one) => one.clips);

/** Which language version is shown: that of the voice, or the one in the region's script whoever speaks. */
export type Wording = 'voice' | 'script';

function spokenIn({ region, rsLanguage }: Lesson, record: SpokenRecord, wording: Wording): Spoken {
  const script = lessonLanguage(region, rsLanguage);
  const version =
    wording === 'voice'
      ? versionFor(record.lang, region, rsLanguage, 'lang')
      : record.lang?.findLast(({ lang }) => lang === script);
  return {
    text: version?.name || record.name || '',
    picture: [version?.file, record.file].find((file) => file && isPicture(file)) ?? undefined,
    // A lesson says that a voice is missing; a riddle does without.
    clips: wording === 'voice' || clipFor(record.sound, rsLanguage) ? spokenBy(record.sound, rsLanguage) : [],
  };
}

/** A question as a lesson shows it. Its answers come with it, or are found among those to all questions. */
export function questionIn(
  lesson: Lesson,
  record: QuizQuestionRecord,
  answers?: readonly QuizAnswerRecord[],
  wording: Wording = 'voice',
): Question {
  const own = answers?.filter(({ question_id }) => isSameId(question_id, record.id)) ?? record.answer;
  return {
    id: record.id,
    ...spokenIn(lesson, record, wording),
    options: (own ?? []).map((answer) => ({
      ...spokenIn(lesson, answer, wording),
      isRight: answer.is_correct === 'Y',
    })),
  };
}

/** A card to talk over, as a lesson has them between its films. */
export function cardIn({ region, rsLanguage }: Lesson, item: ResourceItemRecord): Question {
  const version = writtenFor(item.lang, region, rsLanguage);
  return {
    id: item.id,
    text: version?.text ?? item.text ?? '',
    picture: addressOf(version ?? {}) ?? addressOf(item),
    clips: spokenBy(item.sound, rsLanguage),
    options: [],
  };
}

const MOST = 4;
/** As many options as a child can overlook; a right one is always among them. */
export function fewOf(options: Option[]): Option[] {
  const first = options.slice(0, MOST);
  const right = options.find(({ isRight }) => isRight);
  return !right || first.some(({ isRight }) => isRight) ? first : [...first.slice(0, -1), right];
}
