/*
 * Holds the words of the registration for `say`, which picks one by name and language. An entry
 * has three versions in a fixed order: Traditional Chinese, Simplified Chinese, English.
 */
import { screenPack } from '../../app/texts/common';

/**
 * `RegProgress` builds the names `step1` to `step4` from numbers, so a search for them finds no
 * use; they have to match its `STEPS`. `%entry%` is where the address or number that was typed
 * goes, and must stay in all three versions.
 */
export const regTexts = screenPack({
  welcome: ['ZOA統一註冊家長帳號', 'ZOA统一注册家长帐号', 'Create a Parent Account'],
  zoaPlatform: ['幼稚園網上學習平台', '幼稚园网上学习平台', 'Kindergarten Online Learning Platform'],
  htPlatform: ['家長育兒資訊平台', '家长育儿资讯平台', 'Parental Information Platform'],
  agree4: [
    '本人已年滿18或以上歲數，現希望注冊成PLUMGROVE之訪客用戶。',
    '本人已年满18或以上岁数，现希望注册成PLUMGROVE之访客用户。',
    'I am 18 years old or older, and would like to register as a guest user of PLUMGROVE.',
  ],
  usedEmail: [
    '電郵地址「%entry%」經已被註冊，請使用其他。',
    '电邮地址「%entry%」经已被注册，请使用其他。',
    'The email address "%entry%" was registered by another user. Please try using the others.',
  ],
  usedPhone: [
    '電話號碼「%entry%」經已被註冊，請使用其他。',
    '电话号码「%entry%」经已被注册，请使用其他。',
    'The phone number "%entry%" was registered by another user. Please try using the others.',
  ],
  notAnEmail: [
    '電郵地址「%entry%」不符合格式。',
    '电邮地址「%entry%」不符合格式。',
    'The email address "%entry%" does not match the format.',
  ],
  notAPhone: [
    '電話號碼「%entry%」不符合格式。',
    '电话号码「%entry%」不符合格式。',
    'The phone number "%entry%" does not match the format.',
  ],

  addKidDesc: [
    '為你的子女開設專屬帳號',
    '为你的子女开设专属帐号',
    'Open an exclusive account for your child',
  ],
  name: ['姓名 *', '姓名 *', 'Name *'],

  step1: ['輸入個人資料', '输入个人资料', 'Enter Personal Info'],
  step2: ['輸入驗証碼', '输入验证码', 'Verification'],
  step3: ['新增子女', '新增子女', 'Add Children'],
  step4: ['完成', '完成', 'Completion'],
});
