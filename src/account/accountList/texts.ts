/*
 * Holds the words of the account screens in three languages. An entry is a list of traditional
 * Chinese, simplified Chinese and English, in that order. Components pass the table and a key to
 * say(), which picks the wording for the app's language and fills in the names it is given.
 * ofPhotos in changeFace also takes its messages about a waiting or failed photo from here.
 */
import { screenPack } from '../../app/texts/common';

/**
 * A part between percent signs is a place for a name, and has to be spelled alike in all three
 * languages and in the call: word('isInvited', { entry: address }) fills %entry%. The order of the
 * languages can't be seen from a wrong entry, because all three are plain strings.
 */
export const accountTexts = screenPack({
  title: ['帳號管理', '帐号管理', 'Account Management'],
  accountName: ['帳號名稱', '帐号名称', 'Passport ID'],
  emailRegistered: ['註冊電郵', '注册电邮', 'Registered Email'],
  phoneNumRegistered: ['註冊電話', '注册电话', 'Registered Phone No.'],
  shortChangePassword: ['更改密碼', '更改密码', 'Change Password'],
  shortEdit: ['編輯資料/移除帳號', '编辑资料/移除帐号', 'Edit Info'],
  changeImage: ['更換頭像', '更换头像', 'Change Avatar'],
  swapUser: ['帳號切換', '帐号切换', 'Switch Account'],
  swapHint: [
    '切換到誰的帳號，便可更改誰的姓名和頭像。',
    '切换到谁的帐号，就可以修改谁的姓名和头像。',
    'Switch to somebody to change their name or picture.',
  ],
  addAccount: ['新增子女帳號', '新增子女帐号', 'Add Child'],
  logoutFamily: ['登出程式', '登出程序', 'Logout'],

  addRealKidTitle: ['加入學校帳號', '加入学校帐号', 'Add School Account'],
  addVisitorKidTitle: ['沒有學校帳號', '没有学校帐号', 'Without a school account'],

  inviteRelative: ['邀請其他家庭成員', '邀请其他家庭成员', 'Invite Other Member'],
  enterEmailTel: ['請輸入電郵或手機號碼', '请输入电邮或手机号码', 'Please enter Email or Mobile Number'],
  inviteMember: ['發出邀請', '发出邀请', 'Send Invitation'],
  isInvited: [
    '已邀請「%entry%」。對方用它註冊後，便會加入你的家庭。',
    '已邀请「%entry%」。对方用它注册后，就会加入您的家庭。',
    '“%entry%” is invited. They join your family when they register with it.',
  ],
  notValidYet: ['尚未加入', '尚未加入', 'Not here yet'],
  swapToAdmin: [
    '請先切換至管理員帳號身份。',
    '请先切换至管理员帐号身份。',
    'Please swap to Family Admin identity.',
  ],

  timeSetting: ['時限設置', '时限设置', 'Time Setting'],
  dailyTimeLimitIs: [
    '每日觀看時間上限為%time%',
    '每日观看时间上限为%time%',
    'Daily Time Limit is set to %time%',
  ],
  noTimeSetting: ['尚未設置觀看時限', '尚未设置观看时限', 'No Daily Time Limit is set'],
  noLimit: ['不限時', '不限时', 'No limit'],
  minutes: ['%minutes%分鐘', '%minutes%分钟', '%minutes% mins'],

  enterName: ['請輸入姓名', '请输入姓名', 'Please enter full name'],
  saveInfo: ['儲存資料', '储存资料', 'Save'],
  unsavedChange: ['不儲存便離開嗎？', '不保存就离开吗？', 'Leave without saving?'],
  removeAccount: ['移除帳號', '移除帐号', 'Remove account'],
  askSupport: [
    '請聯絡我們，我們會為你移除帳號。',
    '请联系我们，我们会为您移除帐号。',
    'Please write to us or call, and we’ll remove it for you.',
  ],
  contactUs: ['聯絡我們', '联系我们', 'Contact us'],

  takePhoto: ['拍照', '拍照', 'Take Photo'],
  chooseFromCameraroll: ['從圖庫選取', '从图库选取', 'Choose from Library'],
  pleaseChooseCartoon: ['或選一隻小動物', '或选一只小动物', 'Or choose an animal'],
  photoWaits: ['新頭像還未上載', '新头像还没有上传', 'The new picture is waiting'],
  photoNotKept: [
    '新頭像還未上載。請不要關閉程式，否則它會消失。',
    '新头像还没有上传。请不要关闭应用，否则它会消失。',
    'The new picture is waiting. If you close the app, it is lost.',
  ],
  uploadNow: ['現在上載', '现在上传', 'Upload it now'],
  photoStays: [
    '新頭像會留在這裏，直至上載成功。',
    '新头像会留在这里，直到上传成功。',
    'The new picture stays here until it is uploaded.',
  ],
  changeImageFail: ['更新頭像不成功。', '更新头像不成功。', 'Fail to change the avatar.'],
});
/**
 * Derived from the table, so a new entry can be used at once, and renaming one makes the calls
 * with the old key fail to compile.
 */
export type AccountText = keyof typeof accountTexts;
