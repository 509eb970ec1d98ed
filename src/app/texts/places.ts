import { screenPack } from './common';

/** Regions and languages by name, and what their choice says. */
export const placeTexts = screenPack({
  hongkong: ['香港(特別行政區)', '香港(特别行政区)', 'Hong Kong(SAR)'],
  hongkongcbs: ['香港(特別行政區)(跨境)', '香港(特别行政区)(跨境)', 'Hong Kong(SAR)(Cross-boundary)'],
  macau: ['澳門(特別行政區)', '澳门(特别行政区)', 'Macau(SAR)'],
  china: ['中國大陸', '中国大陆', 'China Mainland'],
  malay: ['馬來西亞', '马来西亚', 'Malaysia'],
  taiwan: ['台灣', '台湾', 'Taiwan'],
  cbs: ['(跨境)', '(跨境)', '(Cross-boundary)'],
  tradChinese: ['繁體中文', '繁體中文', '繁體中文'],
  simpChinese: ['简体中文', '简体中文', '简体中文'],
  english: ['English', 'English', 'English'],
  onlyForTaiwan: [
    '此版本只適用於台灣。',
    '此版本仅适用于台湾。',
    'This version is only available in Taiwan.',
  ],
});
