import { screenPack } from '../../app/texts/common';
import { playerTexts } from '../player/texts';

export const viewerTexts = screenPack({
  message: ['訊息', '讯息', 'Message'],
  doYouOpenLink: ['是否開啟網頁連結？', '是否开启网页连结？', 'Do you open the link?'],
  sharingCompleted: ['已完成分享/保存程序。', '已完成分享/保存程序。', 'The Save/Sharing action is done.'],
  sharingFailed: [
    '未能分享檔案。請檢查網絡，然後再試。',
    '未能分享文件。请检查网络，然后再试。',
    "The file can't be shared. Please check the network and try again.",
  ],
  iGotIt: ['我知道了', '我知道了', 'I Got It'],
  assessment: ['批改功課', '批改功课', 'Marking'],
  noDocument: [
    '文件未能開啟。請檢查網絡，然後再試。',
    '文件未能打开。请检查网络，然后再试。',
    "The document can't be opened. Please check the network and try again.",
  ],

  // what a screen reader says
  share: ['分享', '分享', 'Share'],
  fullscreen: playerTexts.fullscreen,
  leave: playerTexts.leave,
});
export type ViewerText = keyof typeof viewerTexts;
