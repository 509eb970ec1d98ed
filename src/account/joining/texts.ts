import { screenPack } from '../../app/texts/common';

/** What both ways into the system say: a new family's, and a school account's first sign-in. */
export const joinTexts = screenPack({
  notKept: [
    '這部裝置未能儲存登入資料，請再試一次。',
    '这部装置没有保存登录信息，请重试。',
    'This device could not keep the sign-in. Please try again.',
  ],

  leaveForm: [
    '要離開嗎？已填寫的資料不會保留。',
    '要离开吗？已填写的资料不会保留。',
    'Leave now? What you have written will be gone.',
  ],

  setUp: ['學校帳號首次登入設定', '学校帐号首次登入设定', 'First Login Setup for School Account'],
  createParent: ['註冊家長帳號', '注册家长帐号', 'Create a Parent Account'],
  mustFill: ['* 為必填項目', '* 为必填项目', 'Fields marked with (*) are required'],
  emailPhone: ['註冊電郵地址 / 電話 *', '注册电邮地址 / 电话 *', 'Email Address / Mobile Phone Number *'],
  password: ['請自訂密碼 *', '请自订密码 *', 'Set Your Own Password *'],
  first_name: ['家長姓名 *', '家长姓名 *', 'Name of parent *'],
  hint: ['說明', '说明', 'What is this for?'],

  agree1: [
    '本人已細閱及同意。',
    '本人已细阅及同意。',
    'I have read and accepted the terms of service of ZOA.',
  ],
  agree2: [
    '本人已細閱及同意。',
    '本人已细阅及同意。',
    'I have read and accepted the terms of service of Hearth Tidings.',
  ],
  agree3: [
    '本人同意接收ZOA、Hearth Tidings及其合作夥伴(只限經由「ZOA及Hearth Tidings」通知或發送)的最新資訊。',
    '本人同意接收ZOA丶Hearth Tidings及其合作伙伴(只限经由「ZOA及Hearth Tidings」通知或发送)的最新资讯。',
    'I agree to receive the latest information (notified or sent via ZOA and Hearth Tidings only) from ZOA, Hearth Tidings and their business partners.',
  ],
  agree1Link: [
    '(請先閱看ZOA服務條款)',
    '(请先阅看ZOA服务条款)',
    '(Please read the terms of service of ZOA first.)',
  ],
  agree2Link: [
    '(請先閱看Hearth Tidings服務條款)',
    '(请先阅看Hearth Tidings服务条款)',
    '(Please read the terms of service of Hearth Tidings first.)',
  ],
  agree3Link: ['(請先閱看相關細則)', '(请先阅看相关细则)', '(Please read the relevant details first.)'],
  privacy: ['私隱政策', '私隐政策', 'Privacy'],
  disclaimer: ['免責聲明', '免责声明', 'Disclaimer'],

  enterVcode: ['輸入驗証碼', '输入验证码', 'Enter Verification Code'],
  verification: ['輸入驗証碼', '输入验证码', 'Verification'],
  vcodeIncorrect: ['輸入的驗証碼不正確。', '输入的验证码不正确。', 'The verification code is incorrect.'],
  resendError: [
    '發送不成功，可能已超出每日只發出5次的上限。',
    '发送不成功，可能已超出每日只发出5次的上限。',
    'The sending was unsuccessful and may have exceeded the limit of only 5 times per day.',
  ],

  apiNoResult: [
    '接口訪問無效，可能是訪問憑証經已失效。',
    '接口访问无效，可能是访问凭证经已失效。',
    'The API access is invalid, probably because the access credentials have been invalidated.',
  ],
  completed: ['設定成功！', '设定成功！', 'Setup Completed'],
  choose: ['請選擇帳號前往PLUMGROVE', '请选择帐号前往PLUMGROVE', 'Please select account and go to PLUMGROVE'],
  changeLater: [
    '(往後可前往「帳號管理」切換帳號及更換頭像)',
    '(往后可前往「帐号管理」切换帐号及更换头像)',
    '(You may go to "Account Management" to switch accounts and change your avatar later)',
  ],
  comesLater: [
    '%name%尚未加入家庭。你可以之後前往「帳號管理」再作加入。',
    '%name%尚未加入家庭。你可以之后前往「帐号管理」再作加入。',
    '%name% is not in your family yet. You can add the account later in "Account Management".',
  ],
  addKid: ['新增子女', '新增子女', 'Add a new child'],

  // why something is asked for
  regEmailTelHint: [
    '成功註冊後，所輸入之電郵/手機號碼會作「帳號名稱」之用。',
    '成功注册后，所输入之电邮/手机号码会作「帐号名称」之用。',
    'After registration, the email/mobile phone number entered will be used as "Account Name".',
  ],
  passwordHint: [
    '建議不要設定過於簡單，容易讓人猜碰的密碼，最理想為8個字元或以上，當中包含英文字母大小寫、數目字及符號。',
    '建议不要设定过于简单，容易让人猜碰的密码，最理想为8个字元或以上，当中包含英文字母大小写、数目字及符号。',
    'It is recommended that you do not set a password that is too simple and easy to guess, ideally 8 characters or more, including alphabetic case, integers and symbols.',
  ],
  firstNameHint: [
    '純粹用作家庭成員帳號之區分，無需輸入真實姓名。',
    '纯粹用作家庭成员帐号之区分，无需输入真实姓名。',
    "It is used only for distinguishing family members' accounts. No need to enter real name.",
  ],
  bindEmailTelHint: [
    '完成「首次登入設定」後，所輸入的電郵/手機號碼將用作日後的「帳號名稱」，你亦可繼續以原有的ZOA帳號登入。',
    '完成「首次登录设置」后，所输入的电邮/手机号码将用作日后的「帐号名称」，您也可继续以原有的ZOA帐号登录。',
    'After completing the "First Login Setup", the email/mobile phone number entered will be used as the "Account Name" in the future and you can continue to use your original ZOA account for login.',
  ],
});
