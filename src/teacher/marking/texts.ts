import { screenPack } from '../../app/texts/common';

export const markingTexts = screenPack({
  chooseClass: ['選擇班別', '选择班级', 'Choose a class'],
  all: ['全部', '全部', 'All'],
  submitted: ['已提交', '已提交', 'Handed in'],
  notSubmitted: ['未提交', '未提交', 'Not handed in'],
  marked: ['已批改', '已批改', 'Marked'],
  notMarked: ['未批改', '未批改', 'Not marked'],
  noData: ['這裏沒有學生', '这里没有学生', 'There is nobody here'],
  notArrived: ['未能載入作品。', '作品加载失败。', 'The work didn’t load.'],
  notYetSubmitted: ['未提交', '未提交', 'Not handed in'],
  publishComment: ['發佈到貼堂區', '发布到作品墙', 'Publish in the Showcase'],
  sendNotification: ['提醒提交功課', '提醒提交作业', 'Remind the others'],
  apnMessage: [
    '要提醒還未提交功課的學生嗎？',
    '要提醒还没有提交作业的学生吗？',
    'Remind those who haven’t handed in their homework yet?',
  ],
  continue: ['提醒', '提醒', 'Remind them'],
  notificationSent: ['已提醒。', '已提醒。', 'They have been reminded.'],
  /** No answer came. */
  notificationUnsure: [
    '沒有收到回應，但家長可能已收到提醒。',
    '没有收到响应，但家长可能已经收到提醒。',
    'No answer came, but the families may have been reminded.',
  ],
  notificationFail: [
    '未能提醒，請再試一次。',
    '提醒没有发出，请重试。',
    'The reminder wasn’t sent. Please try again.',
  ],

  comment: ['評分與評語', '评分与评语', 'Stars and comment'],
  commentHere: ['寫評語', '写评语', 'Write a comment'],
  voice: ['語音評語', '语音评语', 'Voice message'],
  file: ['檔案', '文件', 'File'],
  openFile: ['打開', '打开', 'Open'],
  editFile: ['更改', '更改', 'Change'],
  deleteFile: ['刪除', '删除', 'Delete'],
  restoreFile: ['還原', '还原', 'Restore'],
  confirmDelete: ['要刪除嗎？', '要删除吗？', 'Delete it?'],
  confirmRestore: ['要還原嗎？', '要还原吗？', 'Restore it?'],

  replaceFile: [
    '這份作品已附有你加的檔案。你畫的會取代它，要畫嗎？',
    '这份作品已附有你加的文件。你画的会替换它，要画吗？',
    'There is a file with this work already. What you draw takes its place. Draw all the same?',
  ],
  fileChanged: [
    '這裏剛剛換了新的。請先打開看看，再決定要不要刪除。',
    '这里刚刚换了新的。请先打开看看，再决定要不要删除。',
    'There has been a new one since. Please open it before you delete it.',
  ],

  highlight: ['發佈到貼堂區', '发布到作品墙', 'Publish in the Showcase'],
  advancedSetting: ['更多設定', '更多设置', 'More settings'],
  rank: ['名次', '名次', 'Place'],
  reward: ['獎項', '奖项', 'Award'],
  rewardPlaceHolder: ['例如：最具創意獎', '例如：最具创意奖', 'Such as “Most creative”'],
  publishStartDate: ['開始日期', '开始日期', 'From'],
  publishEndDate: ['結束日期', '结束日期', 'Until'],
  isComment: ['允許留言', '允许留言', 'Allow comments'],
  dateError: [
    '結束日期要在開始日期之後。',
    '结束日期要在开始日期之后。',
    'The last day must come after the first.',
  ],

  save: ['儲存', '保存', 'Save'],
  saveAndGoOn: ['儲存，下一位', '保存，下一位', 'Save, next child'],
  goOn: ['下一位', '下一位', 'Next child'],
  unsaved: ['還未儲存', '还没有保存', 'Not saved yet'],
  setMarkSuccess: ['已儲存批改。', '批改已保存。', 'Your marks are saved.'],
  setMarkNotSuccess: [
    '未能儲存批改，請再試一次。',
    '批改没有保存，请重试。',
    'Your marks weren’t saved. Please try again.',
  ],
  /** What she has said or added; her marks are there by then. */
  partWaits: [
    '語音或檔案未能送出，仍留在這裏。請再按「儲存」。',
    '语音或文件没有发送成功，仍留在这里。请再次点“保存”。',
    'What you have added didn’t get through. It stays here: please save again.',
  ],
  partNotKept: [
    '語音或檔案未能送出。請再按「儲存」；關閉程式後便會消失。',
    '语音或文件没有发送成功。请再次点“保存”；关闭应用后会消失。',
    'What you have added didn’t get through. Please save again: it is lost once you close the app.',
  ],
  partLater: ['稍後', '稍后', 'Later'],
  workChanged: [
    '學生剛剛交來了新的作品。請先看看，再儲存批改。',
    '学生刚刚交来了新的作品。请先看看，再保存批改。',
    'The child has just handed in new work. Please look at it before you save your marks.',
  ],
  markedMeanwhile: [
    '這份作品剛剛已有人批改。',
    '这份作品刚刚已有人批改。',
    'Somebody has just marked this work.',
  ],
  replaceMarks: ['要換成你的嗎？', '要换成你的吗？', 'Put yours in its place?'],
  confirmExit: ['不儲存便離開嗎？', '不保存就离开吗？', 'Leave without saving?'],
});
export type MarkingText = keyof typeof markingTexts;
