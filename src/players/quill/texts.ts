import { pack } from '../../app/pack';
import { playerTexts } from '../../media/player/texts';

/** The papers are called the same in every language, as they are written. */
export const answerName = '活動冊答案';
export const handbookName = '教學資源手冊';

export const quillTexts = pack({
  main: ['看影片', '看影片', 'Watch'],
  multi: ['讀一讀', '读一读', 'Read'],
  ktv: ['唱一唱', '唱一唱', 'Sing'],
  vocab: ['學字詞', '学字词', 'Words'],
  strokes: ['怎樣寫', '怎样写', 'How to write it'],
  sayAgain: ['再說一次', '再说一次', 'Say it again'],
  previous: playerTexts.previous,
  next: playerTexts.next,
});
export type QuillText = keyof typeof quillTexts;
