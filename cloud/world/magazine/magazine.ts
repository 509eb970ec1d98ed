import type { Path } from '../../http';
import type { Text } from '../../making/words';
import type { Scene } from '../series/unit';

/** A cover of the parents' magazine, or one part of what lies behind it. */
export interface Cover {
  id: string;
  /** Of a part: the cover that it belongs to. */
  parent?: string;
  /** "ceo": a little school in parts, with a badge for each article; "ceoss": nobody keeps count. */
  alias: string;
  name: Text;
  about: Text;
  scene: Scene;
}

/** A piece of an article: text as on a web page, a picture, or a film in the reader's language. */
export type Piece = { html: Text } | { picture: Path } | { film: Record<keyof Text, Path> };

export interface Choice {
  text: Text;
  isRight?: boolean;
}
export interface Article {
  id: string;
  /** The cover or the part that it stands in. */
  place: string;
  title: Text;
  /** In a few words. */
  line: Text;
  scene: Scene;
  /** The drawing on its badge. */
  badge: string;
  /** On which day it came out, counted from today. */
  day: number;
  pieces: Piece[];
  questions?: { text: Text; choices: Choice[] }[];
  /** How often parents have chosen each of the six votes. */
  votes: number[];
}

export interface Published extends Article {
  time: string;
}

export interface Comment {
  article: string;
  name: string;
  picture?: Path;
  text: string;
  time: string;
}

/** What a parent has said of an article. */
export interface Opinion {
  isOpened?: boolean;
  star?: string;
  vote?: string;
  /** By question. */
  answers: Map<string, string>;
}

export interface Magazine {
  covers: Cover[];
  articles: Published[];
  /** The newest first. */
  comments: Comment[];
  /** By person and article. */
  opinions: Map<string, Opinion>;
}

export const say = (text: Text): Piece => ({ html: text });

export const question = (text: Text, right: Text, ...wrong: Text[]) => ({
  text,
  // The right one doesn't always come first.
  choices: [...wrong.slice(0, 1), right, ...wrong.slice(1)].map((one) => ({
    text: one,
    isRight: one === right,
  })),
});
