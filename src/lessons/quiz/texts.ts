import { screenPack } from '../../app/texts/common';

/** The words of a quiz. They speak the language of its voice and not that of the app. */
export const quizTexts = screenPack({
  question: ['第%number%題', '第%number%题', 'Question %number%'],
  noContent: ['這裏還沒有問題', '这里还没有问题', 'There are no questions here yet'],
  goNext: ['選好了，下一題', '选好了，下一题', 'That’s it. Next!'],
  submitAnswer: ['選好了', '选好了', 'That’s my answer'],
  score: ['完成了！', '完成了！', 'All done!'],
  youGot: ['你答對了%score%題。', '你答对了%score%题。', 'You got %score% right.'],
});
