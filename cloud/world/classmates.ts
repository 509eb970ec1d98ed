import { words } from '../making/words';
import type { Calendar } from './calendar';
import { drawingBy, paperOf, spoken } from './made';
import { served, topicsAbout, turn } from './media';
import type { ThingName } from './series/things';
import type { Person, Submission } from './types';

/** How far a class has come with a piece of homework. */
export interface ClassProgress {
  /** What most of them draw. */
  thing: ThingName;
  handedIn: number;
  marked: number;
}
type Made = Pick<Submission, 'file' | 'cover'>;

const photo = (name: string): Made => ({ file: served(`photos/${name}.jpg`) });
const [grown] = topicsAbout('sunflower');
const film: Made = { file: served(grown.film?.cantonese ?? ''), cover: served(grown.picture) };
const voice: Made = {
  file: spoken(words('老師，你看，我做好了！', '老师，你看，我做好了！', 'Look, I made it!'))[0].file,
};
const paper: Made = { file: paperOf('sunflower', 'worksheets', 'K2', 'zh') };

/** Most draw; now and then comes a photo, a film, a voice or a worksheet. */
const madeBy = (child: number, thing: ThingName): Made =>
  ({ 1: photo('handprint-tree'), 3: film, 5: voice, 6: paper, 8: photo('sunny-house') })[child % 10] ?? {
    file: drawingBy(child, thing),
  };

const praise: Partial<Submission>[] = [
  { star: 4, comment: '顏色真漂亮！ What lovely colours!' },
  { star: 3, comment: '畫得很用心。 Drawn with great care.' },
  { star: 4, comment: '老師一看就笑了！ This made me smile!', isShown: true, rank: 2 },
  { star: 2, comment: '下次把葉子也畫上吧。 Add the leaves next time.' },
  { star: 3, commentVoice: spoken(words('做得好！', '做得好！', 'Good work!'))[0].file },
];

/** What the others of the class have handed in for it, and what the teacher has said to the first of them. */
export const createClassWorks = (
  pupils: Person[],
  { thing, handedIn, marked }: ClassProgress,
  task: Pick<Submission, 'resource' | 'course'>,
  date: Calendar,
): Submission[] =>
  pupils.slice(0, handedIn).map((pupil, place) => ({
    ...task,
    id: `${task.resource}${pupil.id}`,
    person: pupil.id,
    section: '',
    sectionId: '',
    ...madeBy(place, thing),
    ...(place < marked && { ...turn(praise, place), markedAt: date(-1, '16:40:00') }),
  }));
