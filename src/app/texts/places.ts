import { screenPack } from './common';

/** Regions and languages by name, and what their choice says. */
export const placeTexts = screenPack({
  hongkong: ['香港(特區)', '香港(特区)', 'HONG KONG(SAR)'],
  hongkongcbs: ['香港(特區)(跨境)', '香港(特区)(跨境)', 'HONG KONG(SAR)(Cross-boundary)'],
  macau: ['澳門(特區)', '澳门(特区)', 'MACAU(SAR)'],
  china: ['中國內地', '中国内地', 'CHINA MAINLAND'],
  malay: ['馬來西亞', '马来西亚', 'Malaysia'],
  taiwan: ['台灣', '台湾', 'Taiwan'],
  cbs: ['(跨境)', '(跨境)', '(Cross-boundary)'],
  tradChinese: ['繁體中文', '繁體中文', '繁體中文'],
  simpChinese: ['简体中文', '简体中文', '简体中文'],
  english: ['English', 'English', 'English'],
  onlyForTaiwan: [
    '這個版本只供台灣使用。',
    '这个版本只供台湾使用。',
    'This version is only available in Taiwan.',
  ],
});
