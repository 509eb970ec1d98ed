import { pack } from '../pack';

/** What the areas of the app are called, in the menus, above their screens and wherever else they are named. */
export const areaTexts = pack({
  kidhome: ['學習資源', '学习资源', 'Courses'],
  meeting: ['實時課堂', '实时课堂', 'Real-time Classes'],
  godot: ['挑戰站', '挑战站', 'Challenge Spot'],
  parentshome: ['親子課程', '亲子课程', 'Parents Course'],
  bookmark: ['我的最愛', '我的最爱', 'Bookmarks'],
  achievement: ['學習歷程', '学习历程', 'Learning Path'],
  coin: ['金幣記錄', '金币记录', 'Coin History'],
  awardactivity: ['獎勵活動', '奖励活动', 'Reward Activities'],
  intranet: ['內聯網', '内联网', 'Intranet'],
  gokid: ['兒童版', '儿童版', 'Zari Version'],
  goparents: ['家長版', '家长版', 'Parents Version'],
  homework: ['功課批改', '功课批改', 'Homework Marking'],
  account: ['帳號管理', '帐号管理', 'Accounts Management'],
  childhome: ['切換至「兒童模式」', '切换至「儿童模式」', 'Switch to "Child Mode"'],
  setting: ['程式設置', '程式设置', 'Settings'],
  logout: ['登出', '登出', 'Logout'],
  showcase: ['貼堂區', '贴堂区', 'Showcase'],
  coralcaper: ['珊瑚歷險', '珊瑚历险', 'Coral Caper'],
});
