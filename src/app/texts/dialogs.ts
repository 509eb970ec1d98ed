import { screenPack } from './common';

/** Words of the dialogs that belong to no single screen. */
export const dialogTexts = screenPack({
  // parental gate and passcode
  forParentsTitle: ['家長身份驗証', '家长身份验证', 'For parents'],
  forParentsMessage: [
    '請先答這一題。',
    '请先答这道题。',
    'We need to make sure that you are a parent. Please select the correct answer for the following question.',
  ],
  yourBirthYear: [
    '請輸入你的出生年份。我們不會記錄。',
    '请输入您的出生年份。我们不会记录。',
    'Please enter the year you were born. We don’t keep it.',
  ],
  enterPasscode: ['請輸入家長密碼。', '请输入家长密码。', 'Please enter the parents’ passcode.'],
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
  minute: ['分鐘', '分钟', 'min'],
  lessTime: ['減少', '减少', 'Less'],
  moreTime: ['增加', '增加', 'More'],
  startTimer: ['開始計時', '开始计时', 'Start'],
  stopTimer: ['停止計時', '停止计时', 'Stop'],
  referenceLink: ['了解更多', '了解更多', 'Reference Link'],
  timerIsRestarted: ['已重新計時。', '已重新计时。', 'The timer is reset.'],
  timeIsUp: ['我睏了，明天再玩吧！', '我困了，明天再玩吧！', 'I’m sleepy. Let’s play again tomorrow!'],
  unlock: ['家長解鎖', '家长解锁', 'Unlock'],

  // update prompt
  updateTitle: ['有新版本了', '有新版本了', 'New Version Launched'],
  updateMessage1: [
    'PlumGrove %version%已推出，建議現在更新。',
    'PlumGrove %version%已推出，建议现在更新。',
    'PlumGrove %version% is here. We suggest that you update now.',
  ],
  updateMessage2: [
    'PlumGrove %version%已推出。請先更新，才可繼續使用。',
    'PlumGrove %version%已推出。请先更新，才能继续使用。',
    'PlumGrove %version% is here. Please update it to go on.',
  ],
  updateNow: ['從%appStore%更新', '从%appStore%更新', 'Update from %appStore%'],
  downloadNow: ['從PlumGrove網站下載', '从PlumGrove网站下载', 'Download from PLUMGROVE'],
  updateLater: ['稍後', '以后再说', 'Later'],
  currentVersion: ['目前版本：%version%', '当前版本：%version%', 'Your version: %version%'],

  // explanation of the two modes
  skip: ['略過', '跳过', 'Skip'],
  next: ['下一頁', '下一页', 'Next Page'],
});
