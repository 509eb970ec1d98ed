import type { Language } from '../../deployment/types';
import { type Text, words } from '../making/words';
import { languages } from '../services/service';
import type { Calendar } from './calendar';
import { item, written } from './items';
import { spoken, stickerOf } from './made';
import { media, served, topicsAbout, turn } from './media';
import { orchardLane } from './people';
import type { Shelf } from './shelf';
import type { Item, Row, Submission } from './types';

interface Step {
  /** Shows what to do to those who can't read yet. */
  drawing: string;
  text: Text;
}
export const step = (drawing: string, ...text: Parameters<typeof words>): Step => ({
  drawing,
  text: words(...text),
});

/** What a teacher has set. */
export interface Task {
  topic: string;
  name?: Text;
  steps?: Step[];
  /** What the teacher writes beside them, or in their place. */
  letter?: Text;
  /** When it came out and when it ends, in days from today. */
  days: [from: number, until: number];
  attachments?: Item[];
  /** What the child has handed in, and what the teacher said to it. */
  work?: Partial<Submission>;
}

export const see = (topic: string): Item => {
  const [{ name, picture }] = topicsAbout(topic);
  return item('image', name, served(picture), { variants: written() });
};
export const read = (place: number): Item => {
  const { name, file } = turn(media.documents, place);
  return item('document', name, served(file), { variants: written() });
};
export const listen = (text: Text): Item =>
  item('audio', text, spoken(text)[0].file, { variants: written() });

const inAll = (write: (language: Language) => string): Text =>
  Object.fromEntries(languages.map((language) => [language, write(language)])) as Text;

/** Also of two lines, the words stand beside the picture. */
const BESIDE = 'display: inline-block; vertical-align: middle; max-width: calc(100% - 80px)';
const listOf = (steps: Step[]): Text =>
  inAll((language) => {
    const lines = steps.map(
      ({ drawing, text }) =>
        `<li><img src="${stickerOf(drawing)}" width="72"> <span style="${BESIDE}">${text[language]}</span></li>`,
    );
    return `<ol>${lines.join('')}</ol>`;
  });

const guidelinesOf = (steps: Step[], letter = words('', '', '')): Text => {
  const list = steps.length ? listOf(steps) : words('', '', '');
  return inAll((language) => list[language] + letter[language]);
};

/** The teacher reads the steps aloud; the recording comes with the first attachment. */
function withVoice([first, ...others]: Item[], steps: Step[]): Item[] {
  const sounds = spoken(inAll((language) => steps.map(({ text }) => text[language]).join(' ')));
  return first ? [{ ...first, sounds }, ...others] : [];
}

/** The tasks as rows of a course, and what a child has done of them. */
export function setTasks({ about }: Shelf, date: Calendar, tasks: Task[], course: string, child: string) {
  const works: Submission[] = [];
  const rows = tasks.map(
    ({ topic, name, steps = [], letter, days: [from, until], attachments = [], work }): Row => {
      const [row] = about('project', topicsAbout(topic), {
        school: orchardLane,
        items: withVoice(attachments, steps),
        ...(name && { name }),
        ...((letter || steps.length) && { guidelines: guidelinesOf(steps, letter) }),
      });
      const resource = row.resource ?? '';
      const common = { person: child, resource, course, section: '', sectionId: '', file: '' };
      const markedAt = date.past(until + 1, '16:10:00');
      if (work) works.push({ ...common, id: `${course}${works.length}`, markedAt, ...work });
      return {
        ...row,
        period: { from: date(from), until: date(until, '23:59:59'), before: 'Y', after: 'Y' },
      };
    },
  );
  return { rows, works };
}
