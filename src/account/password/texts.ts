import { pack } from '../../app/pack';

export const passwordTexts = pack({
  resetPassword: ['重設密碼', '重设密码', 'Reset Password'],
  changePassword: ['更改密碼', '更改密码', 'Change Password'],
  askEntry: [
    '請輸入註冊時用的電郵或手機號碼',
    '请输入注册时用的邮箱或手机号',
    'Please enter the email address or mobile number that you registered with',
  ],
  askCode: ['請輸入驗証碼', '请输入验证码', 'Please enter the code'],
  askNewPassword: ['請輸入新密碼', '请输入新密码', 'Please enter a new password'],
  askBothPasswords: [
    '請輸入舊密碼和新密碼',
    '请输入旧密码和新密码',
    'Please enter the Old Password and New Password',
  ],

  emailPhone: ['電郵或手機號碼 *', '邮箱或手机号 *', 'Email Address / Mobile Phone Number *'],
  enterOldPassword: ['舊密碼 *', '旧密码 *', 'Old Password *'],
  enterNewPassword: ['新密碼 *', '新密码 *', 'New Password *'],

  askSchool: [
    '請輸入完整的電郵或手機號碼。學校帳號的密碼，請向學校查詢。',
    '请输入完整的邮箱或手机号。学校账号的密码，请向学校查询。',
    'Please enter a whole email address or mobile number. For a school account, ask the school for the password.',
  ],
  emailNotRegistered: [
    '電郵「%entry%」還未註冊。',
    '邮箱“%entry%”还没有注册。',
    'The email address “%entry%” isn’t registered.',
  ],
  phoneNotRegistered: [
    '手機號碼「%entry%」還未註冊。',
    '手机号“%entry%”还没有注册。',
    'The mobile number “%entry%” isn’t registered.',
  ],
  cannotBeTheSame: [
    '新密碼不能和舊密碼相同',
    '新密码不能和旧密码相同',
    'The old and new passwords cannot be the same',
  ],
  useNewPassword: [
    '密碼已重設，請用新密碼登入。',
    '密码已重设，请用新密码登录。',
    'Done. Please sign in with the new password.',
  ],
  signInAgain: [
    '密碼已更改，請用新密碼登入。',
    '密码已修改，请用新密码登录。',
    'Reset successfully. Please re-login with the new password.',
  ],
});
