/*
 * Holds the coin words in three languages, always in the same order; %names% is filled in when
 * they are said.
 */
import { areaTexts } from '../../app/texts/areas';
import { screenPack } from '../../app/texts/common';

export const coinTexts = screenPack({
  title: areaTexts.coin,
  total: ['家庭金幣總數', '家庭金币总数', "Family's Total Coins"],
  total2: ['%names%金幣總數', '%names%金币总数', 'Total Coins of %names%'],
  /** Between two names. */
  and: ['、', '、', ', '],
  empty: ['沒有最近三個月的記錄', '没有最近三个月的记录', 'No record for the last 3 months'],
});
