import { screenPack } from '../app/texts/common';

/** The words of a child's own place. Most of them are for the grown-up who looks over its shoulder. */
export const childTexts = screenPack({
  message: ['訊息', '讯息', 'Message'],
  iGotIt: ['我知道了', '我知道了', 'I got it'],
  noVideoHTML: [
    '您好，小朋友！這課件需要在父母陪同下在「親子模式」下完成學習。',
    '您好，小朋友！这课件需要在父母陪同下在「亲子模式」下完成学习。',
    'Hello, kid! You need to be accompanied by your parents to complete the learning of this courseware in "Parent-Child Mode".',
  ],
  itIsProject: [
    '您好，小朋友！「探索小任務」需要在父母陪同下在「親子模式」下完成功課提交。',
    '您好，小朋友！「探索小任务」需要在父母陪同下在「亲子模式」下完成功课提交。',
    'Hello, kid! You need to be accompanied by your parents to complete the homework submission in "Parent-Child Mode".',
  ],
  noResurceData: ['暫時未有課件編排', '暂时未有课件编排', 'No courseware is scheduled.'],
  hello: ['您好，%userName%！', '您好，%userName%！', 'Hi, %userName%!'],
  autoHidden: [
    '4秒鐘後將會自動隱藏。',
    '4秒钟後将会自动隐藏。',
    'It will be automatically hidden after 4 seconds.',
  ],

  parentMenu: ['家長選單', '家长选单', 'Parent Menu'],
  noRemind: ['不用再提醒', '不用再提醒', "Don't Remind Again"],
  swapAccount: ['切換帳號', '切换帐号', 'Switch Account'],
  timerSetup: ['時限設定', '时限设定', 'Timer Setup'],
  goChallenge: ['挑戰站', '挑战站', 'Challenge Spot'],
  changeMode: ['親子模式', '亲子模式', 'Parent-Child Mode'],
  aboutThisMode: ['關於「兒童模式」', '关於「儿童模式」', 'About "Child-Only Mode"'],
  swapBackHint: [
    '如要切換回「兒童界面」模式，請前往「程式設置」->「界面模式」。',
    '如要切换回「儿童界面」模式，请前往「程式设置」->「界面模式」。',
    'To swap back to "Child-Only" interface mode, please go to "Setting" -> "Interface Mode".',
  ],
  achievements: ['我的獎牌', '我的奖牌', 'My medals'],
  activities: ['遊戲', '游戏', 'Games'],
});
export type ChildText = keyof typeof childTexts;
