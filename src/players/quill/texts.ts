/*
 * Labels of the quill player in traditional Chinese, simplified Chinese and English. The menu
 * looks up `main`, `multi`, `ktv` and `vocab` by the names in `parts`, so these keys must match
 * them.
 */
import { pack } from '../../app/pack';
import { playerTexts } from '../../media/player/texts';

export const quillTexts = pack({
  series: ['羽毛筆博士', '羽毛笔博士', 'Dr Quill'],
  answer: ['活動冊答案', '活动册答案', 'References'],
  handbook: ['教學資源手冊', '教学资源手册', 'Handbook'],
  main: ['看影片', '看视频', 'Watch'],
  multi: ['讀一讀', '读一读', 'Read'],
  ktv: ['唱一唱', '唱一唱', 'Sing'],
  vocab: ['學字詞', '学字词', 'Words'],
  strokes: ['怎樣寫', '怎么写', 'How to write it'],
  sayAgain: ['再說一次', '再说一次', 'Say it again'],
  previous: playerTexts.previous,
  next: playerTexts.next,
});
export type QuillText = keyof typeof quillTexts;
