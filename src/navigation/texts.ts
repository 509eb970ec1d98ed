import { screenPack } from '../app/texts/common';

/** What the menus and the change of member say. */
export const texts = screenPack({
  admin: ['管理員', '管理员', 'ADMIN'],
  pleaseSwap1: ['切換至家長帳號', '切换至家长帐号', 'Swap to Guardian Account'],
  pleaseSwap2: ['切換至子女帳號', '切换至子女帐号', 'Swap to Child/Kid Account'],
  pleaseSwap3: ['誰在觀看？', '谁在观看？', 'Who is watching?'],
  article: ['親子課程', '亲子课程', 'Parents Course'],
  course: ['學習資源', '学习资源', 'Courses'],
  bookmark: ['我的最愛', '我的最爱', 'Bookmark'],
  achievement: ['學習歷程', '学习历程', 'Learning Path'],
  setting: ['程式設置', '设置', 'Setting'],
  intranet: ['家校通訊', '家校通讯', 'Intranet'],
  gokid: ['兒童版', '儿童版', 'Zari Version'],
  goparents: ['家長版', '家长版', 'Parents Version'],
  awardactivity: ['獎勵活動', '奖励活动', 'Reward Activities'],
  meeting: ['實時課堂', '实时课堂', 'Real-time Classes'],
  challengeStation: ['挑戰站(體驗版)', '挑战站(体验版)', 'Challenge Spot'],
  coin: ['金幣記錄', '金币记录', 'Coin History'],
  confirmation: ['詢問', '询问', 'Confirmation'],
  yesButNoNeedFuture: ['是，不需要再提示', '是，不需要再提示', "Yes. Don't display again."],
  navigateToAccount0: [
    '前往「家長版」前，請先切換至家長帳號，你是否希望前往「帳號管理」作帳號切換？',
    '前往「家长版」前，请先切换至家长帐号，你是否希望前往「帐号管理」作帐号切换？',
    'Should you want to view the Contents for the guardians, please swap to use guardian account. Do you want to swap now?',
  ],
  navigateToAccount2: [
    '前往「兒童版」前，請先切換至子女帳號，你是否希望前往「帳號管理」作帳號切換？',
    '前往「儿童版」前，请先切换至子女帐号，你是否希望前往「帐号管理」作帐号切换？',
    'Should you want to view the Contents for the kids, please swap to use Child/Kid account. Do you want to swap now?',
  ],
  pleaseInstall: [
    '請先前往PLAY應用商店安裝ZOA FAMILY應用程式。',
    '请先前往PLAY应用商店安装ZOA FAMILY应用程式。',
    'Please go to PLAY STORE to install the ZOA FAMILY APP first.',
  ],
  pendingFunction: [
    '暫時未有利用PLUMGROVE編排的ZOOM課堂。',
    '暂时未有利用PLUMGROVE编排的ZOOM课堂。',
    'There is no ZOOM lesson scheduled in PLUMGROVE Learning Platform.',
  ],
  tokenExpired: [
    '安全編碼已更改，請重新登入。',
    '安全编码已更改，请重新登入。',
    'The access token is expired. Please login again.',
  ],
  localDataError: [
    '程式需要重整數據，請重新登入。',
    '程式需要重整数据，请重新登入。',
    'The app need to rebuild the local data. Please login again.',
  ],
});
