import { screenPack } from './common';

/** Regions and languages by name, and what their choice says. */
export const placeTexts = screenPack({
  hongkong: ['香港(特區)', '香港(特区)', 'HONG KONG(SAR)'],
  hongkongcbs: ['香港(特區)(跨境)', '香港(特区)(跨境)', 'HONG KONG(SAR)(Cross-boundary)'],
  macau: ['澳門(特區)', '澳门(特区)', 'MACAU(SAR)'],
  china: ['中國內地', '中国内地', 'CHINA MAINLAND'],
  malay: ['馬來西亞', '马来西亚', 'MALAYSIA'],
  taiwan: ['台灣', '台湾', 'TAIWAN'],
  cbs: ['(跨境)', '(跨境)', '(Cross-boundary)'],
  tradChinese: ['繁體中文', '繁體中文', '繁體中文'],
  simpChinese: ['简体中文', '简体中文', '简体中文'],
  english: ['ENGLISH', 'ENGLISH', 'ENGLISH'],
  pleaseChoose: ['請選擇', '请选择', 'Please Choose'],
  onlyForTaiwan: [
    '此版本只適用於台灣。',
    '此版本仅适用于台湾。',
    'This version is only available in Taiwan.',
  ],
});
