/*
 * Holds the words that the account forms share. Each row gives one text in traditional Chinese,
 * simplified Chinese and English, and that order has to be the same in all rows. A name between
 * percent signs is filled with the value the caller passes under it: step 2 and steps 4 give "Step
 * 2 of 4".
 */
import { screenPack } from '../../app/texts/common';

/**
 * NewPasswordField looks up its sentence by the name of the password rule, so a key such as
 * longPassword has to match that name exactly.
 */
export const formTexts = screenPack({
  continue: ['繼續', '继续', 'Continue'],
  clear: ['清除', '清除', 'Clear'],
  showPassword: ['顯示密碼', '显示密码', 'Show password'],
  hidePassword: ['隱藏密碼', '隐藏密码', 'Hide password'],
  step: ['第%step%步，共%steps%步', '第%step%步，共%steps%步', 'Step %step% of %steps%'],

  longPassword: [
    '密碼最少要包含6個字元。',
    '密码最少要包含6个字元。',
    'The Password should contain at least 6 characters.',
  ],
  mixedPassword: [
    '需包含英文大小寫及數字，字串長度不小於6及不大於30。',
    '需包含英文大小写及数字，字串长度不小于6及不大于30。',
    'Should contain string with small letter, capital letter and integer with 6-30 length.',
  ],
  invalidEmail: ['電郵地址格式不正確', '电邮地址格式不正确', 'Invalid Email Address'],
  invalidPhone: ['手機號碼格式不正確', '手机号码格式不正确', 'Invalid Phone Number'],
  invalidEntry: [
    '請檢查電郵地址或手機號碼',
    '请检查电邮地址或手机号码',
    'Please check the email address or mobile number',
  ],

  checkEmail: [
    '請查看電郵(%entry%)，並輸入收到的驗証碼作認証。',
    '请查看电邮(%entry%)，并输入收到的验证码作认证。',
    'Please check the email of (%entry%) and enter the code for verification.',
  ],
  checkPhone: [
    '請查看手機(%entry%)短訊，並輸入收到的驗証碼作認証。',
    '请查看手机(%entry%)短讯，并输入收到的验证码作认证。',
    'Please check the SMS of (%entry%) and enter the code for verification.',
  ],
  codeUnsure: [
    '沒有收到回應。如果收不到驗証碼，請重新發送。',
    '没有收到响应。如果收不到验证码，请重新发送。',
    'No answer came. If no code arrives, please ask for a new one.',
  ],
  codeEnded: [
    '此驗証碼已失效，請重新發送驗証碼。',
    '此验证码已失效，请重新发送验证码。',
    'This code is no longer valid. Please ask for a new one.',
  ],
  resendVcode: ['重新發送驗証碼', '重新发送验证码', 'Resend Verification Code'],
  waitToResend: [
    '重新發送驗証碼(%seconds%秒)',
    '重新发送验证码(%seconds%秒)',
    'Resend Verification Code(%seconds%seconds)',
  ],
});
