import { screenPack } from '../app/texts/common';

export const routerTexts = screenPack({
  unknownAccount: [
    '這個帳號不能在這裏使用，請用另一個帳號登入。',
    '这个帐号不能在这里使用，请用另一个帐号登录。',
    'This account can’t be used here. Please sign in with another one.',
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
