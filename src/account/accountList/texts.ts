import { screenPack } from '../../app/texts/common';

export const accountTexts = screenPack({
  title: ['帳號管理', '帐号管理', 'Account Management'],
  accountName: ['帳號名稱', '帐号名称', 'Passport ID'],
  emailRegistered: ['註冊電郵', '注册电邮', 'Registered Email'],
  phoneNumRegistered: ['註冊電話', '注册电话', 'Registered Phone No.'],
  shortChangePassword: ['更改密碼', '更改密码', 'Change Password'],
  shortEdit: ['編輯資料', '编辑资料', 'Edit Info'],
  changeImage: ['更換頭像', '更换头像', 'Change Avatar'],
  swapUser: ['帳號切換', '帐号切换', 'Switch Account'],
  swapHint: [
    '切換後可更改姓名和頭像。',
    '切换后可更改姓名和头像。',
    'Switch to somebody to change their name or photo.',
  ],
  addAccount: ['新增子女帳號', '新增子女帐号', 'Add Child'],
  logoutFamily: ['登出程式', '登出程式', 'Logout'],

  addRealKidTitle: ['加入學校帳號', '加入学校帐号', 'With a school account'],
  addVisitorKidTitle: ['沒有學校帳號', '没有学校帐号', 'Without a school account'],

  inviteRelative: ['邀請其他家庭成員', '邀请其他家庭成员', 'Invite Other Member'],
  enterEmailTel: ['請輸入電郵或手機號碼', '请输入电邮或手机号码', 'Please enter Email or Mobile Number'],
  inviteMember: ['發出邀請', '发出邀请', 'Send Invitation'],
  isInvited: [
    '已邀請「%entry%」。對方以此註冊後，便會加入你的家庭。',
    '已邀请「%entry%」。对方以此注册后，便会加入你的家庭。',
    '"%entry%" is invited, and joins your family by registering with it.',
  ],
  notValidYet: ['尚未加入', '尚未加入', 'Not here yet'],
  swapToAdmin: [
    '請先切換至管理員帳號身份。',
    '请先切换至管理员帐号身份。',
    'Please swap to Family Admin identity.',
  ],

  timeSetting: ['時限設置', '时限设置', 'Time Setting'],
  dailyTimeLimitIs: ['每日觀看時間上限為', '每日观看时间上限为', 'Daily Time Limit is set to '],
  noTimeSetting: ['尚未設置觀看時限', '尚未设置观看时限', 'No Daily Time Limit is set'],
  noLimit: ['不限時', '不限时', 'No limit'],
  minutes: ['%minutes%分鐘', '%minutes%分钟', '%minutes% mins'],

  enterName: ['請輸入姓名', '请输入姓名', 'Please enter the name'],
  gradeType: ['就讀級別', '就读级别', 'Grade'],
  saveInfo: ['儲存資料', '储存资料', 'Save'],
  unsavedChange: [
    '資料尚未儲存，是否捨棄？',
    '资料尚未储存，是否舍弃？',
    'Leave without saving the changes?',
  ],
  removeAccount: ['移除帳號', '移除帐号', 'Remove account'],
  askSupport: [
    '帳號由客戶服務移除，請聯絡我們。',
    '帐号由客户服务移除，请联络我们。',
    'Our support team removes accounts. Please write to us or call.',
  ],
  contactUs: ['聯絡我們', '联络我们', 'Contact us'],

  takePhoto: ['拍照', '拍照', 'Take Photo'],
  chooseFromCameraroll: ['從圖庫選取', '从图库选取', 'Choose from Library'],
  pleaseChooseCartoon: ['或選擇卡通頭像', '或选择卡通头像', 'Or choose an animal'],
  photoWaits: ['新頭像尚未上載', '新头像尚未上载', 'The new photo is waiting'],
  uploadNow: ['現在上載', '现在上载', 'Upload it now'],
  changeImageFail: ['更新頭像不成功。', '更新头像不成功。', 'Fail to change the avatar.'],
});
export type AccountText = keyof typeof accountTexts;
