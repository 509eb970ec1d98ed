/*
 * Checks `voiceFor` against lists of marks as different systems write them, and that it finds
 * nothing rather than a voice of another language.
 */
import { voiceFor } from './tongues';

const APPLE = ['ar-001', 'en-AU', 'en-GB', 'en-US', 'zh-CN', 'zh-HK', 'zh-TW'];
/**
 * "en-US" wins though "en-IN" stands before it: the order of the marks decides, not that of the
 * voices.
 */
const ANDROID = ['cmn-CN', 'cmn-TW', 'en-IN', 'en-US', 'yue-HK'];
const CHROME = ['en_US', 'zh_CN_#Hans', 'zh_HK_#Hant'];

test.each([
  [APPLE, 'cantonese', 'zh-HK'],
  [APPLE, 'putonghua', 'zh-CN'],
  [APPLE, 'english', 'en-GB'],
  [ANDROID, 'cantonese', 'yue-HK'],
  [ANDROID, 'putonghua', 'cmn-CN'],
  [ANDROID, 'english', 'en-US'],
  [CHROME, 'cantonese', 'zh_HK_#Hant'],
  [CHROME, 'putonghua', 'zh_CN_#Hans'],
  // Nobody reads Cantonese out in Putonghua, nor Chinese in English.
  [['en-US', 'zh-CN', 'zh-TW'], 'cantonese', undefined],
  [['en-US', 'zh-HK'], 'putonghua', undefined],
] as const)('of %j the one that speaks %s is %s', (voices, tongue, found) => {
  expect(voiceFor(voices, tongue, (voice) => voice)).toBe(found);
});
