import { screenPack } from './common';

const canceled = ['已取消驗證。', '已取消验证。', 'The check was cancelled.'] as const;
const noCheck = [
  '這部裝置不能驗證指紋或面容。',
  '这台设备不能验证指纹或面容。',
  'This device can’t check fingerprints or faces.',
] as const;
const tooOften = [
  '錯誤太多次了，請稍後再試。',
  '错误次数太多，请稍后再试。',
  'Too many wrong tries. Please try again later.',
] as const;
const notChecked = [
  '未能驗證，請再試一次。',
  '验证没有成功，请重试。',
  'That didn’t work. Please try again.',
] as const;

/** What the app itself says, and the few words that screens take from it. */
export const appTexts = screenPack({
  backText: ['返回', '返回', 'Back'],

  // start
  setRegionLang: ['設定地區及語言...', '正在准备…', 'Getting the region and language settings...'],
  getAsyncStorage: ['查看PLUMGROVE登錄令牌...', '正在确认登录…', 'Checking the PLUMGROVE login token...'],
  getSharedGroupPreferences: [
    '查看ZOA FAMILY登錄令牌...',
    '正在查看ZOA Family的登录…',
    'Checking the ZOA FAMILY login token...',
  ],
  translateToken: ['嘗試進行帳號登錄同步化...', '正在登录…', 'Trying to synchronize the account login...'],
  getUser: ['從雲端獲取最新資訊...', '正在加载最新资料…', 'Getting the latest information from the cloud...'],
  setAsyncStorage: [
    '完成啟動程序，請稍候片刻...',
    '马上就好…',
    'Startup Procedure is completed, please wait a moment...',
  ],

  // push messages and the companion app
  cannotGetToken: [
    '這部裝置暫時收不到PlumGrove的訊息。下次打開程式時會再試。',
    '这台设备暂时收不到PlumGrove的消息。下次打开应用时会再试。',
    'Messages from PlumGrove can’t reach this device yet. The app tries again when you next open it.',
  ],
  oldIOSNoNotification: [
    '這部裝置的系統太舊，收不到PlumGrove的訊息。',
    '这台设备的系统太旧，收不到PlumGrove的消息。',
    "All Apple devices with IOS below 10 do not support Apple's latest push message format, your device will not receive push messages from PLUMGROVE.",
  ],
  pushNotification: ['推送訊息', '推送消息', 'Push Notification'],
  emptyNotification: ['你有一則新訊息。', '您有一条新消息。', 'You have a new message.'],
  targetReceiver: ['給：', '发给：', 'Receiver:'],
  'openStuff.course': ['打開課程', '打开课程', 'Open the Course'],
  'openStuff.resource': ['打開這一課', '打开这一课', 'Open the Resource'],
  'openStuff.courseresource': ['打開任務', '打开任务', 'Open the Mission'],
  'openStuff.meeting': ['打開實時課堂', '打开直播课', 'Open Real-time Lessons Calendar'],
  swapAccountRequired: [
    '這則訊息是給「%name%」的。是否切換帳號？',
    '这条消息是给“%name%”的。是否切换账号？',
    'The message is sent to "%name%". Do you want to swap the account?',
  ],
  doYouSwapAccount: [
    '要以「%userName%」的帳號登入嗎？',
    '要用“%userName%”的账号登录吗？',
    'Do you use the "%userName%" account identity?',
  ],
  alreadySync: [
    '兩個程式已登入同一帳號。',
    '两个应用已登录同一账号。',
    'The login identity is synchronized.',
  ],
  replyCounterApp: ['正在核對帳號…', '正在核对账号…', 'Checking account identity...'],
  noZOAFamilyLogin: [
    'ZOA Family還未登入PlumGrove。請先在這裏登入。',
    'ZOA Family还没有登录PlumGrove。请先在这里登录。',
    'No valid PLUMGROVE login is found in the ZOA FAMILY App.',
  ],
  doYouAuthorize: [
    '要讓ZOA Family以「%userName%（%userAccPassport%）」登入嗎？',
    '要让ZOA Family用“%userName%（%userAccPassport%）”登录吗？',
    'Do you authorize ZOA FAMILY to use "%userName%(%userAccPassport%)" for login?',
  ],
  companionSignInFailed: [
    '未能登入這個帳號，你仍以原來的帳號登入。',
    '无法登录这个账号，您仍以原来的账号登录。',
    'This account could not be signed in. You are still signed in as before.',
  ],

  // region and media server
  pleaseNotUseCBS: [
    '你在中國內地以外嗎？改用國際伺服器，影片會播放得更順暢。要切換嗎？',
    '您在中国内地以外吗？改用国际服务器，视频会播放得更流畅。要切换吗？',
    'We recommend using "ZOA International Media Cloud Server" when Hong Kong, Macau or Malaysia users are not in Mainland China, do you need to switch to "ZOA International Media Cloud Server" now?',
  ],

  // content links and scanned codes
  'univeralLink.noCourseData': [
    '這個帳號不能打開這個課程。',
    '这个账号不能打开这个课程。',
    'No information, please check the course permission of your account.',
  ],
  'univeralLink.noResourceData': [
    '這個帳號不能打開這一課。',
    '这个账号不能打开这一课。',
    'No information, please check the courseware permission of your account.',
  ],
  'univeralLink.noData': [
    '這個連結不能打開。',
    '这个链接不能打开。',
    'No information, please check account permissions.',
  ],
  'univeralLink.noSchoolPermission': [
    '「%resourceName%」只供學校自己的學生觀看。',
    '“%resourceName%”只供学校自己的学生观看。',
    'The account does not have permission to view the "%resourceName%" school-based courseware resource.',
  ],
  'univeralLink.userTypeNotMatch': [
    '家長帳號沒有課程。請先切換到孩子的帳號。',
    '家长账号没有课程。请先切换到孩子的账号。',
    'You are using a parent account and there is no course or courseware permission. Please switch to another account first.',
  ],
  'univeralLink.swapKidHomeRemind': [
    '要前往「課程」嗎？',
    '要前往“课程”吗？',
    'Do you want to switch to the "Courses" page?',
  ],
  'univeralLink.swapToParentMode': [
    '這要和家長一起看。現在切換到「親子模式」嗎？',
    '这要和家长一起看。现在切换到“亲子模式”吗？',
    'The "Child-Only Mode" does not support using QRCode to open learning resources, do you want to switch to "Parent-Child Mode"?',
  ],
  'univeralLink.parentalRemind': [
    '請家長先回答一道題。',
    '请家长先回答一道题。',
    '"Parental Identification" is required before switching to "Parent-Child Mode"',
  ],

  // permissions and picked files
  openSetting: ['前往設定', '前往设置', 'Go App Setting'],
  noValidPhotoPath1: [
    '相機沒有傳回相片。請改從相簿選取。',
    '相机没有传回照片。请改从相册选取。',
    'The default camera did not return a valid photo path, please try using the album to select a photo.',
  ],
  noValidPhotoPath2: [
    '這張相片不能使用，請選另一張。',
    '这张照片不能使用，请选另一张。',
    'The selected album did not return a valid photo path, please try using another album.',
  ],
  noValidVideoPath1: [
    '相機沒有傳回影片。請改從相簿選取。',
    '相机没有传回视频。请改从相册选取。',
    'The default camera did not return a valid video path, please try using the video album to select a video.',
  ],
  noValidVideoPath2: [
    '這段影片不能使用，請選另一段。',
    '这段视频不能使用，请选另一段。',
    'The selected video album did not return a valid video path, please try using another video album.',
  ],

  // root view
  disconnected: ['沒有網絡，正在重試…', '没有网络，正在重试…', 'There is no network. Trying again…'],

  // sign-in by the device's owner
  ownerQuestion: ['請驗證你是機主。', '请验证您是机主。', 'Please show that this device is yours.'],
  'touchIdError.ios.LAErrorUserCancel': canceled,
  'touchIdError.android.NOT_SUPPORTED': noCheck,
  'touchIdError.android.NOT_AVAILABLE': notChecked,
  'touchIdError.android.NOT_PRESENT': noCheck,
  'touchIdError.android.NOT_ENROLLED': [
    '請先在裝置的設定中加入指紋或面容。',
    '请先在设备的设置中添加指纹或面容。',
    'Authentication could not start because Biometry Authentication has no enrolled.',
  ],
  'touchIdError.android.AUTHENTICATION_FAILED': notChecked,
  'touchIdError.android.AUTHENTICATION_CANCELED': canceled,
  'touchIdError.android.FINGERPRINT_ERROR_LOCKOUT': tooOften,
  'touchIdError.android.FINGERPRINT_ERROR_LOCKOUT_PERMANENT': tooOften,
  'touchIdError.android.FINGERPRINT_ERROR_TIMEOUT': notChecked,
  'touchIdError.android.FINGERPRINT_ERROR_UNABLE_TO_PROCESS': notChecked,
  'touchIdError.android.FINGERPRINT_ERROR_CANCELED': notChecked,
  'touchIdError.android.FINGERPRINT_ERROR_VENDOR': notChecked,

  // hints of forms, and the advice to turn the device
  screenLocked: [
    '請把裝置直放。',
    '请把设备竖起来。',
    'In order for the function to work properly, Portrait Orientation is recommended.',
  ],
  regEmailTelHint: [
    '以後用這個電郵或手機號碼登入。',
    '以后用这个邮箱或手机号登录。',
    'After registration, the email/mobile phone number entered will be used as "Account Name".',
  ],
  passwordHint: [
    '最好有8個字元或以上，包括大小寫字母、數字和符號，而且不容易被猜中。',
    '最好有8个字符或以上，包括大小写字母、数字和符号，而且不容易被猜中。',
    'It is recommended that you do not set a password that is too simple and easy to guess, ideally 8 characters or more, including alphabetic case, integers and symbols.',
  ],
  firstNameHint: [
    '只用來分辨家庭成員，不必填真實姓名。',
    '只用来分辨家庭成员，不必填真实姓名。',
    "It is used only for distinguishing family members' accounts. No need to enter real name.",
  ],
  bindEmailTelHint: [
    '以後可用這個電郵或手機號碼登入，也可繼續用原來的ZOA帳號。',
    '以后可用这个邮箱或手机号登录，也可继续用原来的ZOA账号。',
    'After completing the "First Login Setup", the email/mobile phone number entered will be used as the "Account Name" in the future and you can continue to use your original ZOA account for login.',
  ],

  // stages of a course
  'courseFilter.inProgress': ['進行中', '进行中', 'In Progress'],
  'courseFilter.finished': ['已完成', '已完成', 'Completed'],
  'courseFilter.coming': ['即將推出', '即将推出', 'Scheduled'],
});

export type AppTexts = typeof appTexts;
