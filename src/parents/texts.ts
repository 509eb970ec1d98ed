import { screenPack } from '../app/texts/common';

export const parentsTexts = screenPack({
  noContent: ['這裏還沒有內容', '这里还没有内容', 'There is nothing here yet'],
  removeBookmark: ['從我的最愛移除：%name%', '取消收藏：%name%', 'Remove the bookmark: %name%'],
});
