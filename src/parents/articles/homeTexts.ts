import { screenPack } from '../../app/texts/common';

/** What all screens of the magazine say. */
export const shared = {
  notArrived: ['未能載入文章。', '文章加载失败。', 'The articles didn’t load.'],
} as const;

export const magazineHomeTexts = screenPack({
  ...shared,
  noContent: ['暫時未有內容', '暂时未有内容', 'No Content'],
});
