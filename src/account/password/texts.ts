/*
 * Holds the wording of the password steps, each text in traditional Chinese, simplified Chinese
 * and English, in that order. `PasswordStep.text` accepts only the keys found here, so a renamed
 * key shows up when the types are checked.
 */
import { pack } from '../../app/pack';

/**
 * `%entry%` is filled with what the person typed: with '99' the English line reads: The phone
 * number "99" has not been registered. A changed translation has to keep the mark, or the entry
 * would be missing from that language.
 */
export const passwordTexts = pack({
  resetPassword: ['重設密碼', '重设密码', 'Reset Password'],
  changePassword: ['更改密碼', '更改密码', 'Change Password'],
  askEntry: [
    '請輸入已註冊的電郵或手機號碼',
    '请输入已注册的电邮或手机号码',
    'Please enter the Registered Email or Cell Phone Number',
  ],
  askCode: ['請輸入驗証碼', '请输入验证码', 'Please enter the Verification Code'],
  askNewPassword: ['請輸入新密碼', '请输入新密码', 'Please enter the New Password'],
  askBothPasswords: [
    '請輸入舊密碼及新密碼',
    '请输入旧密码及新密码',
    'Please enter the Old Password and New Password',
  ],

  emailPhone: ['電郵地址 / 手機號碼 *', '电邮地址 / 手机号码 *', 'Email Address / Mobile Phone Number *'],
  enterOldPassword: ['舊密碼 *', '旧密码 *', 'Old Password *'],
  enterNewPassword: ['新密碼 *', '新密码 *', 'New Password *'],

  askSchool: [
    '請輸入完整的電郵或手機號碼。學校帳號的密碼，請向學校查詢。',
    '请输入完整的电邮或手机号码。学校帐号的密码，请向学校查询。',
    'Please enter a whole email address or mobile number. For a school account, ask the school for the password.',
  ],
  emailNotRegistered: [
    '電郵地址「%entry%」未有註冊。',
    '电邮地址「%entry%」未有注册。',
    'The email address "%entry%" has not been registered.',
  ],
  phoneNotRegistered: [
    '電話號碼「%entry%」未有註冊。',
    '电话号码「%entry%」未有注册。',
    'The phone number "%entry%" has not been registered.',
  ],
  cannotBeTheSame: ['新舊密碼不能相同', '新旧密码不能相同', 'The old and new passwords cannot be the same'],
  useNewPassword: [
    '重設成功，請以新密碼登入。',
    '重设成功，请以新密码登录。',
    'Reset successfully. Please login with the new password.',
  ],
  signInAgain: [
    '更改成功，請以新密碼重新登入。',
    '更改成功，请以新密码重新登录。',
    'Reset successfully. Please re-login with the new password.',
  ],
});
