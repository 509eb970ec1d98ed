import { screenPack } from './common';

/** Words of the dialogs that belong to no single screen. */
export const dialogTexts = screenPack({
  // parental gate and passcode
  forParentsTitle: ['家長身份驗証', '家长身份验证', 'Parental Identification'],
  forParentsMessage: [
    '請先答這一題。',
    '请先答这道题。',
    'We need to make sure that you are a parent. Please select the correct answer for the following question.',
  ],
  yourBirthYear: [
    '請輸入你的出生年份。\n（本程式及後台系統不會記錄此資料。）',
    '请输入您的出生年份。\n（本程序及后台系统不会记录此资料。）',
    'Please enter your year of birth.\n(This application and the backend system will not record this information.)',
  ],
  enterPasscode: ['請輸入「家長密碼」。', '请输入“家长密码”。', 'Please enter the "Parental Passcode".'],
  forgotPasscode: ['忘記了密碼？', '忘记密码了？', 'If you forget the Parental Passcode, you may:'],
  emptyPasscode: ['改用數學題', '改用数学题', 'Use Mathematics Identification'],
  yourPasscodeOr: ['或', '或', 'or'],
  passcodeHints: ['看提示', '看提示', 'Get Passcode Hints'],
  yourPasscodeIs: ['密碼提示：%passcode%', '密码提示：%passcode%', 'Your passcode is %passcode%.'],
  setupPasscode: ['家長密碼', '家长密码', 'Parental Passcode Setup'],
  setupPasscode1: ['請選4個數字', '请选4个数字', 'Please setup a 4-digits Passcode'],
  setupPasscode2: ['請再輸入一次', '请再输入一次', 'Please re-enter the 4-digits Passcode'],
  incorrectPasscode2: [
    '兩次輸入的密碼不同。',
    '两次输入的密码不同。',
    'The passcode re-entered is incorrect.',
  ],
  incorrectAnswer: ['答案錯誤，請重新輸入', '答案错误，请重新输入', 'Incorrect, please re-enter'],
  tooManyAnswers: [
    '答錯了幾次，請等一等再試。',
    '答错了几次，请等一等再试。',
    'A few answers were wrong. You can try again soon.',
  ],
  clear: ['清除', '清除', 'Clear'],

  // play time
  setupTimer: ['每日時間', '每日时间', 'Watching Timer Setup'],
  appWillBeLocked: [
    '時間一到，畫面便會鎖上。孩子想繼續的話，家長可以延長。',
    '时间一到，屏幕就会锁定。孩子想继续的话，家长可以延长。',
    'When the time is up, the program screen will be automatically locked. If the child want to continue, parents need to make a continuation setting.',
  ],
  minute: ['分鐘', '分钟', 'mins'],
  lessTime: ['減少', '减少', 'Less'],
  moreTime: ['增加', '增加', 'More'],
  startTimer: ['開始計時', '开始计时', 'Start Timer'],
  stopTimer: ['停止計時', '停止计时', 'Stop Timer'],
  referenceLink: ['了解更多', '了解更多', 'Reference Link'],
  timerIsRestarted: ['已重新計時。', '已重新计时。', 'The timer is reset.'],
  timeIsUp: ['我睏了，明天再玩吧！', '我困了，明天再玩吧！', 'I’m sleepy. Let’s play again tomorrow!'],
  unlock: ['家長解鎖', '家长解锁', 'Unlock'],

  // update prompt
  updateTitle: ['有新版本了', '有新版本了', 'New Version Launched'],
  updateMessage1: [
    'PLUMGROVE v.%version%新版本已於%appStore%推出。為確保你擁有最新及最穩定的功能，建議先行更新。',
    'PLUMGROVE v.%version%新版本已在%appStore%推出。为确保您拥有最新及最稳定的功能，建议先更新。',
    'The new version of PLUMGROVE v.%version% is now available in the %appStore%. To ensure that you have the latest and most stable program features, it is recommended to update it first.',
  ],
  updateMessage2: [
    'PLUMGROVE v.%version%新版本已於%appStore%推出。由於這是重要更新，請先更新程式。',
    'PLUMGROVE v.%version%新版本已在%appStore%推出。由于这是重要更新，请先更新程序。',
    'The new version of PLUMGROVE v.%version% is now available in the %appStore%. As it is an important update, please update it first.',
  ],
  updateNow: ['從%appStore%更新', '从%appStore%更新', 'Update from %appStore%'],
  downloadNow: ['從PlumGrove網站下載', '从PlumGrove网站下载', 'Download from PLUMGROVE'],
  updateLater: ['請稍後提示我', '请稍后提醒我', 'Please remind me later'],
  currentVersion: ['目前版本是v.%version%', '目前版本是v.%version%', 'Current Version is v.%version%'],

  // explanation of the two modes
  skip: ['略過', '跳过', 'Skip'],
  next: ['下一頁', '下一页', 'Next Page'],
});
