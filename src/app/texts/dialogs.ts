import { screenPack } from './common';

/** Words of the dialogs that belong to no single screen. */
export const dialogTexts = screenPack({
  // parental gate and passcode
  forParentsTitle: ['請家長回答', '请家长回答', 'For parents'],
  forParentsMessage: ['請先答這一題。', '请先答这道题。', 'Please solve this first.'],
  yourBirthYear: [
    '請輸入你的出生年份。我們不會記錄。',
    '请输入您的出生年份。我们不会记录。',
    'Please enter the year you were born. We don’t keep it.',
  ],
  enterPasscode: ['請輸入家長密碼。', '请输入家长密码。', 'Please enter the parents’ passcode.'],
  forgotPasscode: ['忘記了密碼？', '忘记密码了？', 'Forgotten the passcode?'],
  emptyPasscode: ['改用數學題', '改用数学题', 'Use a sum instead'],
  yourPasscodeOr: ['或', '或', 'or'],
  passcodeHints: ['看提示', '看提示', 'Show a hint'],
  yourPasscodeIs: ['密碼提示：%passcode%', '密码提示：%passcode%', 'Hint: %passcode%'],
  setupPasscode: ['家長密碼', '家长密码', 'Parents’ passcode'],
  setupPasscode1: ['請選4個數字', '请选4个数字', 'Please choose 4 digits'],
  setupPasscode2: ['請再輸入一次', '请再输入一次', 'Please enter them again'],
  incorrectPasscode2: ['兩次輸入的密碼不同。', '两次输入的密码不同。', 'The two passcodes are not the same.'],
  incorrectAnswer: ['答錯了，請再試一次', '答错了，请再试一次', 'That’s not right. Please try again'],
  tooManyAnswers: [
    '答錯了幾次，請等一等再試。',
    '答错了几次，请等一等再试。',
    'A few answers were wrong. You can try again soon.',
  ],
  clear: ['清除', '清除', 'Clear'],

  // play time
  setupTimer: ['每日時間', '每日时间', 'Time each day'],
  appWillBeLocked: [
    '時間一到，畫面便會鎖上。孩子想繼續的話，家長可以延長。',
    '时间一到，屏幕就会锁定。孩子想继续的话，家长可以延长。',
    'When the time is up, the app locks. A parent can then give more.',
  ],
  minute: ['分鐘', '分钟', 'min'],
  lessTime: ['減少', '减少', 'Less'],
  moreTime: ['增加', '增加', 'More'],
  startTimer: ['開始計時', '开始计时', 'Start'],
  stopTimer: ['停止計時', '停止计时', 'Stop'],
  referenceLink: ['了解更多', '了解更多', 'Read more'],
  timerIsRestarted: ['已重新計時。', '已重新计时。', 'The timer has started again.'],
  timeIsUp: ['我睏了，明天再玩吧！', '我困了，明天再玩吧！', 'I’m sleepy. Let’s play again tomorrow!'],
  unlock: ['家長解鎖', '家长解锁', 'Parent unlock'],

  // update prompt
  updateTitle: ['有新版本了', '有新版本了', 'A new version is out'],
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
  downloadNow: ['從PlumGrove網站下載', '从PlumGrove网站下载', 'Download from our website'],
  updateLater: ['稍後', '以后再说', 'Later'],
  currentVersion: ['目前版本：%version%', '当前版本：%version%', 'Your version: %version%'],

  // explanation of the two modes
  skip: ['略過', '跳过', 'Skip'],
  next: ['下一頁', '下一页', 'Next'],
});
