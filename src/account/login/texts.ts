import { pack } from '../../app/pack';

export const loginTexts = pack({
  // Whoever has the wrong language finds these all the same.
  region: ['地區 Region', '地区 Region', 'REGION'],
  language: ['語言 Language', '语言 Language', 'LANGUAGE'],
  userAccPassport: [
    'ZOA帳號、電郵或手機號碼',
    'ZOA账号、邮箱或手机号',
    'ZOA Account ID/Email/Cell Phone Number',
  ],
  userAccPassword: ['密碼', '密码', 'Password'],
  login: ['登入', '登录', 'Login'],
  forgotPassword: ['忘記密碼', '忘记密码', 'Forgot Password'],
  notYetRegistered: ['還沒有帳號？', '还没有账号？', "Don't have an account?"],
  registration: ['註冊', '注册', ' Guest Sign-up'],
  support: ['聯絡我們', '联系我们', 'Support'],
  version: ['版本%version%（%build%）', '版本%version%（%build%）', 'Version %version% (%build%)'],
  useZOAFamilyLogin: ['以ZOA Family的帳號登入', '用ZOA Family的账号登录', 'Login with ZOA Family Identity'],
  courseCode: ['打開課程', '打开课程', 'OPEN PLUMGROVE COURSE'],
  resourceCode: ['打開這一課', '打开这一课', 'OPEN PLUMGROVE RESOURCE'],

  needVerify: [
    '「%emailPhone%」已註冊，但還未輸入驗證碼。現在輸入嗎？',
    '“%emailPhone%”已注册，但还没有输入验证码。现在输入吗？',
    '“%emailPhone%” is registered, but the code was never entered. Enter it now?',
  ],
  yesVerify1: ['是，然後加入學校帳號', '是，然后加入学校账号', 'Yes, bind School Account after completion'],
  yesVerify2: ['是，然後新增孩子', '是，然后添加孩子', 'Yes, add Trial Account after completion'],
  noVerify: ['否', '否', 'No'],
  regionNotMatch: [
    '這個帳號不能在台灣版使用。',
    '这个账号不能在台湾版使用。',
    'This account cannot be used in PLUMGROVE Taiwan Version.',
  ],
  localDataError: [
    '這部裝置未能儲存登入資料，請重新登入。',
    '这台设备没有保存登录信息，请重新登录。',
    'The app need to rebuild the local data. Please login again.',
  ],
});
