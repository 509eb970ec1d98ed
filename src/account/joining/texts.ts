import { screenPack } from '../../app/texts/common';

/** What both ways into the system say: a new family's, and a school account's first sign-in. */
export const joinTexts = screenPack({
  notKept: [
    '這部裝置未能儲存登入資料，請再試一次。',
    '这台设备没有保存登录信息，请重试。',
    'This device could not keep the sign-in. Please try again.',
  ],

  leaveForm: [
    '要離開嗎？已填寫的資料不會保留。',
    '要离开吗？已填写的资料不会保留。',
    'Leave now? What you have written will be gone.',
  ],

  setUp: ['設定學校帳號', '设置学校账号', 'Set up the school account'],
  createParent: ['註冊家長帳號', '注册家长账号', 'Register as a parent'],
  mustFill: ['* 必須填寫', '* 必填', '* Please fill in'],
  emailPhone: ['電郵或手機號碼 *', '邮箱或手机号 *', 'Email or mobile number *'],
  password: ['自訂密碼 *', '设置密码 *', 'A password of your own *'],
  first_name: ['家長姓名 *', '家长姓名 *', 'Name of the parent *'],
  hint: ['說明', '说明', 'What is this for?'],

  agree1: [
    '我已閱讀並同意ZOA服務條款。',
    '我已阅读并同意ZOA服务条款。',
    'I have read and accept the terms of ZOA.',
  ],
  agree2: [
    '我已閱讀並同意Hearth Tidings服務條款。',
    '我已阅读并同意Hearth Tidings服务条款。',
    'I have read and accept the terms of Hearth Tidings.',
  ],
  agree3: [
    '我願意收到ZOA、Hearth Tidings及其合作夥伴的最新資訊（只由ZOA或Hearth Tidings發出）。',
    '我愿意收到ZOA、Hearth Tidings及其合作伙伴的最新资讯（只由ZOA或Hearth Tidings发出）。',
    'I would like news from ZOA, Hearth Tidings and their partners, sent only by ZOA or Hearth Tidings.',
  ],
  agree1Link: ['閱讀ZOA服務條款', '阅读ZOA服务条款', 'Read the terms of ZOA'],
  agree2Link: [
    '閱讀Hearth Tidings服務條款',
    '阅读Hearth Tidings服务条款',
    'Read the terms of Hearth Tidings',
  ],
  agree3Link: ['了解詳情', '了解详情', 'Read more about this'],
  privacy: ['私隱政策', '隐私政策', 'Privacy'],
  disclaimer: ['免責聲明', '免责声明', 'Disclaimer'],

  enterVcode: ['輸入驗證碼', '输入验证码', 'Enter the code'],
  verification: ['驗證碼', '验证码', 'Code'],
  vcodeIncorrect: ['驗證碼不正確。', '验证码不正确。', 'That code is wrong.'],
  resendError: [
    '未能發送。每日最多可發送5次，如已用完，請明天再試。',
    '发送失败。每天最多可发送5次，如已用完，请明天再试。',
    'No code was sent. There are at most 5 a day: if you have used them all, please try again tomorrow.',
  ],

  apiNoResult: [
    '未能完成，請重新開始。',
    '操作没有成功，请重新开始。',
    'That didn’t work. Please begin again.',
  ],
  completed: ['設定好了！', '设置好了！', 'All is ready!'],
  choose: ['誰先開始？', '谁先开始？', 'Who begins?'],
  changeLater: [
    '之後可在「帳號」切換帳號和更換頭像。',
    '之后可在“账号”里切换账号和更换头像。',
    'In “Accounts” you can switch and change the pictures later.',
  ],
  comesLater: [
    '%name%還未加入家庭。之後可在「帳號」加入。',
    '%name%还没有加入家庭。之后可在“账号”里加入。',
    '%name% isn’t in your family yet. You can add them later in “Accounts”.',
  ],
  addKid: ['新增孩子', '添加孩子', 'Add a child'],
});
