/*
 * Holds the wording of the child's area, with three strings per key in the order Traditional
 * Chinese, Simplified Chinese, English. A few entries come straight from the shared area texts, so
 * their wording is changed there and not here. The names of the film buttons form an object of
 * their own: the player's general texts are spread first and the four entries after them, so one
 * of these four wins over a general text with the same key. A marker such as %userName% or %rowId%
 * stands in all three strings of its entry and must survive a change of wording, as it marks the
 * place of a value.
 */
import { pack } from '../app/pack';
import { areaTexts } from '../app/texts/areas';
import { screenPack } from '../app/texts/common';
import { playerTexts } from '../media/player/texts';

/** The words of a child's own place. Most of them are for the grown-up who looks over its shoulder. */
export const childTexts = screenPack({
  withGrownUp: ['找大人來一起做吧！', '找大人来一起做吧！', 'Let’s ask a grown-up!'],
  notYet: ['還在準備，過幾天再來看！', '还在准备，过几天再来看！', 'Not ready yet. Let’s come back soon!'],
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
  lessonAway: [
    '還未來到，我們再試一次吧！',
    '还没来到，我们再试一次吧！',
    'It isn’t here yet. Let’s try again!',
  ],
  whatComes: ['接着看甚麼？', '接着看什么？', 'What comes next?'],
  letsPlay: ['你好！一起來玩吧！', '你好！一起来玩吧！', 'Hello! Let’s play!'],
  noResurceData: ['暫時未有課件編排', '暂时未有课件编排', 'No courseware is scheduled.'],
  hello: ['您好，%userName%！', '您好，%userName%！', 'Hi, %userName%!'],
  autoHidden: [
    '4秒鐘後將會自動隱藏。',
    '4秒钟后将会自动隐藏。',
    'It will be automatically hidden after 4 seconds.',
  ],
  helloChild: ['你好！', '你好！', 'Hi!'],

  parentMenu: ['家長選單', '家长选单', 'Parent Menu'],
  forParents: ['孩子的小天地，由你來安排。', '孩子的小天地，由您来安排。', 'You set up your child’s place.'],
  swapAccount: ['切換帳號', '切换帐号', 'Switch Account'],
  timerSetup: ['時限設定', '时限设定', 'Timer Setup'],
  goChallenge: areaTexts.godot,
  changeMode: ['親子模式', '亲子模式', 'Parent-Child Mode'],
  aboutThisMode: ['關於「兒童模式」', '关于「儿童模式」', 'About "Child-Only Mode"'],
  swapBackHint: [
    '如要切換回「兒童界面」模式，請前往「程式設置」->「界面模式」。',
    '如要切换回「儿童界面」模式，请前往「程式设置」->「界面模式」。',
    'To swap back to "Child-Only" interface mode, please go to "Settings" -> "Interface Mode".',
  ],
  achievements: ['我的獎牌', '我的奖牌', 'My medals'],
  coralcaper: areaTexts.coralcaper,
  awardactivity: areaTexts.awardactivity,
  activities: ['遊戲', '游戏', 'Games'],

  // the player
  game: ['互動時間', '互动时间', 'Interaction'],
  gameShort: ['互動時間(%rowId%)', '互动时间(%rowId%)', 'Interaction(%rowId%)'],
  filmIsOver: ['影片播完了', '视频播完了', 'The video is over'],
  replay: ['再次觀看', '再次观看', 'Watch Again'],
  prevResource: ['上一課件', '上一课件', 'Previous Courseware'],
  nextResource: ['下一課件', '下一课件', 'Next Courseware'],
  start: ['開始', '开始', 'Start'],
  pressToExit: ['按此離開', '按此离开', 'Tap to exit'],
  leaveGame: ['按此離開', '按此离开', 'Click here to leave'],
});

/** What the buttons of the film are called in a child's player. */
export const filmTexts = {
  ...playerTexts,
  ...pack({
    previous: ['上一段', '上一段', 'Previous Part'],
    next: ['下一段', '下一段', 'Next Part'],
    back5: ['跳至五秒前', '跳至五秒前', '5 Sec Backward'],
    forward5: ['跳至五秒後', '跳至五秒后', '5 Sec Forward'],
  }),
};
/**
 * Derived from childTexts itself, so a key added there can be used at once, and a removed or
 * misspelt one fails to compile wherever this type is asked for. The keys of filmTexts don't
 * contribute to it.
 */
export type ChildText = keyof typeof childTexts;
