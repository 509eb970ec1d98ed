/*
 * Words for the messages in traditional Chinese, simplified Chinese and English, in this order.
 * Shared keys such as `iGotIt`, which the letter uses, come from `screenPack`.
 */
import { screenPack } from '../../app/texts/common';

export const messageTexts = screenPack({
  title: ['訊息中心', '讯息中心', 'Message Center'],
  noRecord: ['未有訊息', '未有讯息', 'No Message'],
  unread: ['未讀', '未读', 'Unread'],
  go: ['前往', '前往', 'Go'],
  confirmDelete: ['是否確定刪除記錄？', '是否确定删除记录？', 'Do you want to delete the message?'],
  deleteMessage: ['刪除記錄', '删除记录', 'Delete Message'],
  mainTips: [
    '只會顯示本裝置曾經接收的「推送通知」。',
    '只会显示本装置曾经接收的「推送通知」。',
    'Only show "push notifications" that this device has ever received.',
  ],
  notArrived: ['未能載入訊息。', '讯息加载失败。', 'The messages didn’t load.'],
});
