import { screenPack } from '../../app/texts/common';

export const formTexts = screenPack({
  continue: ['繼續', '继续', 'Continue'],
  clear: ['清除', '清除', 'Clear'],
  showPassword: ['顯示密碼', '显示密码', 'Show password'],
  hidePassword: ['隱藏密碼', '隐藏密码', 'Hide password'],
  step: ['第%step%步，共%steps%步', '第%step%步，共%steps%步', 'Step %step% of %steps%'],

  longPassword: ['最少6個字元', '至少6个字符', 'At least 6 characters'],
  mixedPassword: [
    '大寫、小寫字母和數字，共6至30個',
    '大写、小写字母和数字，共6至30个',
    'Small letters, capital letters and digits: 6 to 30 in all',
  ],
  invalidEmail: ['電郵地址格式不正確', '请检查邮箱地址', 'Invalid Email Address'],
  invalidPhone: ['手機號碼格式不正確', '手机号码格式不正确', 'Invalid Phone Number'],
  invalidEntry: [
    '請檢查電郵地址或手機號碼',
    '请检查邮箱地址或手机号',
    'Please check the email address or mobile number',
  ],

  checkEmail: [
    '驗證碼已發送至%entry%，請查看電郵。',
    '验证码已发送至%entry%，请查看邮箱。',
    'We have sent a code to %entry%. Please check your email.',
  ],
  checkPhone: [
    '驗證碼已發送至%entry%，請查看短訊。',
    '验证码已发送至%entry%，请查看短信。',
    'We have sent a code to %entry%. Please look at your text messages.',
  ],
  codeUnsure: [
    '沒有收到回應。如果收不到驗證碼，請重新發送。',
    '没有收到响应。如果收不到验证码，请重新发送。',
    'No answer came. If no code arrives, please ask for a new one.',
  ],
  codeEnded: [
    '驗證碼已失效，請重新發送。',
    '验证码已失效，请重新发送。',
    'This code is no longer valid. Please ask for a new one.',
  ],
  resendVcode: ['重新發送驗証碼', '重新发送验证码', 'Resend Verification Code'],
  waitToResend: ['%seconds%秒後可重新發送', '%seconds%秒后可重新发送', 'A new code in %seconds% s'],
});
