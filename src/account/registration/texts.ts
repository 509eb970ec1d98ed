import { screenPack } from '../../app/texts/common';

export const regTexts = screenPack({
  welcome: ['註冊家長帳號', 'ZOA统一注册家长帐号', 'Create a Parent Account'],
  zoaPlatform: ['幼稚園網上學習平台', '幼稚园网上学习平台', 'Kindergarten Online Learning Platform'],
  htPlatform: ['家長育兒資訊平台', '家长育儿资讯平台', 'Parental Information Platform'],
  agree4: [
    '本人已年滿18或以上歲數，現希望注冊成PLUMGROVE之訪客用戶。',
    '本人已年满18或以上岁数，现希望注册成PLUMGROVE之访客用户。',
    'I am 18 years old or older, and would like to register as a guest user of PLUMGROVE.',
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

  addKidDesc: [
    '為你的子女開設專屬帳號',
    '为你的子女开设专属帐号',
    'Open an exclusive account for your child',
  ],
  name: ['姓名 *', '姓名 *', 'Name *'],

  step1: ['輸入個人資料', '输入个人资料', 'Enter Personal Info'],
  step2: ['輸入驗証碼', '验证码', 'Verification'],
  step3: ['新增子女', '新增子女', 'Add Children'],
  step4: ['完成', '完成', 'Done'],
});
