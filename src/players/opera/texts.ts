/*
 * Labels for the opera player, each in traditional Chinese, simplified Chinese and English, in
 * that order, which every new entry has to keep.
 */
import { pack } from '../../app/pack';

export const operaTexts = pack({
  series: ['粵劇', '粤剧', 'Cantonese opera'],
  programme: ['節目表', '节目表', 'Programme'],
  begin: ['開始', '开始', 'Begin'],
  iSpring: ['讀一讀', '读一读', 'Read'],
  main: ['看表演', '看表演', 'Watch'],
  extend: ['再看一個', '再看一个', 'One more'],

  game: ['網上遊戲', '网上游戏', 'Games'],
  song: ['相關影片', '相关影片', 'More videos'],
  download: ['下載區', '下载区', 'Downloads'],

  // a dance forwards, backwards or both ways, at its own speed, slowly or both
  AN: ['正/反方向', '正/反方向', 'Forwards and backwards'],
  PN: ['正方向', '正方向', 'Forwards'],
  ON: ['反方向', '反方向', 'Backwards'],
  PS: ['正方向(慢動作)', '正方向(慢动作)', 'Forwards, slowly'],
  OS: ['反方向(慢動作)', '反方向(慢动作)', 'Backwards, slowly'],
  PA: ['正方向(正常+慢動作)', '正方向(正常+慢动作)', 'Forwards, at both speeds'],
  OA: ['反方向(正常+慢動作)', '反方向(正常+慢动作)', 'Backwards, at both speeds'],
  PURE: ['純音樂版本-正方向', '纯音乐版本-正方向', 'Forwards, music only'],
});
/**
 * Taken from the packed table itself, so there is no second list of keys to keep in step when an
 * entry is added or renamed.
 */
export type OperaText = keyof typeof operaTexts;
