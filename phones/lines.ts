import { faceOf } from './letters';
import type { Props, View } from './view';

export interface Size {
  width: number;
  height: number;
}
/** What stays in one line. */
interface Word {
  text: string;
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

export const sizeIn = ({ fontSize }: Props): number => Number(fontSize ?? 14);
/** Of words in one line. */
export function lengthOf(text: string, style: Props): number {
  const { widths } = faceOf(style.fontFamily);
  // The system's own letters stand in for those that the font doesn't have, and most are square.
  return [...text.replace(/[\u200b\u200c]/g, '')].reduce(
    (sum, letter) => sum + sizeIn(style) * (widths.get(letter.codePointAt(0) as number) ?? 1),
    0,
  );
}

const known = new WeakMap<View, Text>();
function textOf(view: View): Text {
  const text = known.get(view) ?? read(view, {});
  known.set(view, text);
  return text;
}

/** The words of a text and of the texts in it, which look like it where they don't say otherwise. */
function read({ props, children }: View, around: View['props']): Text {
  const style = { ...around, ...props };
  const size = sizeIn(style);
  const face = faceOf(style.fontFamily);
  const widthOf = (text: string): number => lengthOf(text, style);
  const own = [...String(props.text ?? '').matchAll(WORDS)].map(([word]) => ({
    text: word.trimEnd(),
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

interface Line {
  bare: number;
  /** With the blanks at its end. */
  width: number;
}
interface Lines {
  lines: Line[];
  lineHeight: number;
  /** Not all of it stands in the lines that its own words ask for. */
  isFull: boolean;
  /** Words that no line can hold. */
  broken: string[];
}
/** A text in lines that may be so long. */
export function linesOf(view: View, longest: number): Lines {
  const { words, lineHeight } = textOf(view);
  const room = Math.max(longest, 1);
  const lines: Line[] = [{ bare: 0, width: 0 }];
  const broken: string[] = [];
  let isFull = false;
  for (const { text, bare, width, endsLine } of words) {
    const { width: end } = lines.at(-1) as Line;
    const isTooLong = end > 0 && end + bare > longest;
    if (isTooLong || endsLine) lines.push({ bare: 0, width: 0 });
    const line = lines.at(-1) as Line;
    if (bare) line.bare = line.width + bare;
    line.width += width;
    if (bare > longest) {
      broken.push(text);
      const whole = { bare: longest, width: longest };
      lines.splice(-1, 0, ...Array(Math.floor(bare / room)).fill(whole));
      line.width %= room;
      line.bare %= room;
    }
    isFull ||= isTooLong || bare > longest;
  }
  return { lines, lineHeight, isFull, broken };
}

/** The room that a text takes where its lines may be so long. One that has to begin a new line takes all the width. */
export function sizeOfText(view: View, longest: number): Size {
  const { lines, lineHeight, isFull } = linesOf(view, longest);
  const width = isFull ? longest : Math.min(longest, Math.max(...lines.map((line) => line.width)));
  const shown = Math.min(lines.length, Number(view.props.numberOfLines) || lines.length);
  return { width, height: shown * lineHeight };
}
