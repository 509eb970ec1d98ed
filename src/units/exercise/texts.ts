import { screenPack } from '../../app/texts/common';

/** The words of the sections between the film and the book. They speak the language of the lesson. */
export const exerciseTexts = screenPack({
  vocab: ['詞彙(%number%)', '词汇(%number%)', 'Vocabulary(%number%)'],
  question: ['問題(%number%)', '问题(%number%)', 'Question(%number%)'],
  noContent: ['未有內容', '未有内容', 'No Content'],
  displayAnswer: ['顯示答案', '显示答案', 'Display Answer'],
  hideAnswer: ['隱藏答案', '隐藏答案', 'Hide Answer'],
  goToSharing: ['前往親子探索', '前往亲子探索', 'Go to Family Exploration'],
});
export type ExerciseText = keyof typeof exerciseTexts;
