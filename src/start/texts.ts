import { screenPack } from '../app/texts/common';

export const routerTexts = screenPack({
  message: ['訊息', '讯息', 'Message'],
  iGotIt: ['我明白了', '我明白了', 'iGotIt'],
  tokenExpired: [
    '安全編碼已更改，請重新登入。',
    '安全编码已更改，请重新登入。',
    'The access token is expired. Please login again.',
  ],
  unknownAccount: [
    '此程式未能辨認這類帳號，請以其他帳號登入。',
    '本程序无法识别此类账号，请以其他账号登录。',
    'This kind of account can not be used here. Please login with another account.',
  ],
  doYouSync: [
    '你是否希望以"ZOA FAMILY APP"的帳號身份登入此程式？',
    '你是否希望以"ZOA FAMILY APP"的帐号身份登入此程式？',
    'Do you want to sign in this app with the account of "ZOA FAMILY APP"?',
  ],
  watchWithParents: ['選擇界面模式', '选择界面模式', 'Mode Selection'],
  courseCode: [
    '請選擇「親子模式」以打開課程',
    '请选择「亲子模式」以打开课程',
    'Please select "Parent-Child Mode" to open the course',
  ],
  resourceCode: [
    '請選擇「親子模式」以打開課件',
    '请选择「亲子模式」以打开课件',
    'Please select "Parent-Child Mode" to open the courseware.',
  ],
});
