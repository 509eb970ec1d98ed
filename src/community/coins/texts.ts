import { screenPack } from '../../app/texts/common';

export const coinTexts = screenPack({
  title: ['金幣', '金币', 'Coins'],
  total: ['全家的金幣', '全家的金币', 'The family’s coins'],
  total2: ['自己的金幣', '自己的金币', 'Own coins'],
  empty: ['最近三個月沒有記錄', '最近三个月没有记录', 'Nothing in the last 3 months'],
});
