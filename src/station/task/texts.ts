/*
 * Holds the words of the task sheet, each entry in traditional Chinese, simplified Chinese and
 * English, in that order. A new entry needs its three texts in the same order. The English ones
 * also serve tests, which find buttons by labels such as "Video Capture" and "Submit", so a
 * changed wording has to be changed there too.
 */
import { screenPack } from '../../app/texts/common';

export const taskTexts = screenPack({
  instruction: ['任務說明', '任务说明', 'Guidelines'],
  attachment: ['任務文件', '任务文件', 'Attachment(s)'],
  method: ['提交方式', '提交方式', 'Upload Methods'],
  yourwork1: ['你的提交', '你的提交', 'Your Work'],
  yourwork2: ['準備提交', '准备提交', 'Ready for Change'],
  teacherSays: ['老師評價', '老师评价', "Teacher's Comment"],
  return: ['返回', '返回', 'Return'],
  submit: ['提交', '提交', 'Submit'],
  change: ['修改', '修改', 'Change'],
  videoCamera: ['拍攝影片', '拍摄影片', 'Video Capture'],
  videoLibrary: ['選擇影片', '选择影片', 'Video Selection'],
  photoCamera: ['拍攝照片', '拍摄照片', 'Photo Capture'],
  photoLibrary: ['選擇照片', '选择照片', 'Photo(s) Selection'],
  voiceRecorder: ['語音錄製', '语音录制', 'Voice Recording'],
  sketchBoard: ['繪圖板', '绘图板', 'Sketchboard'],
  score: ['評分', '评分', 'Result'],
  voiceComment: ['語音評價', '语音评价', 'Vocal Comment'],
  fileComment: ['回覆檔案', '回覆档案', 'Replied File'],
  highlight: [
    '*你的作品已發佈至「貼堂區」',
    '*你的作品已发布至「贴堂区」',
    "*Your work has been published to the 'Class Showcase'",
  ],
  uploadFail: ['上載不成功，請再嘗試。', '上载不成功，请再尝试。', 'Upload is unsuccessful. Please retry'],
  getFail: ['獲取任務資料不成功。', '获取任务资料不成功。', 'Fail to get task information.'],
  selectStuff: [
    '是否以「任務文件」中的圖檔作為「繪圖板」的背景圖？',
    '是否以「任务文件」中的图档作为「绘图板」的背景图？',
    'Would you like to use the image from the "Attachment(s)" as the background for the "Sketchboard"?',
  ],
});
/**
 * Derived from the keys above, so a misspelt or removed key is a type error wherever this type is
 * asked for.
 */
export type TaskText = keyof typeof taskTexts;
