import { screenPack } from '../../app/texts/common';

export const formTexts = screenPack({
  continue: ['繼續', '继续', 'Continue'],
  clear: ['清除', '清除', 'Clear'],
  showPassword: ['顯示密碼', '显示密码', 'Show password'],
  hidePassword: ['隱藏密碼', '隐藏密码', 'Hide password'],
  step: ['第%step%步，共%steps%步', '第%step%步，共%steps%步', 'Step %step% of %steps%'],

  passwordTooShort: [
    '密碼最少要包含6個字元。',
    '密码最少要包含6个字符。',
    'The Password should contain at least 6 characters.',
  ],
  passwordNotMixed: [
    '密碼需包含英文大小寫及數字，長度為6至30個字元。',
    '密码需包含英文大小写及数字，长度为6至30个字符。',
    'The password needs small letters, capital letters and digits: 6 to 30 in all.',
  ],
  invalidEmail: ['電郵地址格式不正確', '邮箱地址格式不正确', 'Invalid Email Address'],
  invalidPhone: ['手機號碼格式不正確', '手机号码格式不正确', 'Invalid Phone Number'],

  checkEmail: [
    '請查看電郵(%entry%)，並輸入收到的驗証碼作認証。',
    '请查看邮箱(%entry%)，并输入收到的验证码进行验证。',
    'Please check the email of (%entry%) and enter the code for verification.',
  ],
  checkPhone: [
    '請查看手機(%entry%)短訊，並輸入收到的驗証碼作認証。',
    '请查看手机(%entry%)短信，并输入收到的验证码进行验证。',
    'Please check the SMS of (%entry%) and enter the code for verification.',
  ],
  codeEnded: [
    '此驗証碼已失效，請重新發送驗証碼。',
    '此验证码已失效，请重新发送验证码。',
    'This code is no longer valid. Please ask for a new one.',
  ],
  resendVcode: ['重新發送驗証碼', '重新发送验证码', 'Resend Verification Code'],
  second: ['秒', '秒', 'seconds'],
});
