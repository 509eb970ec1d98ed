import { pack } from '../../app/pack';

/** What the drawer says. */
export const texts = pack({
  accountManagement: ['帳號管理', '帐号管理', 'Accounts Management'],
  challengeStation: ['挑戰站(體驗版)', '挑战站(体验版)', 'Challenge Spot'],
  childHome: ['切換至「兒童模式」', '切换至「儿童模式」', 'Switch to "Child Mode"'],
  homework: ['功課批改', '功课批改', 'Homework Marking'],
  bookmarks: ['我的最愛', '我的最爱', 'Bookmarks'],
  learningPath: ['學習歷程', '学习历程', 'Learning Path'],
  coins: ['金幣記錄', '金币记录', 'Coin History'],
  awardActivities: ['獎勵活動', '奖励活动', 'Reward Activities'],
  intranet: ['內聯網', '内联网', 'Intranet'],
  settings: ['程式設置', '程式设置', 'Settings'],
  logout: ['登出', '登出', 'Logout'],
  message: ['訊息', '讯息', 'Message'],
  iGotIt: ['我知道了', '我知道了', 'I Got It'],
  pleaseInstall: [
    '請先前往PLAY應用商店安裝ZOA FAMILY應用程式。',
    '请先前往PLAY应用商店安装ZOA FAMILY应用程式。',
    'Please go to PLAY STORE to install the ZOA FAMILY APP first.',
  ],
});
