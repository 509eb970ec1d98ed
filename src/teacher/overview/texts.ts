/*
 * Holds the wording of the teachers' course screens, each text in traditional Chinese, simplified
 * Chinese and English, in that order.
 */
import { areaTexts } from '../../app/texts/areas';
import { screenPack } from '../../app/texts/common';

/**
 * Shared by three keys, so an empty list reads the same whichever of them is asked for.
 */
const noHomework = ['沒有探索小活動。', '没有探索小活动。', 'There is no exploration activity.'] as const;

/** The words of the school's course as its teachers see it. */
export const overviewTexts = screenPack({
  title: areaTexts.homework,
  'noContentJson.inProgress': noHomework,
  'noContentJson.coming': noHomework,
  'noContentJson.finished': noHomework,
  notYetSupported: [
    '本程式暫時未支援該類內容，你是否前往網站開啟這內容？',
    '本程式暂时未支援该类内容，你是否前往网站开启这内容？',
    'This content type is not yet supported by the app. Do you want to open it on the website?',
  ],
  goWeb: ['前往網站', '前往网站', 'Go to the website'],
});
