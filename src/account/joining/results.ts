/*
 * Holds what a parent is told when the cloud didn't do what was asked, in one table for each
 * operation. An entry starts with its result codes, parted by blanks where several share the same
 * words, followed by traditional Chinese, simplified Chinese and English in that order. JoinStep
 * finds the table by the question's operation and hands it to resultLine with the reply. Its type
 * for operations comes from the keys of joinResults, so a new kind of question needs a table here
 * first.
 */
import { getResults, loginResults, REFUSED, REFUSED_TOKEN, results, withContact } from '../results';

/**
 * 206 and 207 both say that the address is taken, but name different places where it was
 * registered.
 */
const register = results(
  withContact(
    `0 ${REFUSED}`,
    '註冊失敗-資料可能不完整，請重新註冊。',
    '注册失败-资料可能不完整，请重新注册。',
    'Registration Failure - There may be incomplete information. Please re-register again.',
  ),
  [
    '206',
    '註冊失敗-電郵地址/手機號碼已於PLUMGROVE被註冊。',
    '注册失败-电邮地址/手机号码已于PLUMGROVE被注册。',
    'Registration Failure - The email address/mobile phone number has been registered with PLUMGROVE.',
  ],
  [
    '207',
    '註冊失敗-電郵地址/手機號碼已於ZOA FAMILY被註冊。',
    '注册失败-电邮地址/手机号码已于ZOA FAMILY被注册。',
    'Registration Failure - The email address/mobile phone number has been registered with ZOA FAMILY.',
  ],
);

/**
 * Unlike in register, 0 and REFUSED stand apart: after a wrong code another can be entered, while
 * a lapsed token means registering again.
 */
const verify = results(
  [
    '0',
    '驗証失敗-輸入的驗証碼不正確。',
    '验证失败-输入的验证码不正确。',
    'Verification Failure - The verification code entered is incorrect.',
  ],
  withContact(
    REFUSED,
    '驗証失敗-ACCESS TOKEN已失效，請重新註冊。',
    '验证失败-ACCESS TOKEN已失效，请重新注册。',
    'Verification Failure - The ACCESS TOKEN is no longer valid. Please re-register again.',
  ),
  [
    '271',
    '驗証失敗-輸入的驗証碼不正確，而且嘗試次數過多，請以另一電郵地址/手機號碼重新註冊。',
    '验证失败-输入的验证码不正确，而且尝试次数过多，请以另一电邮地址/手机号码重新注册。',
    'Verification Failure - The verification code entered is incorrect and there are too many attempts. Please re-register again with another email address/mobile phone number.',
  ],
);

const resend = results(
  withContact(
    '0',
    '發送驗証碼失敗-伺服器可能繁忙。',
    '发送验证码失败-服务器可能繁忙。',
    'Send Verification Code Failure - The server may be busy.',
  ),
  [
    REFUSED,
    '發送驗証碼失敗-ACCESS TOKEN已失效，請重新註冊。',
    '发送验证码失败-ACCESS TOKEN已失效，请重新注册。',
    'Send Verification Code Failure - The ACCESS TOKEN is no longer valid. Please re-register again.',
  ],
);

/**
 * A lapsed token is told in the same words for REFUSED_TOKEN and 211.
 */
const addMember = results(
  withContact(
    '0 2 106',
    '新增帳號失敗-資料可能不完整。',
    '新增帐号失败-资料可能不完整。',
    'Add Account Failure - There may be incomplete information.',
  ),
  [
    `${REFUSED_TOKEN} 211`,
    '新增帳號失敗-ACCESS TOKEN已失效。',
    '新增帐号失败-ACCESS TOKEN已失效。',
    'Add Account Failure - The ACCESS TOKEN is no longer valid.',
  ],
);

/**
 * The first entry puts it down to the account that is switched to, the second to the one in use
 * now.
 */
const swap = results(
  withContact(
    '0 2 106',
    '切換帳號失敗-目標帳號可能已失效。',
    '切换帐号失败-目标帐号可能已失效。',
    'Swap Account Failure - The target account may be no longer valid.',
  ),
  [
    REFUSED_TOKEN,
    '切換帳號失敗-現時帳號的ACCESS TOKEN已失效。',
    '切换帐号失败-当前帐号的ACCESS TOKEN已失效。',
    "Swap Account Failure - The current account's ACCESS TOKEN is no longer valid.",
  ],
);

/** By what was asked of the cloud. */
export const joinResults = {
  login: loginResults,
  get: getResults,
  register,
  verify,
  resend,
  addMember,
  swap,
};
