/*
 * What the launcher says when it opens nothing, each in traditional Chinese, simplified Chinese
 * and English, in that order.
 */
import { screenPack } from '../texts/common';

export const launcherTexts = screenPack({
  comingSoon: [
    '故事尚未發佈，請密切留意最新通知。',
    '故事尚未发布，请密切留意最新通知。',
    "The story hasn't been released yet. Please stay tuned to latest news.",
  ],
  notYetSupported: [
    '本程式暫時未支援該類內容。',
    '本程式暂时未支援该类内容。',
    'This content type is not yet supported by the app.',
  ],
});
