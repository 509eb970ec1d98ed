import { screenPack } from '../../app/texts/common';

export const messageTexts = screenPack({
  title: ['訊息', '消息', 'Messages'],
  noRecord: ['沒有訊息', '没有消息', 'No messages'],
  go: ['前往', '前往', 'Go'],
  confirmDelete: ['要刪除「%title%」嗎？', '要删除“%title%”吗？', 'Delete “%title%”?'],
  deleteMessage: ['刪除', '删除', 'Delete'],
  mainTips: [
    '這裏只有這部裝置收到過的訊息。',
    '这里只有这台设备收到过的消息。',
    'Here are the messages that came to this device.',
  ],
  notArrived: ['未能載入訊息。', '消息加载失败。', 'The messages didn’t load.'],
});
