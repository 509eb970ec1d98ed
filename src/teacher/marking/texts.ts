/*
 * Holds what the marking screens say, each text in traditional Chinese, simplified Chinese and
 * English. Other code names a text by its key and hands the pack to the helpers that talk to the
 * teacher. A second pack repeats the first, but adds to two troubles of the connection that the
 * marks stay; saveMarks uses it when the marks don't get through.
 */
import type { Three } from '../../app/pack';
import { screenPack } from '../../app/texts/common';
import { workStates } from '../../app/texts/workStates';

/**
 * The three languages must keep their order, as they are read by place. The spread work states
 * replace a key of the same name above them, and give way to one below. Some texts are joined
 * elsewhere, so each must stand as a sentence of its own: workChanged may be followed by
 * linesGone, and replaceMarks comes behind the marks that would be lost, under the title
 * markedMeanwhile.
 */
export const markingTexts = screenPack({
  chooseClass: ['選擇班別', '选择班别', 'Choose Class'],
  all: ['全部', '全部', 'All'],
  ...workStates,
  noData: ['沒有記錄', '没有记录', 'No Record'],
  notArrived: ['未能載入作品。', '作品加载失败。', 'The work didn’t load.'],
  notYetSubmitted: ['未提交', '未提交', 'Not Yet Submitted'],
  publishComment: ['貼堂區作品發佈', '贴堂区作品发布', 'Publish to Showcase'],
  sendNotification: ['提醒提交功課', '提醒提交功课', 'Send Remind Message'],
  apnMessage: [
    '是否確定發送通知，提醒仍未提交功課之學生提交功課？',
    '是否确定发送通知，提醒仍未提交功课之学生提交功课？',
    'Do you want to send notifications to remind those students who have not yet submitted their homework to submit their homework?',
  ],
  continue: ['繼續', '继续', 'Continue'],
  notificationSent: ['提醒通知經已發送。', '提醒通知经已发送。', 'The Remind Message is sent.'],
  /** No answer came. */
  notificationUnsure: [
    '沒有收到回應，但家長可能已收到提醒。',
    '没有收到响应，但家长可能已经收到提醒。',
    'No answer came, but the families may have been reminded.',
  ],
  notificationFail: ['通知發送不成功。', '通知发送不成功。', 'Fail to send Remind Message.'],

  comment: ['評分及評語', '评分及评语', 'Rating/Comment'],
  commentHere: ['在此輸入評語', '在此输入评语', 'Type your comment here.'],
  voice: ['語音評價', '语音评价', 'Voice Comment'],
  file: ['檔案', '档案', 'File'],
  openFile: ['開啟', '开启', 'Open'],
  editFile: ['更改', '更改', 'Change'],
  deleteFile: ['刪除', '删除', 'Delete'],
  restoreFile: ['還原', '还原', 'Restore'],
  confirmDelete: ['是否確定刪除？', '是否确定删除？', 'Do you want to delete?'],
  confirmRestore: ['是否確定還原？', '是否确定还原？', 'Do you want to restore?'],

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

  highlight: ['發佈至貼堂區', '发布至贴堂区', 'Publish to Showcase'],
  advancedSetting: ['貼堂進階設置', '贴堂进阶设置', 'Advanced Setting'],
  rank: ['比賽名次', '比赛名次', 'Ranking'],
  reward: ['其他獎銜', '其他奖衔', 'Other Award'],
  rewardPlaceHolder: ['例如最具創意獎', '例如最具创意奖', 'e.g.Award of Creativity'],
  publishStartDate: ['貼堂發佈開始', '贴堂发布开始', 'Publish Start Date'],
  publishEndDate: ['貼堂發佈結束', '贴堂发布结束', 'Publish End Date'],
  isComment: ['允許留言', '允许留言', 'Allow Comments'],
  dateError: [
    '結束日期必須大於開始日期。',
    '结束日期必须大于开始日期。',
    'The end date must be larger than the start date.',
  ],

  save: ['儲存', '储存', 'Save'],
  saveAndGoOn: ['儲存，下一位', '储存，下一位', 'Save, next child'],
  goOn: ['下一位', '下一位', 'Next child'],
  unsaved: ['尚未儲存', '尚未储存', 'Not saved yet'],
  setMarkSuccess: ['已成功批改功課。', '已成功批改功课。', 'Homework evaluated successfully.'],
  setMarkNotSuccess: ['批改功課不成功。', '批改功课不成功。', 'Fail to evaluate homework.'],
  /** Said behind why they didn't get through. */
  marksStay: [
    '你的批改會留在這裏，可稍後再儲存。',
    '你的批改会留在这里，可以稍后再储存。',
    'Your marks stay here: you can save them later.',
  ],
  /** What she has said or added; her marks are there by then. */
  partWaits: [
    '語音或檔案未能送出。它會留在這裏，稍後自動再送。',
    '语音或档案没有发送成功。它会留在这里，稍后自动再发。',
    'What you have added didn’t get through. It stays here, and goes by itself later.',
  ],
  partNotKept: [
    '語音或檔案未能送出。請再按「儲存」；關閉程式後便會消失。',
    '语音或档案没有发送成功。请再次点「储存」；关闭应用后会消失。',
    'What you have added didn’t get through. Please save again: it is lost once you close the app.',
  ],
  partLater: ['稍後', '稍后', 'Later'],
  workChanged: [
    '學生剛剛交來了新的作品。請先看看，再儲存批改。',
    '学生刚刚交来了新的作品。请先看看，再储存批改。',
    'The child has just handed in new work. Please look at it before you save your marks.',
  ],
  linesGone: [
    '你在上一份作品上畫的已移除。',
    '你在上一份作品上画的已移除。',
    'What you drew on the last one is gone.',
  ],
  markedMeanwhile: [
    '這份作品剛剛已有人批改。',
    '这份作品刚刚已有人批改。',
    'Somebody has just marked this work.',
  ],
  replaceMarks: ['要換成你的嗎？', '要换成你的吗？', 'Put yours in its place?'],
  confirmExit: [
    '尚未儲存更改，是否確定離開？',
    '尚未储存更改，是否确定离开？',
    'The change has not been saved. Do you want to exit?',
  ],
});
/**
 * Taken from the pack itself, with the keys that are spread in. A misspelt key doesn't compile,
 * and removing a text shows the places that still name it.
 */
export type MarkingText = keyof typeof markingTexts;

/**
 * Puts the reason first and the comfort behind it, language by language. It returns a new triple,
 * so the plain pack keeps its short texts for talk that isn't about saving marks. It reads
 * marksStay from that pack, which therefore has to be built before the first call.
 */
const andStays = (why: Three): Three => {
  const [zh, cn, english] = markingTexts.marksStay;
  // Each reason gets a line of its own: the third text becomes the English reason, a line break,
  // and 'Your marks stay here: you can save them later.'
  return [`${why[0]}\n${zh}`, `${why[1]}\n${cn}`, `${why[2]}\n${english}`];
};
/** Nobody with forty works to mark has to wonder where the last one is. */
export const savingTexts = {
  ...markingTexts,
  noConnection: andStays(markingTexts.noConnection),
  timeout: andStays(markingTexts.timeout),
};
