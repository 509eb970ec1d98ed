import { screenPack } from '../../app/texts/common';
import { sourceTexts } from '../../capture/texts';

export const taskTexts = screenPack({
  instruction: ['要做甚麼', '要做什么', 'What to do'],
  attachment: ['文件', '文件', 'Files'],
  method: ['怎樣提交', '怎么提交', 'How to hand it in'],
  yourwork1: ['你的作品', '你的作品', 'Your work'],
  yourwork2: ['新的作品', '新的作品', 'Your new work'],
  teacherSays: ['老師的評語', '老师的评语', 'What the teacher says'],
  return: ['返回', '返回', 'Back'],
  submit: ['提交', '提交', 'Hand in'],
  change: ['更改', '更改', 'Change'],
  ...sourceTexts,
  score: ['評分', '评分', 'Stars'],
  voiceComment: ['語音評語', '语音评语', 'Voice message'],
  fileComment: ['老師的文件', '老师的文件', 'File'],
  highlight: ['你的作品已在貼堂區展出！', '你的作品已在作品墙展出！', 'Your work hangs in the Showcase!'],
  uploadFail: ['未能提交，請再試一次。', '提交失败，请重试。', 'This wasn’t handed in. Please try again.'],
  getFail: ['未能載入任務。', '任务加载失败。', 'The task didn’t load.'],
  selectStuff: ['要在任務的圖片上畫畫嗎？', '要在任务的图片上画画吗？', 'Draw on the picture of the task?'],
});
export type TaskText = keyof typeof taskTexts;
