/*
 * Packs the names of the series and its two papers by language.
 */
import { pack } from '../../app/pack';

export const leafTexts = pack({
  series: ['陽光葉子', '阳光叶子', 'Sunny Leaf'],
  answer: ['參考答案', '参考答案', 'References'],
  recommend: ['活動建議', '活动建议', 'Suggestions'],
});
