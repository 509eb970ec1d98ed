import type { Three } from '../app/pack';
import { screenPack } from '../app/texts/common';
import type { FuncName } from './items';

/** What each item of the menus is called, wherever it stands. */
export const titles: Record<FuncName, Three> = {
  kidhome: ['課程', '课程', 'Courses'],
  meeting: ['實時課堂', '直播课', 'Live lessons'],
  godot: ['挑戰站', '挑战站', 'Challenge Spot'],
  parentshome: ['親子課程', '亲子课程', 'For parents'],
  bookmark: ['我的最愛', '我的收藏', 'Bookmarks'],
  achievement: ['學習歷程', '学习历程', 'Learning path'],
  coin: ['金幣', '金币', 'Coins'],
  awardactivity: ['獎勵活動', '奖励活动', 'Rewards'],
  intranet: ['家校通訊', '家校沟通', 'Home and school'],
  gokid: ['兒童版', '儿童版', 'Children’s version'],
  goparents: ['家長版', '家长版', 'Parents’ version'],
  homework: ['批改功課', '批改作业', 'Mark homework'],
  account: ['帳號', '账号', 'Accounts'],
  childhome: ['切換到兒童模式', '切换到儿童模式', 'On my own'],
  setting: ['設定', '设置', 'Settings'],
  logout: ['登出', '退出登录', 'Sign out'],
};

/** What the menus and the change of member say. */
export const texts = screenPack({
  /** Said of what is still being tried out. */
  trial: ['試用', '试用', 'Trial'],
  /** What the middle of the tab bar brings. */
  more: ['更多功能', '更多功能', 'More functions'],
  admin: ['管理員', '管理员', 'Admin'],
  pleaseSwap1: ['切換到哪位家長？', '切换到哪位家长？', 'Which parent?'],
  pleaseSwap2: ['切換到哪個孩子？', '切换到哪个孩子？', 'Which child?'],
  pleaseSwap3: ['誰在觀看？', '谁在观看？', 'Who is watching?'],
  yesButNoNeedFuture: ['是，不再提示', '是，不再提示', 'Yes, and don’t ask again'],
  navigateToAccount0: [
    '家長版要用家長帳號打開。現在切換嗎？',
    '家长版要用家长账号打开。现在切换吗？',
    'The parents’ version opens with a parent’s account. Switch now?',
  ],
  navigateToAccount2: [
    '兒童版要用孩子的帳號打開。現在切換嗎？',
    '儿童版要用孩子的账号打开。现在切换吗？',
    'The children’s version opens with a child’s account. Switch now?',
  ],
  pleaseInstall: [
    '請先從Google Play安裝ZOA Family。',
    '请先从Google Play安装ZOA Family。',
    'Please install ZOA Family from Google Play first.',
  ],
  pendingFunction: ['暫時沒有實時課堂。', '暂时没有直播课。', 'There are no live lessons at the moment.'],
});
