import { screenPack } from '../../app/texts/common';

export const coinTexts = screenPack({
  title: ['金幣', '金币', 'Coins'],
  total: ['全家的金幣', '全家的金币', 'The family’s coins'],
  total2: ['%names%的金幣', '%names%的金币', 'Coins of %names%'],
  /** Between two names. */
  and: ['、', '、', ', '],
  empty: ['最近三個月沒有記錄', '最近三个月没有记录', 'Nothing in the last 3 months'],
});
