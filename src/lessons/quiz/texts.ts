import { screenPack } from '../../app/texts/common';

/** The words of a quiz. They speak the language of its voice and not that of the app. */
export const quizTexts = screenPack({
  question: ['問題(%number%)', '问题(%number%)', 'Question(%number%)'],
  option: ['選項%number%', '选项%number%', 'Choice %number%'],
  right: ['答對了', '答对了', 'Right'],
  wrong: ['答錯了', '答错了', 'Wrong'],
  noContent: ['沒有內容配置', '没有内容配置', 'No MC Content'],
  goNext: ['確定，往下一題', '确定，往下一题', 'Confirm. Go Next.'],
  submitAnswer: ['提交答案', '提交答案', 'Submit Answer(s)'],
  kindReminder: ['溫馨提示', '温馨提示', 'Reminder'],
  pickAnswer: ['請先選取答案。', '请先选取答案。', 'Please select the option.'],
  score: ['分數', '分数', 'Score'],
  youGot: ['你答對了%score%題。', '你答对了%score%题。', "You've got %score% answer(s) correct."],
});
