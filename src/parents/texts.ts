/*
 * Words in traditional Chinese, simplified Chinese and English; %name% is a gap.
 */
import { screenPack } from '../app/texts/common';

export const parentsTexts = screenPack({
  noContent: ['未有內容', '未有内容', 'No Content'],
  removeBookmark: ['從我的最愛移除：%name%', '取消收藏：%name%', 'Remove the bookmark: %name%'],
});
