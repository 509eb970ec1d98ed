import type { Pack } from '../pack';
import { commonTexts } from './common';

/** What the user service can be asked to do, as far as its answers have words. */
export type UserOperation =
  | 'login'
  | 'get'
  | 'register'
  | 'verify'
  | 'resend'
  | 'addMember'
  | 'swap'
  | 'sendReset'
  | 'resetPassword'
  | 'updatePassword';

type Three = Pack[string];
/** The codes that share a text, one blank between them. */
type Outcome = readonly [codes: string, ...Three];

/** The same with the way to somebody who helps, in the family's own region. */
const withContact = (codes: string, zh: string, cn: string, english: string): Outcome => [
  codes,
  `${zh}如需協助，請致電%hotline%，或透過電郵%address%與我們客戶服務主任聯絡。`,
  `${cn}如需协助，请致电%hotline%，或通过电邮%address%与我们客户服务主任联络。`,
  `${english} For assistance, please contact our customer service officers at %hotline% or %address%.`,
];

const REFUSED_TOKEN = '20 21 22 23 24';
const REFUSED = `2 ${REFUSED_TOKEN} 106`;

const outcomes: Record<UserOperation, readonly Outcome[]> = {
  login: [
    [
      '1',
      '登入成功-子女帳號已加入其他家庭群組。',
      '登录成功-子女帐号已加入其他家庭群组。',
      'Login Success - The kid account has been added to another family group.',
    ],
    withContact(
      `0 ${REFUSED} 200 203 204`,
      '登入失敗-帳號或密碼不正確，或帳號有其他問題。',
      '登录失败-帐号或密码不正确，或帐号有其他问题。',
      'Login Failure - There is account or password error, or other account problems.',
    ),
    [
      '205',
      '登入成功-但此帳號只曾以電郵地址「%emailAddress%」在「ZOA FAMILY APP」註冊，現會引導你以此電郵登入，並在「PLUMGROVE APP」完成帳號註冊。',
      '登录成功-但此帐号只曾以电邮地址「%emailAddress%」在「ZOA FAMILY APP」注册，现会引导您以此电邮登录，并在「PLUMGROVE APP」完成帐号注册。',
      'Login Success - However, this account was only registered with the email address "%emailAddress%" in "ZOA FAMILY APP", we will now guide you to login with this email and complete the account registration in "PLUMGROVE APP".',
    ],
    [
      '205t',
      '登入成功-但此帳號為老師帳號，已可直接登入PLUMGROVE系統，不能加入其他家庭群組。',
      '登录成功-但此帐号为老师帐号，已可直接登录PLUMGROVE系统，不能加入其他家庭群组。',
      'Login Success - However, this account is a teacher account and can already be logged into the PLUMGROVE system directly, it cannot be added to other family groups.',
    ],
    [
      '210',
      '登入成功-但尚未完成首次登入設定，現會引導你完成設定。',
      '登录成功-但尚未完成首次登录设置，现会引导您完成设置。',
      'Login Success - However, the First-time Login Setup has not been done, now you will be guided to complete the setup.',
    ],
  ],
  get: [
    [
      `0 ${REFUSED}`,
      '取得帳號資料失敗-ACCESS TOKEN可能已失效。',
      '获取帐号资料失败-ACCESS TOKEN可能已失效。',
      'Obtain Account Information Failure - The ACCESS TOKEN is probably no longer valid.',
    ],
  ],
  register: [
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
  ],
  verify: [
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
  ],
  resend: [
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
  ],
  addMember: [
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
  ],
  swap: [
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
  ],
  sendReset: [
    [
      '0',
      '發送驗証碼失敗-電郵地址/手機號碼沒有註冊紀錄。',
      '发送验证码失败-电邮地址/手机号码没有注册记录。',
      'Send Verification Code Failure - There is no registration record for the email address/mobile phone number.',
    ],
    withContact(REFUSED, '發送驗証碼失敗-', '发送验证码失败-', 'Send Verification Code Failure -'),
  ],
  resetPassword: [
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
  ],
  updatePassword: [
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
  ],
};

const byCode = Object.entries(outcomes).flatMap(([operation, all]) =>
  all.flatMap(([codes, ...three]) =>
    codes.split(' ').map((code) => [`user.${operation}.code_${code}`, three]),
  ),
);

/** What the forms of the account say about an answer, under keys such as "user.login.code_205". */
export const userResults: Pack<'noNetwork' | 'timeout' | 'wrongClock' | 'unsure'> & Pack = {
  wrongClock: commonTexts.wrongClock,
  noNetwork: commonTexts.noConnection,
  timeout: commonTexts.timeout,
  unsure: commonTexts.unsure,
  ...Object.fromEntries(byCode),
};
