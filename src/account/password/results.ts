/*
 * Turns the results of the three password requests into lines in traditional Chinese, simplified
 * Chinese and English. Each request has its own table, because the same number means something
 * else in each: 0 is an entry without registration, a wrong code or a wrong old password.
 */
import { REFUSED, REFUSED_TOKEN, results, withContact } from '../results';

export const sendResetResults = results(
  [
    '0',
    '發送驗証碼失敗-電郵地址/手機號碼沒有註冊紀錄。',
    '发送验证码失败-电邮地址/手机号码没有注册记录。',
    'Send Verification Code Failure - There is no registration record for the email address/mobile phone number.',
  ],
  withContact(REFUSED, '發送驗証碼失敗-', '发送验证码失败-', 'Send Verification Code Failure -'),
);

export const resetPasswordResults = results(
  [
    '0',
    '重設密碼失敗-輸入的驗証碼不正確。',
    '重设密码失败-输入的验证码不正确。',
    'Reset Password Failure - The verification code entered is incorrect.',
  ],
  withContact(REFUSED, '重設密碼失敗-', '重设密码失败-', 'Reset Password Failure -'),
  [
    '208',
    '重設密碼失敗-新舊密碼相同。',
    '重设密码失败-新旧密码相同。',
    'Reset Password Failure - The old and new password are the same.',
  ],
);

/**
 * This request is made by somebody signed in, so it alone among the three has a line for a token
 * that is no longer valid.
 */
export const updatePasswordResults = results(
  [
    '0',
    '更改密碼失敗-輸入的舊密碼不正確。',
    '更改密码失败-输入的旧密码不正确。',
    'Changed Password Failure - The old password entered is incorrect.',
  ],
  withContact('2 106', '更改密碼失敗-', '更改密码失败-', 'Changed Password Failure -'),
  [
    REFUSED_TOKEN,
    '更改密碼失敗-ACCESS TOKEN已失效。',
    '更改密码失败-ACCESS TOKEN已失效。',
    'Changed Password Failure - The ACCESS TOKEN is no longer valid.',
  ],
  [
    '208',
    '更改密碼失敗-新舊密碼相同。',
    '更改密码失败-新旧密码相同。',
    'Changed Password Failure - The old and new password are the same.',
  ],
);
