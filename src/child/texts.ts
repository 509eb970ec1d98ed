import { pack } from '../app/pack';
import { screenPack } from '../app/texts/common';
import { playerTexts } from '../media/player/texts';

/** The words of a child's own place. Most of them are for the grown-up who looks over its shoulder. */
export const childTexts = screenPack({
  withGrownUp: ['找大人來一起做吧！', '找大人来一起做吧！', 'Let’s ask a grown-up!'],
  whereTogether: [
    '家長：請在「家長選單」選「親子模式」。',
    '家长：请在“家长菜单”选“亲子模式”。',
    'For parents: choose “Together with a parent” in the parents’ menu.',
  ],
  whatComes: ['接着看甚麼？', '接着看什么？', 'What comes next?'],
  letsPlay: ['你好！一起來玩吧！', '你好！一起来玩吧！', 'Hello! Let’s play!'],
  noResurceData: ['這裏還沒有課', '这里还没有课', 'There are no lessons here yet'],
  hello: ['你好，%userName%！', '你好，%userName%！', 'Hi, %userName%!'],
  helloChild: ['你好！', '你好！', 'Hi!'],

  parentMenu: ['家長選單', '家长菜单', 'Parents’ menu'],
  forParents: ['孩子的小天地，由你來安排。', '孩子的小天地，由您来安排。', 'You set up your child’s place.'],
  swapAccount: ['切換帳號', '切换账号', 'Switch account'],
  timerSetup: ['螢幕使用時間', '屏幕使用时间', 'Screen time'],
  goChallenge: ['挑戰站', '挑战站', 'Challenge Spot'],
  changeMode: ['親子模式', '亲子模式', 'Together with a parent'],
  aboutThisMode: ['關於兒童模式', '关于儿童模式', 'About “On my own”'],
  swapBackHint: [
    '想回到兒童模式，請在「設定」選「兒童模式」。',
    '想回到儿童模式，请在“设置”里选“儿童模式”。',
    'To come back here, choose “On my own” in the settings.',
  ],
  achievements: ['我的獎牌', '我的奖牌', 'My medals'],
  coralcaper: ['珊瑚歷險', '珊瑚历险', 'Coral Caper'],
  awardactivity: ['獎勵活動', '奖励活动', 'Rewards'],
  activities: ['遊戲', '游戏', 'Games'],

  // the player
  game: ['遊戲', '游戏', 'Game'],
  gameShort: ['遊戲%rowId%', '游戏%rowId%', 'Game %rowId%'],
  replay: ['再看一次', '再看一次', 'Watch again'],
  prevResource: ['上一課', '上一课', 'Previous lesson'],
  nextResource: ['下一課', '下一课', 'Next lesson'],
  start: ['開始', '开始', 'Start'],
  pressToExit: ['離開', '离开', 'Leave'],
  leaveGame: ['離開遊戲', '离开游戏', 'Leave the game'],
});

/** What the buttons of the film are called in a child's player. */
export const filmTexts = {
  ...playerTexts,
  ...pack({
    previous: ['上一段', '上一段', 'Previous part'],
    next: ['下一段', '下一段', 'Next part'],
  }),
};
export type ChildText = keyof typeof childTexts;
