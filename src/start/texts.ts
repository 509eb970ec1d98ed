import { screenPack } from '../app/texts/common';

export const routerTexts = screenPack({
  unknownAccount: [
    '這個帳號不能在這裏使用，請用另一個帳號登入。',
    '这个账号不能在这里使用，请用另一个账号登录。',
    'This account can’t be used here. Please sign in with another one.',
  ],
  doYouSync: [
    '要用ZOA Family的帳號登入嗎？',
    '要用ZOA Family的账号登录吗？',
    'Sign in with the account of ZOA Family?',
  ],
  watchWithParents: ['今天怎樣學？', '今天怎么学？', 'How do you want to learn?'],
  courseCode: [
    '選「親子模式」便可打開課程',
    '选“亲子模式”即可打开课程',
    'Choose “Together with a parent” to open the course',
  ],
  resourceCode: [
    '選「親子模式」便可打開這一課',
    '选“亲子模式”即可打开这一课',
    'Choose “Together with a parent” to open the lesson',
  ],
});
