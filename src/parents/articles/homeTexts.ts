import { screenPack } from '../../app/texts/common';

/** What all screens of the magazine say. */
export const shared = {
  notArrived: ['未能載入文章。', '文章加载失败。', 'The articles didn’t load.'],
} as const;

export const homeTexts = screenPack({
  ...shared,
  noContent: ['這裏還沒有文章', '这里还没有文章', 'There are no articles yet'],
});
