import { screenPack } from './common';

/** Words of the dialogs that belong to no single screen. */
export const dialogTexts = screenPack({
  // parental gate and passcode
  forParentsTitle: ['家長身份驗証', '家长身份验证', 'Parental Identification'],
  forParentsMessage: [
    '我們需要確認你是家長，請回答以下問題。',
    '我们需要确认您是家长，请回答以下问题。',
    'We need to make sure that you are a parent. Please select the correct answer for the following question.',
  ],
  yourBirthYear: [
    '請輸入你的出生年份。\n（本程式及後台系統不會記錄此資料。）',
    '请输入您的出生年份。\n（本程序及后台系统不会记录此资料。）',
    'Please enter your year of birth.\n(This application and the backend system will not record this information.)',
  ],
  enterPasscode: ['請輸入「家長密碼」。', '请输入「家长密码」。', 'Please enter the "Parental Passcode".'],
  forgotPasscode: [
    '如忘記家長密碼，你可以：',
    '如忘记家长密码，您可以：',
    'If you forget the Parental Passcode, you may:',
  ],
  emptyPasscode: ['改用數學題驗証', '改用数学题验证', 'Use Mathematics Identification'],
  yourPasscodeOr: [' 或 ', ' 或 ', ' or '],
  passcodeHints: ['取得密碼提示', '获取密码提示', 'Get Passcode Hints'],
  yourPasscodeIs: ['你的密碼是%passcode%。', '您的密码是%passcode%。', 'Your passcode is %passcode%.'],
  setupPasscode: ['設定家長密碼', '设置家长密码', 'Parental Passcode Setup'],
  setupPasscode1: ['請設定4位數字密碼', '请设置4位数字密码', 'Please setup a 4-digits Passcode'],
  setupPasscode2: ['請再次輸入4位數字密碼', '请再次输入4位数字密码', 'Please re-enter the 4-digits Passcode'],
  incorrectPasscode2: [
    '再次輸入的密碼不正確。',
    '再次输入的密码不正确。',
    'The passcode re-entered is incorrect.',
  ],
  incorrectAnswer: ['答案錯誤，請重新輸入', '答案错误，请重新输入', 'Incorrect, please re-enter'],
  tooManyAnswers: [
    '答錯了幾次，請等一等再試。',
    '答错了几次，请等一等再试。',
    'A few answers were wrong. You can try again soon.',
  ],
  clear: ['清除', '清除', 'Clear'],

  // the way to the parents’ side
  unlockTitle: ['家長身份驗証', '家长身份验证', 'Parental Verification'],
  unlockStr: ['解答以下題目解鎖畫面', '解答以下题目解锁画面', 'Answer the question to unlock the screen'],
  firstTitle: ['首次家長身份驗証', '首次家长身份验证', 'Parental Verification'],
  birthYear: ['請輸入家長的出生年份', '请输入家长的出生年份', 'Your birth year, please'],
  notKept: ['(系統不會記存您的年齡資料)', '(系统不会记存您的年龄资料)', '(System won’t save the age info)'],
  unlikelyAge: [
    '不符合家長的合理年齡，請重新輸入',
    '不符合家长的合理年龄，请重新输入',
    'The age doesn’t seem appropriate for a parent. Please re-enter',
  ],
  submit: ['提交', '提交', 'Submit'],
  newQuestion: ['換一題', '换一题', 'New question'],
  erase: ['刪除', '删除', 'Delete'],

  // play time
  setupTimer: ['設定觀看時間', '设置观看时间', 'Watching Timer Setup'],
  appWillBeLocked: [
    '時間到後，程式畫面會自動鎖上。如小朋友想繼續，需由家長設定延長。',
    '时间到后，程序画面会自动锁定。如小朋友想继续，需由家长设置延长。',
    'When the time is up, the program screen will be automatically locked. If the child wants to continue, parents need to make a continuation setting.',
  ],
  minute: ['分鐘', '分钟', 'mins'],
  lessTime: ['減少', '减少', 'Less'],
  moreTime: ['增加', '增加', 'More'],
  startTimer: ['開始計時', '开始计时', 'Start Timer'],
  stopTimer: ['停止計時', '停止计时', 'Stop Timer'],
  referenceLink: ['參考連結', '参考链接', 'Reference Link'],
  timerIsRestarted: ['計時器已重設。', '计时器已重置。', 'The timer is reset.'],
  timeIsUp: ['我睏了，明天再玩吧！', '我困了，明天再玩吧！', 'I’m sleepy. Let’s play again tomorrow!'],
  /** Below it, for whoever reads along. */
  askForMore: [
    '小朋友，觀看時間到了。如想繼續，請爸爸媽媽幫你延長時間吧。',
    '小朋友，观看时间到了。如果想继续，请爸爸妈妈帮你延长时间吧。',
    'Hello kid, the watching time is up. If you want to continue, please ask your parents to extend the watching time for you.',
  ],
  unlock: ['解鎖', '解锁', 'Unlock'],

  // explanation of the two modes
  skip: ['略過', '跳过', 'Skip'],
  next: ['下一頁', '下一页', 'Next Page'],
});
