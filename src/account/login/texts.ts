import { pack } from '../../app/pack';

export const loginTexts = pack({
  // Whoever has the wrong language finds these all the same.
  region: ['Region/地區', 'Region/地区', 'REGION'],
  language: ['Language/語言', 'Language/语言', 'LANGUAGE'],
  userAccPassport: [
    'ZOA帳號/電郵/手機號碼',
    'ZOA帐号/电邮/手机号码',
    'ZOA Account ID/Email/Cell Phone Number',
  ],
  userAccPassword: ['密碼', '密码', 'Password'],
  title: ['登入PlumGrove', '登录PlumGrove', 'Login to PlumGrove'],
  login: ['登入', '登录', 'Login'],
  forgotPassword: ['忘記密碼', '忘记密码', 'Forgot Password'],
  notYetRegistered: ['還沒有帳號？', '还没有帐号？', "Don't have an account?"],
  registration: ['訪客註冊', '访客注册', 'Guest Sign-up'],
  support: ['支援', '支援', 'Support'],
  version: ['版本%version%（%build%）', '版本%version%（%build%）', 'Version %version% (%build%)'],
  useZOAFamilyLogin: ['以ZOA Family身份登入', '以ZOA Family身份登录', 'Login with ZOA Family Identity'],
  courseCode: ['開啟PLUMGROVE課程', '打开PLUMGROVE课程', 'OPEN PLUMGROVE COURSE'],
  resourceCode: ['開啟PLUMGROVE資源', '打开PLUMGROVE资源', 'OPEN PLUMGROVE RESOURCE'],

  needVerify: [
    '你曾以「%emailPhone%」註冊，但尚未完成驗証程序。現在要完成嗎？',
    '您曾以「%emailPhone%」注册，但尚未完成验证程序。现在要完成吗？',
    'You registered earlier with "%emailPhone%" but did not complete the verification process. Do you want to complete this process now?',
  ],
  yesVerify1: [
    '是，完成後綁定學校帳號',
    '是，完成后绑定学校帐号',
    'Yes, bind School Account after completion',
  ],
  yesVerify2: ['是，完成後新增體驗帳號', '是，完成后新增体验帐号', 'Yes, add Trial Account after completion'],
  noVerify: ['否', '否', 'No'],
  regionNotMatch: [
    '此帳號不能在PLUMGROVE台灣版使用。',
    '此帐号不能在PLUMGROVE台湾版使用。',
    'This account cannot be used in PLUMGROVE Taiwan Version.',
  ],
  localDataError: [
    '程式需要重整數據，請重新登入。',
    '程式需要重整数据，请重新登入。',
    'The app need to rebuild the local data. Please login again.',
  ],
});
