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
  setRegionLang: ['正在準備…', '正在准备…', 'Getting ready…'],
  getAsyncStorage: ['正在確認登入…', '正在确认登录…', 'Checking who is signed in…'],
  getSharedGroupPreferences: [
    '正在查看ZOA Family的登入…',
    '正在查看ZOA Family的登录…',
    'Looking for a sign-in in ZOA Family…',
  ],
  translateToken: ['正在登入…', '正在登录…', 'Signing in…'],
  getUser: ['正在載入最新資料…', '正在加载最新资料…', 'Fetching what is new…'],
  setAsyncStorage: ['快好了…', '马上就好…', 'Nearly there…'],

  // push messages and the companion app
  cannotGetToken: [
    '這部裝置暫時收不到PlumGrove的訊息。下次打開程式時會再試。',
    '这台设备暂时收不到PlumGrove的消息。下次打开应用时会再试。',
    'Messages from PlumGrove can’t reach this device yet. The app tries again when you next open it.',
  ],
  oldIOSNoNotification: [
    '這部裝置的系統太舊，收不到PlumGrove的訊息。',
    '这台设备的系统太旧，收不到PlumGrove的消息。',
    'The system of this device is too old for messages from PlumGrove.',
  ],
  pushNotification: ['訊息', '消息', 'Message'],
  emptyNotification: ['你有一則新訊息。', '您有一条新消息。', 'You have a new message.'],
  targetReceiver: ['給：', '发给：', 'For: '],
  'openStuff.course': ['打開課程', '打开课程', 'Open the course'],
  'openStuff.resource': ['打開這一課', '打开这一课', 'Open the lesson'],
  'openStuff.courseresource': ['打開任務', '打开任务', 'Open the task'],
  'openStuff.meeting': ['打開實時課堂', '打开直播课', 'Open the live lessons'],
  swapAccountRequired: [
    '這則訊息是給「%name%」的。要切換到這個帳號嗎？',
    '这条消息是发给“%name%”的。要切换到这个账号吗？',
    'This message is for “%name%”. Switch to that account?',
  ],
  doYouSwapAccount: [
    '要以「%userName%」的帳號登入嗎？',
    '要用“%userName%”的账号登录吗？',
    'Sign in as “%userName%”?',
  ],
  alreadySync: [
    '兩個程式已登入同一帳號。',
    '两个应用已登录同一账号。',
    'Both apps are signed in with the same account already.',
  ],
  replyCounterApp: ['正在核對帳號…', '正在核对账号…', 'Checking the account…'],
  noZOAFamilyLogin: [
    'ZOA Family還未登入PlumGrove。請先在這裏登入。',
    'ZOA Family还没有登录PlumGrove。请先在这里登录。',
    'ZOA Family isn’t signed in to PlumGrove yet. Please sign in here first.',
  ],
  doYouAuthorize: [
    '要讓ZOA Family以「%userName%（%userAccPassport%）」登入嗎？',
    '要让ZOA Family用“%userName%（%userAccPassport%）”登录吗？',
    'Let ZOA Family sign in as “%userName% (%userAccPassport%)”?',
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
    'Are you outside mainland China? Then videos play better from the international server. Switch to it?',
  ],

  // content links and scanned codes
  'univeralLink.noCourseData': [
    '這個帳號不能打開這個課程。',
    '这个账号不能打开这个课程。',
    'This account can’t open that course.',
  ],
  'univeralLink.noResourceData': [
    '這個帳號不能打開這一課。',
    '这个账号不能打开这一课。',
    'This account can’t open that lesson.',
  ],
  'univeralLink.noData': ['這個連結不能打開。', '这个链接不能打开。', 'This link can’t be opened.'],
  'univeralLink.noSchoolPermission': [
    '「%resourceName%」只供學校自己的學生觀看。',
    '“%resourceName%”只供学校自己的学生观看。',
    '“%resourceName%” is only for the children of its school.',
  ],
  'univeralLink.userTypeNotMatch': [
    '家長帳號沒有課程。請先切換到孩子的帳號。',
    '家长账号没有课程。请先切换到孩子的账号。',
    'Courses open in a child’s account. Please switch to it first.',
  ],
  'univeralLink.swapKidHomeRemind': ['要前往「課程」嗎？', '要前往“课程”吗？', 'Go to the courses?'],
  'univeralLink.swapToParentMode': [
    '這要和家長一起看。現在切換到「親子模式」嗎？',
    '这要和家长一起看。现在切换到“亲子模式”吗？',
    'A parent is needed for this. Switch to “Together with a parent” now?',
  ],
  'univeralLink.parentalRemind': [
    '請家長先回答一道題。',
    '请家长先回答一道题。',
    'First a question for a parent.',
  ],

  // permissions and picked files
  openSetting: ['前往設定', '前往设置', 'Open the settings'],
  noValidPhotoPath1: [
    '相機沒有傳回相片。請改從相簿選取。',
    '相机没有传回照片。请改从相册选取。',
    'No photo came from the camera. Please choose one from your photos.',
  ],
  noValidPhotoPath2: [
    '這張相片不能使用，請選另一張。',
    '这张照片不能使用，请选另一张。',
    'This photo can’t be used. Please choose another one.',
  ],
  noValidVideoPath1: [
    '相機沒有傳回影片。請改從相簿選取。',
    '相机没有传回视频。请改从相册选取。',
    'No video came from the camera. Please choose one from your photos.',
  ],
  noValidVideoPath2: [
    '這段影片不能使用，請選另一段。',
    '这段视频不能使用，请选另一段。',
    'This video can’t be used. Please choose another one.',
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
    'Please add a fingerprint or a face in the device’s settings first.',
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
  screenLocked: ['請把裝置直放。', '请把设备竖起来。', 'Please hold the device upright.'],
  regEmailTelHint: [
    '以後用這個電郵或手機號碼登入。',
    '以后用这个邮箱或手机号登录。',
    'You will sign in with this email address or mobile number.',
  ],
  passwordHint: [
    '最好有8個字元或以上，包括大小寫字母、數字和符號，而且不容易被猜中。',
    '最好有8个字符或以上，包括大小写字母、数字和符号，而且不容易被猜中。',
    'Best with 8 characters or more: capital and small letters, digits and symbols, and hard to guess.',
  ],
  firstNameHint: [
    '只用來分辨家庭成員，不必填真實姓名。',
    '只用来分辨家庭成员，不必填真实姓名。',
    'It only tells the members of your family apart. It needn’t be a real name.',
  ],
  bindEmailTelHint: [
    '以後可用這個電郵或手機號碼登入，也可繼續用原來的ZOA帳號。',
    '以后可用这个邮箱或手机号登录，也可继续用原来的ZOA账号。',
    'You can sign in with this email address or mobile number, or with the ZOA account as before.',
  ],

  // stages of a course
  'courseFilter.inProgress': ['進行中', '进行中', 'In progress'],
  'courseFilter.finished': ['已完成', '已完成', 'Completed'],
  'courseFilter.coming': ['即將推出', '即将推出', 'Coming soon'],
});

export type AppTexts = typeof appTexts;
