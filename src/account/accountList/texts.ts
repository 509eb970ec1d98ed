import { screenPack } from '../../app/texts/common';

export const accountTexts = screenPack({
  title: ['帳號', '账号', 'Accounts'],
  accountName: ['ZOA帳號', 'ZOA账号', 'ZOA account'],
  emailRegistered: ['電郵', '邮箱', 'Email'],
  phoneNumRegistered: ['手機號碼', '手机号', 'Mobile number'],
  shortChangePassword: ['更改密碼', '修改密码', 'Change password'],
  shortEdit: ['編輯資料', '编辑资料', 'Edit'],
  changeImage: ['更換頭像', '更换头像', 'Change the picture'],
  swapUser: ['切換帳號', '切换账号', 'Switch account'],
  swapHint: [
    '切換到誰的帳號，便可更改誰的姓名和頭像。',
    '切换到谁的账号，就可以修改谁的姓名和头像。',
    'Switch to somebody to change their name or picture.',
  ],
  addAccount: ['新增孩子', '添加孩子', 'Add a child'],
  logoutFamily: ['登出', '退出登录', 'Sign out'],

  addRealKidTitle: ['有學校帳號', '有学校账号', 'With a school account'],
  addVisitorKidTitle: ['沒有學校帳號', '没有学校账号', 'Without a school account'],

  inviteRelative: ['邀請家人', '邀请家人', 'Invite somebody'],
  enterEmailTel: ['電郵或手機號碼', '邮箱或手机号', 'Email or mobile number'],
  inviteMember: ['邀請', '邀请', 'Invite'],
  isInvited: [
    '已邀請「%entry%」。對方用它註冊後，便會加入你的家庭。',
    '已邀请“%entry%”。对方用它注册后，就会加入您的家庭。',
    '“%entry%” is invited. They join your family when they register with it.',
  ],
  notValidYet: ['尚未加入', '尚未加入', 'Not here yet'],
  swapToAdmin: [
    '請先切換到家庭管理員的帳號。',
    '请先切换到家庭管理员的账号。',
    'Please switch to the family admin first.',
  ],

  timeSetting: ['每日時間', '每日时间', 'Time each day'],
  dailyTimeLimitIs: ['每日可看%time%', '每天可看%time%', '%time% a day'],
  noTimeSetting: ['每日時間不限', '每日时间不限', 'No limit each day'],
  noLimit: ['不限時', '不限时', 'No limit'],
  minutes: ['%minutes%分鐘', '%minutes%分钟', '%minutes% min'],

  enterName: ['姓名', '姓名', 'Name'],
  saveInfo: ['儲存', '保存', 'Save'],
  unsavedChange: ['不儲存便離開嗎？', '不保存就离开吗？', 'Leave without saving?'],
  removeAccount: ['移除帳號', '移除账号', 'Remove account'],
  askSupport: [
    '請聯絡我們，我們會為你移除帳號。',
    '请联系我们，我们会为您移除账号。',
    'Please write to us or call, and we’ll remove it for you.',
  ],
  contactUs: ['聯絡我們', '联系我们', 'Contact us'],

  takePhoto: ['拍照', '拍照', 'Take a photo'],
  chooseFromCameraroll: ['選擇相片', '选择照片', 'Choose a photo'],
  pleaseChooseCartoon: ['或選一隻小動物', '或选一只小动物', 'Or choose an animal'],
  photoWaits: ['新頭像還未上載', '新头像还没有上传', 'The new picture is waiting'],
  photoNotKept: [
    '新頭像還未上載。請不要關閉程式，否則它會消失。',
    '新头像还没有上传。请不要关闭应用，否则它会消失。',
    'The new picture is waiting. If you close the app, it is lost.',
  ],
  uploadNow: ['現在上載', '现在上传', 'Upload it now'],
  photoStays: [
    '暫時未能更換頭像。新頭像會留在這裏，直至上載成功。',
    '暂时没有更换头像。新头像会留在这里，直到上传成功。',
    'No answer came. The new picture stays here until it is uploaded.',
  ],
  changeImageFail: [
    '未能更換頭像，請再試一次。',
    '头像没有更换成功，请重试。',
    'The picture wasn’t changed. Please try again.',
  ],
});
export type AccountText = keyof typeof accountTexts;
