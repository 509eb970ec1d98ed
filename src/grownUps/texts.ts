import { screenPack } from '../app/texts/common';

/** Words of the dialogs with which parents look after the time that a child is alone with the app. */
export const parentalTexts = screenPack({
  // the timer and its settings
  screenTime: ['螢幕使用時間', '屏幕使用时间', 'Screen time'],
  offHint1: [
    '開啟後，孩子玩一會便會休息一會。',
    '打开后，孩子玩一会儿就会休息一会儿。',
    'Switch this on, and your child has a rest now and then.',
  ],
  offHint2: [
    '休息時畫面會鎖上。家長可以解鎖。',
    '休息时屏幕会锁定。家长可以解锁。',
    'The app is locked during a rest. A parent can unlock it.',
  ],
  setting1: ['每玩', '每玩', 'Rest for '],
  setting2: ['分鐘，休息', '分钟，休息', ' minutes every '],
  setting3: ['分鐘', '分钟', ' minutes'],
  newPlayTime: ['玩：%minutes%分鐘', '玩：%minutes%分钟', 'Play: %minutes% min'],
  newRecessTime: ['休息：%minutes%分鐘', '休息：%minutes%分钟', 'Rest: %minutes% min'],
  minutes: ['%minutes%分鐘', '%minutes%分钟', '%minutes% min'],
  onHint2: ['距離下次休息：%minutes%分鐘', '距离下次休息：%minutes%分钟', 'Next rest: in %minutes% min'],
  select: ['請選擇', '请选择', 'Please choose'],
  foldTimer: ['收起', '收起', 'Fold the clock'],
  showTimer: ['顯示時間', '显示时间', 'Show the clock'],

  // the recess
  eyesAreTired: ['眼睛累了，休息一下吧！', '眼睛累了，休息一下吧！', 'My eyes are tired. Let’s have a rest!'],
  unlock: ['家長解鎖', '家长解锁', 'Parent unlock'],

  // where to learn
  chooseArea: ['今天怎樣學？', '今天怎么学？', 'How do you want to learn?'],
  parentMode: ['親子模式', '亲子模式', 'Together with a parent'],
  childMode: ['兒童模式', '儿童模式', 'On my own'],
  challenge: ['挑戰站和學習角', '挑战站和学习角', 'Challenge Spot and Learning Corner'],
});
export type ParentalText = keyof typeof parentalTexts;
