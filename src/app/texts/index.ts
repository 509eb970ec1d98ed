/*
 * Gathers the app's own wording for the start, push messages, links, permissions and course stages
 * into one pack. `screenPack` lays these entries over the common ones, so a lookup here also finds
 * words such as `retry`, and a key repeated here replaces the common text. Each entry holds
 * traditional Chinese, simplified Chinese and English in that order, and the language picks by
 * position, so the order must not change. Names between percent signs are places for the
 * replacements a caller passes, and must be spelled alike in all three texts. A dot in a key is
 * part of one flat name, not a level of nesting.
 */
import { screenPack } from './common';

/** What the app itself says, and the few words that screens take from it. */
export const appTexts = screenPack({
  backText: ['返回', '返回', 'Back'],

  // start
  setRegionLang: ['設定地區及語言...', '设置地区及语言...', 'Getting the region and language settings...'],
  getAsyncStorage: [
    '查看PLUMGROVE登錄令牌...',
    '查看PLUMGROVE登录令牌...',
    'Checking the PLUMGROVE login token...',
  ],
  getSharedGroupPreferences: [
    '查看ZOA FAMILY登錄令牌...',
    '查看ZOA FAMILY登录令牌...',
    'Checking the ZOA FAMILY login token...',
  ],
  translateToken: [
    '嘗試進行帳號登錄同步化...',
    '尝试同步帐号登录...',
    'Trying to synchronize the account login...',
  ],
  getUser: [
    '從雲端獲取最新資訊...',
    '从云端获取最新信息...',
    'Getting the latest information from the cloud...',
  ],
  setAsyncStorage: [
    '完成啟動程序，請稍候片刻...',
    '启动程序已完成，请稍候片刻...',
    'Startup Procedure is completed, please wait a moment...',
  ],

  // push messages and the companion app
  pushNotification: ['推送訊息', '推送讯息', 'Push Notification'],
  emptyNotification: ['你有一則新訊息。', '您有一条新讯息。', 'You have a new message.'],
  targetReceiver: ['收件人：', '收件人：', 'Receiver:'],
  'openStuff.course': ['打開課程', '打开课程', 'Open the Course'],
  'openStuff.resource': ['打開課件', '打开课件', 'Open the Resource'],
  'openStuff.courseresource': ['打開任務', '打开任务', 'Open the Mission'],
  'openStuff.meeting': ['打開實時課堂日曆', '打开实时课堂日历', 'Open Real-time Lessons Calendar'],
  swapAccountRequired: [
    '這則訊息是給「%name%」的。是否切換帳號？',
    '这条讯息是给「%name%」的。是否切换帐号？',
    'The message is sent to "%name%". Do you want to swap the account?',
  ],
  doYouSwapAccount: [
    '是否使用「%userName%」的帳號身份？',
    '是否使用「%userName%」的帐号身份？',
    'Do you use the "%userName%" account identity?',
  ],
  alreadySync: ['登入身份已經同步。', '登录身份已同步。', 'The login identity is synchronized.'],
  replyCounterApp: ['正在核對帳號身份...', '正在核对帐号身份...', 'Checking account identity...'],
  noZOAFamilyLogin: [
    'ZOA FAMILY程式內沒有有效的PLUMGROVE登入。',
    'ZOA FAMILY程序内没有有效的PLUMGROVE登录。',
    'No valid PLUMGROVE login is found in the ZOA FAMILY App.',
  ],
  doYouAuthorize: [
    '是否授權ZOA FAMILY以「%userName%(%userAccPassport%)」登入？',
    '是否授权ZOA FAMILY以「%userName%(%userAccPassport%)」登录？',
    'Do you authorize ZOA FAMILY to use "%userName%(%userAccPassport%)" for login?',
  ],
  companionSignInFailed: [
    '未能登入這個帳號，你仍以原來的帳號登入。',
    '无法登录这个帐号，您仍以原来的帐号登录。',
    'This account could not be signed in. You are still signed in as before.',
  ],

  // region and media server
  pleaseNotUseCBS: [
    '香港、澳門或馬來西亞用戶不在中國內地時，建議使用「ZOA國際媒體雲端伺服器」，現在切換嗎？',
    '香港、澳门或马来西亚用户不在中国内地时，建议使用「ZOA国际媒体云端服务器」，现在切换吗？',
    'We recommend using "ZOA International Media Cloud Server" when Hong Kong, Macau or Malaysia users are not in Mainland China, do you need to switch to "ZOA International Media Cloud Server" now?',
  ],

  // content links and scanned codes
  'univeralLink.noCourseData': [
    '沒有資料，請檢查帳號的課程權限。',
    '没有资料，请检查帐号的课程权限。',
    'No information, please check the course permission of your account.',
  ],
  'univeralLink.noResourceData': [
    '沒有資料，請檢查帳號的課件權限。',
    '没有资料，请检查帐号的课件权限。',
    'No information, please check the courseware permission of your account.',
  ],
  'univeralLink.noData': [
    '沒有資料，請檢查帳號權限。',
    '没有资料，请检查帐号权限。',
    'No information, please check account permissions.',
  ],
  'univeralLink.noSchoolPermission': [
    '此帳號沒有權限觀看校本課件「%resourceName%」。',
    '此帐号没有权限观看校本课件「%resourceName%」。',
    'The account does not have permission to view the "%resourceName%" school-based courseware resource.',
  ],
  'univeralLink.userTypeNotMatch': [
    '你正使用家長帳號，沒有課程或課件權限，請先切換至其他帳號。',
    '您正使用家长帐号，没有课程或课件权限，请先切换到其他帐号。',
    'You are using a parent account and there is no course or courseware permission. Please switch to another account first.',
  ],
  'univeralLink.swapKidHomeRemind': [
    '是否切換至「課程」頁面？',
    '是否切换到「课程」页面？',
    'Do you want to switch to the "Courses" page?',
  ],
  'univeralLink.swapToParentMode': [
    '「兒童模式」不支援以二維碼打開學習資源，是否切換至「親子模式」？',
    '「儿童模式」不支持以二维码打开学习资源，是否切换到「亲子模式」？',
    'The "Child-Only Mode" does not support using QRCode to open learning resources, do you want to switch to "Parent-Child Mode"?',
  ],
  'univeralLink.parentalRemind': [
    '切換至「親子模式」前需要進行「家長身份驗証」',
    '切换到「亲子模式」前需要进行「家长身份验证」',
    '"Parental Identification" is required before switching to "Parent-Child Mode"',
  ],

  // permissions
  openSetting: ['前往程式設定', '前往应用设置', 'Go App Setting'],

  // root view
  disconnected: [
    '未能連接互聯網，正在重試...',
    '无法连接互联网，正在重试...',
    'Unable to get the Internet connection, retrying...',
  ],

  // the advice to turn the device
  screenLocked: [
    '為令頁面功能可以正常運作，建議使用「直向」顯示。',
    '为令页面功能可以正常运作，建议使用「直向」显示。',
    'In order for the function to work properly, Portrait Orientation is recommended.',
  ],

  // stages of a course
  'courseFilter.inProgress': ['進行中', '进行中', 'In Progress'],
  'courseFilter.finished': ['已完成', '已完成', 'Completed'],
  'courseFilter.coming': ['即將推出', '即将推出', 'Scheduled'],
});

/**
 * Taken from the value, so a key added or renamed above changes this type with it, and the common
 * keys belong to it too: `iGotIt` is there although it is not listed above. The punctuation of a
 * text matters as well as its key: where a message is shown without a title of its own,
 * `titleOver` in `talk.ts` looks at its last character. `swapAccountRequired` ends in a question
 * mark in all three languages and so gets the `confirmation` title, while `alreadySync` ends in a
 * full stop and gets `message`. A translation that drops the mark changes the heading in that
 * language alone.
 */
export type AppTexts = typeof appTexts;
