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
  `${zh}如需協助，請致電%hotline%或電郵至%address%。`,
  `${cn}如需帮助，请致电%hotline%或发邮件至%address%。`,
  `${english} Need help? Call %hotline% or write to %address%.`,
];

const REFUSED_TOKEN = '20 21 22 23 24';
const REFUSED = `2 ${REFUSED_TOKEN} 106`;

const signInEnded = (codes: string): Outcome => [codes, ...commonTexts.signInEnded];
const registrationEnded = (codes: string): Outcome => [
  codes,
  '這次註冊已失效，請重新註冊。',
  '这次注册已失效，请重新注册。',
  'This registration has run out. Please register again.',
];
const wrongCode: Outcome = ['0', '驗證碼不正確。', '验证码不正确。', 'That code is wrong.'];
const codeNotSent = (codes: string): Outcome =>
  withContact(
    codes,
    '未能發送驗證碼，請稍後再試。',
    '验证码发送失败，请稍后再试。',
    'The code could not be sent. Please try again later.',
  );
const passwordNotChanged = (codes: string): Outcome =>
  withContact(
    codes,
    '未能更改密碼，請稍後再試。',
    '密码没有更改成功，请稍后再试。',
    'The password could not be changed. Please try again later.',
  );
const samePassword: Outcome = [
  '208',
  '新密碼不能和舊密碼相同。',
  '新密码不能和旧密码相同。',
  'The new password must differ from the old one.',
];

const outcomes: Record<UserOperation, readonly Outcome[]> = {
  login: [
    // Signed in, but not for this family.
    [
      '1',
      '這個孩子已在另一個家庭中。',
      '这个孩子已在另一个家庭中。',
      'This child is in another family already.',
    ],
    withContact(
      `0 ${REFUSED} 200 203 204`,
      '帳號或密碼不正確。',
      '账号或密码不正确。',
      'The account or the password is wrong.',
    ),
    [
      '205',
      '「%emailAddress%」只在ZOA Family註冊過。接下來請完成PlumGrove的設定。',
      '“%emailAddress%”只在ZOA Family注册过。接下来请完成PlumGrove的设置。',
      '“%emailAddress%” is only known to ZOA Family so far. Next, please set it up for PlumGrove.',
    ],
    [
      '205t',
      '這是老師的帳號，可以直接登入，不能加入家庭。',
      '这是老师的账号，可以直接登录，不能加入家庭。',
      'This is a teacher’s account. It signs in by itself and can’t join a family.',
    ],
    [
      '210',
      '第一次登入，請先完成設定。',
      '第一次登录，请先完成设置。',
      'This account signs in for the first time. Please set it up first.',
    ],
  ],
  get: [signInEnded(`0 ${REFUSED}`)],
  register: [
    withContact(
      `0 ${REFUSED}`,
      '未能註冊，請檢查所填的資料。',
      '注册没有成功，请检查所填的资料。',
      'That didn’t work. Please check what you have filled in.',
    ),
    [
      '206',
      '這個電郵或手機號碼已經註冊了。',
      '这个邮箱或手机号已经注册了。',
      'This email address or mobile number is registered already.',
    ],
    [
      '207',
      '這個電郵或手機號碼已在ZOA Family註冊。',
      '这个邮箱或手机号已在ZOA Family注册。',
      'This email address or mobile number is registered with ZOA Family.',
    ],
  ],
  verify: [
    wrongCode,
    registrationEnded(REFUSED),
    [
      '271',
      '錯誤太多次了。請用另一個電郵或手機號碼註冊。',
      '错误次数太多。请用另一个邮箱或手机号注册。',
      'Too many wrong tries. Please register with another email address or mobile number.',
    ],
  ],
  resend: [codeNotSent('0'), registrationEnded(REFUSED)],
  addMember: [
    withContact(
      '0 2 106',
      '未能加入，請檢查所填的資料。',
      '添加没有成功，请检查所填的资料。',
      'That didn’t work. Please check what you have filled in.',
    ),
    signInEnded(`${REFUSED_TOKEN} 211`),
  ],
  swap: [
    withContact(
      '0 2 106',
      '未能切換到這個帳號。',
      '无法切换到这个账号。',
      'We couldn’t switch to this account.',
    ),
    signInEnded(REFUSED_TOKEN),
  ],
  sendReset: [
    [
      '0',
      '這個電郵或手機號碼還未註冊。',
      '这个邮箱或手机号还没有注册。',
      'This email address or mobile number isn’t registered.',
    ],
    codeNotSent(REFUSED),
  ],
  resetPassword: [wrongCode, passwordNotChanged(REFUSED), samePassword],
  updatePassword: [
    ['0', '舊密碼不正確。', '旧密码不正确。', 'The old password is wrong.'],
    passwordNotChanged('2 106'),
    signInEnded(REFUSED_TOKEN),
    samePassword,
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
