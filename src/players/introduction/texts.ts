/*
 * Packs one text in traditional Chinese, simplified Chinese and English.
 */
import { pack } from '../../app/pack';

export const introductionTexts = pack({ courseIntro: ['課程介紹', '课程介绍', 'Introduction'] });
