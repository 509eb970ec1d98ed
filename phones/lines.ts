import { faceOf } from './letters';
import type { View } from './view';

export interface Size {
  width: number;
  height: number;
}
/** What stays in one line. */
interface Word {
  bare: number;
  /** With the blanks behind it, which may reach out of a line. */
  width: number;
  endsLine: boolean;
}
interface Text {
  words: Word[];
  lineHeight: number;
  /** Where the letters of its first line stand. */
  foot: number;
}

const CHINESE = '\u2e80-\u9fff\uf900-\ufaff\uff00-\uffef';
/** Takes no room: a line may end there. */
const GAP = '\u200b';
/** So it may at a blank, after the hyphen of a word, and after any Chinese letter but before the signs that close a sentence. */
const WORDS = new RegExp(
  `\\n|[${CHINESE}][、。，！？：；）」』》]* *|(?:[^- \\n${GAP}${CHINESE}]|-(?!\\p{L}))+(?:-(?=\\p{L})|[ ${GAP}]*)|-|[ ${GAP}]+`,
  'gu',
);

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
    [...text.replace(/[\u200b\u200c]/g, '')].reduce(
      (sum, letter) => sum + (face.widths.get(letter.codePointAt(0) as number) ?? 1),
      0,
    );
  const own = [...String(props.text ?? '').matchAll(WORDS)].map(([word]) => ({
    bare: widthOf(word.trimEnd()),
    width: word === '\n' ? 0 : widthOf(word),
    endsLine: word === '\n',
  }));
  const parts = children.map((child) => read(child, style));
  const line = Number(style.lineHeight ?? face.lineHeight * size);
  return {
    words: [...own, ...parts.flatMap(({ words }) => words)],
    lineHeight: Math.max(line, ...parts.map(({ lineHeight }) => lineHeight)),
    foot: Math.max(line / 2 + face.foot * size, ...parts.map(({ foot }) => foot)),
  };
}
export const footOf = (view: View): number => textOf(view).foot;

/** The room that a text takes where its lines may be so long. One that has to begin a new line takes all the width. */
export function sizeOfText(view: View, longest: number): Size {
  const { words, lineHeight } = textOf(view);
  let lines = 1;
  let end = 0;
  let width = 0;
  for (const word of words) {
    const isTooLong = end > 0 && end + word.bare > longest;
    if (isTooLong || word.endsLine) {
      lines++;
      end = 0;
    }
    if (isTooLong || word.bare > longest) width = longest;
    end += word.width;
    width = Math.max(width, end);
    // A word that no line can hold is broken.
    if (word.bare > longest) {
      lines += Math.floor(word.bare / Math.max(longest, 1));
      end %= Math.max(longest, 1);
    }
  }
  const shown = Math.min(lines, Number(view.props.numberOfLines) || lines);
  return { width: Math.min(width, longest), height: shown * lineHeight };
}
