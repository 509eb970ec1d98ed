import { draw } from '../making/drawings';
import { box, circle, faded } from '../making/shapes';
import { filmView, pictureView, svg, type View } from '../making/stage';
import { type Page, type Scene, unitAbout } from '../world/series';
import { storyFor } from '../world/series/story';
import { sceneAt } from './scene';

type Voice = 'cantonese' | 'putonghua' | 'english';

/** What the worker is told to make. */
export type Order =
  | { craft: 'picture'; order: { svg: string } }
  | { craft: 'recording'; order: { text: string; voice: Voice } }
  | { craft: 'film'; order: { voice: Voice; width: number; height: number; pages: FilmPage[] } };

interface FilmPage {
  text: string;
  /** They take turns while the text is read. */
  pictures: string[];
}

type Maker = (parts: string[]) => Order | undefined;

const voices: string[] = ['cantonese', 'putonghua', 'english'];
const isVoice = (text: string): text is Voice => voices.includes(text);

const cardView: View = { box: '0 0 400 300', width: 480, height: 360 };
const grounds = ['#ffe9b8', '#d9f0ff', '#ffdfe6', '#dcf3cf', '#e8defa', '#ffe2c9'];

/** A thing on a ground of its own colour. */
const cardOf = (thing: string): string => {
  const ground = grounds[thing.length % grounds.length];
  return (
    box(0, 0, 400, 300, ground) + faded(0.55, circle(200, 150, 132, '#ffffff')) + draw(thing, 200, 150, 196)
  );
};

const picture = (view: View, content: string): Order => ({
  craft: 'picture',
  order: { svg: svg(view, content) },
});

/** By the first word of an address; what follows, without the extension, says what is wanted. */
const makers: Record<string, Maker> = {
  voices: ([voice, text]) =>
    isVoice(voice) && text ? { craft: 'recording', order: { voice, text } } : undefined,
  things: ([thing]) => picture(cardView, cardOf(thing)),
  films: ([topic, what, voice]) => {
    const pages = pagesOf(topic, what);
    return isVoice(voice) && pages.length ? filmOf(pages, voice) : undefined;
  },
  scenes: ([topic, kind, place]) => {
    const scene = sceneOf(topic, kind, Number(place));
    return scene && picture(pictureView, sceneAt(scene));
  },
};

function sceneOf(topic: string, kind: string, place: number): Scene | undefined {
  const unit = unitAbout(topic);
  if (!unit) return undefined;
  const { thoughts, facts, story } = unit;
  return { thoughts, facts, story: story.pages }[kind]?.[place];
}

const moments = [0, 0.25, 0.5, 0.75];
const script = { cantonese: 'zh', putonghua: 'cn', english: 'english' } as const;

const filmOf = (pages: Page[], voice: Voice): Order => ({
  craft: 'film',
  order: {
    voice,
    width: filmView.width,
    height: filmView.height,
    pages: pages.map((page) => ({
      text: page.text[script[voice]],
      pictures: moments.map((moment) => svg(filmView, sceneAt(page, moment))),
    })),
  },
});

/** What a film or a book goes through: the facts, or the story as it is told to a grade. */
function pagesOf(topic: string, what: string): Page[] {
  const unit = unitAbout(topic);
  if (!unit) return [];
  return what === 'facts' ? unit.facts : storyFor(unit, what);
}

export function orderFor(address: string): Order | undefined {
  const [, folder, ...parts] = address
    .replace(/\.\w+$/, '')
    .split('/')
    .map(decodeURIComponent);
  return Object.hasOwn(makers, folder) ? makers[folder](parts) : undefined;
}
