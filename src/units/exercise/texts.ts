import { screenPack } from '../../app/texts/common';

/** The words of the sections between the film and the book. They speak the language of the lesson. */
export const exerciseTexts = screenPack({
  vocab: ['詞彙', '词汇', 'Words'],
  question: ['第%number%題', '第%number%题', 'Question %number%'],
  noContent: ['這裏還沒有內容', '这里还没有内容', 'There is nothing here yet'],
  displayAnswer: ['看答案', '看答案', 'See the answer'],
  hideAnswer: ['收起答案', '收起答案', 'Hide the answer'],
  goToSharing: ['前往親子探索', '前往亲子探索', 'Go to Family Exploration'],
});
export type ExerciseText = keyof typeof exerciseTexts;
