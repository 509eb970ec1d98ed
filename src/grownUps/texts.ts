/*
 * Holds the wording of the parental time dialogs in one table, where each key has Traditional
 * Chinese, Simplified Chinese and English, in that order. The dialogs look a text up by its key
 * and hand over the value for a mark such as %minutes%, so a mark has to be spelled alike in the
 * three languages and in the caller. The three "setting" texts are pieces of one sentence: the
 * timer sheet puts its two numbers between them.
 */
import { screenPack } from '../app/texts/common';

/** Words of the dialogs with which parents look after the time that a child is alone with the app. */
export const parentalTexts = screenPack({
  // the timer and its settings
  screenTime: ['螢幕使用時間', '萤幕使用时间', 'Screen Time'],
  offHint1: [
    '啟用並設定連續使用時間。',
    '启用并设定连续使用时间。',
    'Enable and set the continuous usage time.',
  ],
  offHint2: [
    '休息期間，螢幕將會鎖定，需要解答一道簡單的數學題以解鎖。',
    '休息期间，萤幕将会锁定，需要解答一道简单的数学题以解锁。',
    'During breaks, the screen will be locked, and you will need to answer a simple math question to unlock it.',
  ],
  setting1: ['每隔', '每隔', 'Rest for '],
  setting2: ['分鐘，休息', '分钟，休息', ' minute(s) every '],
  setting3: ['分鐘', '分钟', ' minute(s)'],
  newPlayTime: ['玩：%minutes%分鐘', '玩：%minutes%分钟', 'Play: %minutes% min'],
  newRecessTime: ['休息：%minutes%分鐘', '休息：%minutes%分钟', 'Rest: %minutes% min'],
  minutes: ['%minutes%分鐘', '%minutes%分钟', '%minutes% min'],
  onHint2: [
    '距離下一次休息還有：%minutes%分鐘',
    '距离下一次休息还有：%minutes%分钟',
    'Time until the next break: %minutes% min(s)',
  ],
  select: ['請選擇', '请选择', 'Please select'],
  foldTimer: ['收起', '收起', 'Fold the clock'],
  showTimer: ['顯示時間', '显示时间', 'Show the clock'],

  // the recess
  eyesAreTired: ['眼睛累了，休息一下吧！', '眼睛累了，休息一下吧！', 'My eyes are tired. Let’s have a rest!'],
  screenTooLong: [
    '小朋友，看太久螢幕，眼睛會乾乾的，要適當休息一下。',
    '小朋友，看太久萤幕，眼睛会干干的，要适当休息一下。',
    "Kids, if you look at the screen for too long, your eyes can get dry. It's important to take breaks.",
  ],
  unlock: ['家長解鎖', '家长解锁', 'Parent Unlock'],

  // where to learn
  chooseArea: ['請選擇學習區', '请选择学习区', 'Learning Area Selection'],
  parentMode: [
    '自主探索學習 (親子模式)',
    '自主探索学习 (亲子模式)',
    'Self-Directed Learning (Parent-Child Mode)',
  ],
  childMode: [
    '自主探索學習 (兒童模式)',
    '自主探索学习 (儿童模式)',
    'Self-Directed Learning (Child-Only Mode)',
  ],
  challenge: ['挑戰站+學習角+遊樂場', '挑战站 + 学习角 + 游乐场', 'Challenge Spot & Learning Corner'],
});
/**
 * Covers more than the keys written above: the timer sheet also asks for 'confirm' and 'cancel' by
 * this type, and those come from screenPack.
 */
export type ParentalText = keyof typeof parentalTexts;
