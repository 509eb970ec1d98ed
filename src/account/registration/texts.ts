import { screenPack } from '../../app/texts/common';

export const regTexts = screenPack({
  welcome: ['註冊家長帳號', '注册家长账号', 'Register as a parent'],
  zoaPlatform: ['幼稚園網上學習平台', '幼儿园在线学习平台', 'Online learning for kindergartens'],
  htPlatform: ['家長育兒資訊平台', '家长育儿资讯平台', 'News for parents'],
  agree4: [
    '我已滿18歲，現註冊為PlumGrove的訪客用戶。',
    '我已满18岁，现注册为PlumGrove的访客用户。',
    'I am 18 or older, and register as a guest of PlumGrove.',
  ],
  usedEmail: [
    '電郵「%entry%」已經註冊了，請用另一個。',
    '邮箱“%entry%”已经注册了，请用另一个。',
    'The email address “%entry%” is registered already. Please use another one.',
  ],
  usedPhone: [
    '手機號碼「%entry%」已經註冊了，請用另一個。',
    '手机号“%entry%”已经注册了，请用另一个。',
    'The mobile number “%entry%” is registered already. Please use another one.',
  ],
  notAnEmail: [
    '請檢查電郵「%entry%」。',
    '请检查邮箱“%entry%”。',
    'Please check the email address “%entry%”.',
  ],
  notAPhone: [
    '請檢查手機號碼「%entry%」。',
    '请检查手机号“%entry%”。',
    'Please check the mobile number “%entry%”.',
  ],

  addKidDesc: ['孩子會有自己的帳號', '孩子会有自己的账号', 'Each child gets their own account'],
  name: ['姓名 *', '姓名 *', 'Name *'],

  step1: ['家長資料', '家长资料', 'About you'],
  step2: ['驗證碼', '验证码', 'Code'],
  step3: ['新增孩子', '添加孩子', 'Your children'],
  step4: ['完成', '完成', 'Done'],
});
