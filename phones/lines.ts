import { faceOf } from './letters';
import type { View } from './view';

export interface Size {
  width: number;
  height: number;
}
/** What stays in one line. */
interface Word {
  /** With the blank behind it. */
  width: number;
  bare: number;
  endsLine: boolean;
}
interface Text {
  words: Word[];
  lineHeight: number;
}

const CHINESE = '\u2e80-\u9fff\uf900-\ufaff\uff00-\uffef';
/** A line may end at a blank and after any Chinese letter, only not before the signs that close a sentence. */
const WORDS = new RegExp(`\\n|[${CHINESE}][、。，！？：；）」』》]* *|[^ \\n${CHINESE}]+ *| +`, 'gu');

const known = new WeakMap<View, Text>();
function textOf(view: View): Text {
  const text = known.get(view) ?? read(view, {});
  known.set(view, text);
  return text;
}

/** The words of a text and of the texts in it, which look like it where they don't say otherwise. */
function read({ props, children }: View, around: View['props']): Text {
  const style = { ...around, ...props };
  const size = Number(style.fontSize ?? 14);
  const face = faceOf(style.fontFamily);
  // The system's own letters stand in for those that the font doesn't have, and most are square.
  const widthOf = (text: string): number =>
    size *
    [...text].reduce((sum, letter) => sum + (face.widths.get(letter.codePointAt(0) as number) ?? 1), 0);
  const own = [...String(props.text ?? '').matchAll(WORDS)].map(([word]) => ({
    width: widthOf(word.trimEnd()) + widthOf(' ') * Number(word.endsWith(' ')),
    bare: widthOf(word.trimEnd()),
    endsLine: word === '\n',
  }));
  const parts = children.map((child) => read(child, style));
  return {
    words: [...own, ...parts.flatMap(({ words }) => words)],
    lineHeight: Math.max(
      Number(style.lineHeight ?? face.lineHeight * size),
      ...parts.map(({ lineHeight }) => lineHeight),
    ),
  };
}

/** The room that a text takes where its lines may be so long. */
export function sizeOfText(view: View, longest: number): Size {
  const { words, lineHeight } = textOf(view);
  let lines = 1;
  let end = 0;
  let width = 0;
  for (const word of words) {
    if (word.endsLine || (end > 0 && end + word.bare > longest)) {
      lines++;
      end = 0;
    }
    width = Math.max(width, end + word.bare);
    end += word.width;
    // A word that no line can hold is broken.
    if (word.bare > longest) {
      lines += Math.floor(word.bare / Math.max(longest, 1));
      end %= Math.max(longest, 1);
    }
  }
  const shown = Math.min(lines, Number(view.props.numberOfLines) || lines);
  return { width: Math.min(width, longest), height: shown * lineHeight };
}
