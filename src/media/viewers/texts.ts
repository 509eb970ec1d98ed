import { screenPack } from '../../app/texts/common';
import { playerTexts } from '../player/texts';

export const viewerTexts = screenPack({
  pageNotArrived: ['未能載入網頁。', '网页加载失败。', 'The page didn’t load.'],
  takesLong: ['載入需時較長…', '加载时间较长…', 'This takes a while…'],
  mayPageRecord: [
    '這個網頁想使用相機或咪高峰。是否允許？',
    '这个网页想使用相机或麦克风。是否允许？',
    'This page wants to use the camera or the microphone. Do you allow it?',
  ],
  doYouOpenLink: ['是否開啟網頁連結？', '是否开启网页连结？', 'Do you open the link?'],
  sharingCompleted: ['已完成分享/保存程序。', '已完成分享/保存程序。', 'The Save/Sharing action is done.'],
  sharingFailed: [
    '下載失敗，未能成功分享。',
    '下载失败，未能成功分享。',
    'Fail to download. You are unable to share the file.',
  ],
  assessment: ['批改功課', '批改功课', 'Marking'],
  noDocument: [
    '未能打開文件。請檢查網絡，然後再試。',
    '文件打开失败。请检查网络后重试。',
    'The document can’t be opened. Please check the network and try again.',
  ],
  unreadable: [
    '這份文件打不開：可能已經損壞，或設有密碼。',
    '这份文件打不开：可能已经损坏，或设有密码。',
    'This document can’t be opened: it may be damaged, or have a password.',
  ],
  putAway: [
    '為了節省記憶體，裝置把這份文件收起來了。',
    '为了节省内存，装置把这份文件收起来了。',
    'The device has put this document away to save memory.',
  ],

  // what a screen reader says
  share: ['分享', '分享', 'Share'],
  fullscreen: playerTexts.fullscreen,
  leave: playerTexts.leave,
});
export type ViewerText = keyof typeof viewerTexts;
