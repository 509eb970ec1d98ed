/*
 * Gives the riddle's buttons and voice choice their words in traditional Chinese, simplified
 * Chinese and English, in that order.
 */
import { screenPack } from '../../app/texts/common';

/** The words around a riddle. */
export const nookTexts = screenPack({
  return: ['返回問題', '返回问题', 'Return to Question'],
  seeAnswer: ['看答案', '看答案', 'See the answer'],
  seeQuestion: ['再看問題', '再看问题', 'See the question'],
  chooseVoice: ['請選擇語言', '请选择语言', 'Choose Language'],
});
export type NookText = keyof typeof nookTexts;
