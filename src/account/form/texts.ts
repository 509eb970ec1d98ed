import { screenPack } from '../../app/texts/common';

export const formTexts = screenPack({
  continue: ['繼續', '继续', 'Continue'],
  clear: ['清除', '清除', 'Clear'],
  showPassword: ['顯示密碼', '显示密码', 'Show password'],
  hidePassword: ['隱藏密碼', '隐藏密码', 'Hide password'],
  step: ['第%step%步，共%steps%步', '第%step%步，共%steps%步', 'Step %step% of %steps%'],

  passwordTooShort: [
    '密碼最少要有6個字元。',
    '密码至少要有6个字符。',
    'The password needs at least 6 characters.',
  ],
  passwordNotMixed: [
    '密碼要有大寫字母、小寫字母和數字，共6至30個字元。',
    '密码要有大写字母、小写字母和数字，共6至30个字符。',
    'The password needs small letters, capital letters and digits: 6 to 30 in all.',
  ],
  invalidEmail: ['請檢查電郵地址', '请检查邮箱地址', 'Please check the email address'],
  invalidPhone: ['請檢查手機號碼', '请检查手机号', 'Please check the mobile number'],

  checkEmail: [
    '驗證碼已發送至%entry%，請查看電郵。',
    '验证码已发送至%entry%，请查看邮箱。',
    'We have sent a code to %entry%. Please look into your mail.',
  ],
  checkPhone: [
    '驗證碼已發送至%entry%，請查看短訊。',
    '验证码已发送至%entry%，请查看短信。',
    'We have sent a code to %entry%. Please look at your text messages.',
  ],
  codeEnded: [
    '驗證碼已失效，請重新發送。',
    '验证码已失效，请重新发送。',
    'This code is no longer valid. Please ask for a new one.',
  ],
  resendVcode: ['重新發送驗證碼', '重新发送验证码', 'Send a new code'],
  waitToResend: ['%seconds%秒後可重新發送', '%seconds%秒后可重新发送', 'A new code in %seconds% s'],
});
