/*
 * Turns lists of result codes with their three texts, in traditional Chinese, simplified Chinese
 * and English, into tables that are looked up by code. `results` does the turning, and
 * `withContact` prepares an outcome for it by adding a sentence about help to each text. The
 * placeholders between percent signs stay in the texts as they are, so whoever shows one has to
 * fill them in.
 */
import type { Pack } from '../app/pack';

type Three = Pack[string];
/** The codes that share a text, one blank between them. */
type Outcome = readonly [codes: string, ...Three];
/** What the forms say about the answers to one request, by their codes. */
export type Results = Pack;
/**
 * `'0 2 20'` gives three keys that share one array of texts. The codes are split at every single
 * blank, and where a code occurs twice the later outcome wins.
 */
export const results = (...all: readonly Outcome[]): Results =>
  Object.fromEntries(all.flatMap(([codes, ...three]) => codes.split(' ').map((code) => [code, three])));

/** The same with the way to somebody who helps, in the family's own region. */
export const withContact = (codes: string, zh: string, cn: string, english: string): Outcome => [
  codes,
  `${zh}如需協助，請致電%hotline%，或透過電郵%address%與我們客戶服務主任聯絡。`,
  `${cn}如需协助，请致电%hotline%，或通过电邮%address%与我们客户服务主任联络。`,
  `${english} For assistance, please contact our customer service officers at %hotline% or %address%.`,
];

export const REFUSED_TOKEN = '20 21 22 23 24';
/**
 * Becomes `2 20 21 22 23 24 106`, so a code added to `REFUSED_TOKEN` reaches both tables below.
 */
export const REFUSED = `2 ${REFUSED_TOKEN} 106`;

/**
 * `205t` is no number, so it can't be the `result` of a reply: the caller has to choose that key
 * itself.
 */
export const loginResults = results(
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
);
export const getResults = results([
  `0 ${REFUSED}`,
  '取得帳號資料失敗-ACCESS TOKEN可能已失效。',
  '获取帐号资料失败-ACCESS TOKEN可能已失效。',
  'Obtain Account Information Failure - The ACCESS TOKEN is probably no longer valid.',
]);
