import { screenPack } from '../../app/texts/common';

export const markingTexts = screenPack({
  message: ['訊息', '讯息', 'Message'],
  iGotIt: ['我知道了', '我知道了', 'I Got It'],
  chooseClass: ['選擇班別', '选择班别', 'Choose Class'],
  all: ['全部', '全部', 'All'],
  submitted: ['已提交', '已提交', 'Submitted'],
  notSubmitted: ['未提交', '未提交', 'Not Submitted'],
  marked: ['已批改', '已批改', 'Marked'],
  notMarked: ['未批改', '未批改', 'Not Marked'],
  noData: ['沒有記錄', '没有记录', 'No Record'],
  notArrived: ['作品還未到達。', '作品还没有到达。', 'The works have not arrived.'],
  notYetSubmitted: ['未提交', '未提交', 'Not Yet Submitted'],
  publishComment: ['貼堂區作品發佈', '贴堂区作品发布', 'Publish to Showcase'],
  sendNotification: ['提醒提交功課', '提醒提交功课', 'Send Remind Message'],
  apnMessage: [
    '是否確定發送通知，提醒仍未提交功課之學生提交功課？',
    '是否确定发送通知，提醒仍未提交功课之学生提交功课？',
    'Do you confirm to send notifications to remind those students who have not yet submitted their homework to submit their homework?',
  ],
  continue: ['繼續', '继续', 'Continue'],
  notificationSent: ['提醒通知經已發送。', '提醒通知经已发送。', 'The Remind Message is sent.'],
  notificationFail: ['通知發送不成功。', '通知发送不成功。', 'Fail to send Remind Message.'],

  comment: ['評分及評語', '评分及评语', 'Rating/Comment'],
  commentHere: ['在此輸入評語', '在此输入评语', 'Type your comment here.'],
  voice: ['語音評價', '语音评价', 'Voice Comment'],
  file: ['檔案', '档案', 'File'],
  openFile: ['開啟', '开启', 'Open'],
  editFile: ['更改', '更改', 'Change'],
  deleteFile: ['刪除', '删除', 'Delete'],
  restoreFile: ['還原', '还原', 'Restore'],
  confirmDelete: ['是否確定刪除？', '是否确定删除？', 'Do you confirm to delete?'],
  confirmRestore: ['是否確定還原？', '是否确定还原？', 'Do you confirm to restore?'],

  highlight: ['發佈至貼堂區', '发布至贴堂区', 'Publish to Showcase'],
  advancedSetting: ['貼堂進階設置', '贴堂进阶设置', 'Advanced Setting'],
  rank: ['比賽名次', '比赛名次', 'Ranking'],
  reward: ['其他獎銜', '其他奖衔', 'Other Award'],
  rewardPlaceHolder: ['例如最具創意獎', '例如最具创意奖', 'e.g.Award of Creativity'],
  publishStartDate: ['貼堂發佈開始', '贴堂发布开始', 'Publish Start Date'],
  publishEndDate: ['貼堂發佈結束', '贴堂发布结束', 'Publish End Date'],
  isComment: ['允許留言', '允许留言', 'Allow Comments'],
  done: ['完成', '完成', 'Done'],
  dateError: [
    '結束日期必須大於開始日期。',
    '结束日期必须大於开始日期。',
    'The end date must be larger than the start date.',
  ],

  save: ['儲存', '储存', 'Save'],
  saveAndGoOn: ['儲存，下一位', '储存，下一位', 'Save, next child'],
  goOn: ['下一位', '下一位', 'Next child'],
  unsaved: ['尚未儲存', '尚未储存', 'Not saved yet'],
  setMarkSuccess: ['已成功批改功課。', '已成功批改功课。', 'Homework evaluated successfully.'],
  setMarkNotSuccess: ['批改功課不成功。', '批改功课不成功。', 'Fail to evaluate homework.'],
  workChanged: [
    '小朋友剛剛交來了新的作品。請先看看，再儲存批改。',
    '小朋友刚刚交来了新的作品。请先看看，再储存批改。',
    'The child has just handed in a new work. Please look at it before you save your marks.',
  ],
  confirmExit: [
    '尚未儲存更改，是否確定離開？',
    '尚未储存更改，是否确定离开？',
    'The change has not been saved. Do you confirm to exit?',
  ],
});
export type MarkingText = keyof typeof markingTexts;

/** In place of the common words where a teacher adds a photo. */
export const photoTexts = {
  photoCamera: ['影相機', '影相机', 'Photo Camera'],
  photoLibrary: ['圖片庫', '图片库', 'Photo Library'],
} as const;
