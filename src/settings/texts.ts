/*
 * Holds the wording of several screens in one table, which `screenPack` turns into a pack that is
 * looked up by key. Each entry written out here gives the same text in traditional Chinese,
 * simplified Chinese and English; that order decides which language a reader sees, so a swapped
 * pair shows the wrong one. A name between percent signs is a place for a value: with 20 for
 * `minutes`, "%minutes% min" reads "20 min". Such a name has to be spelled alike in all three
 * texts and by the caller. `accounts` is borrowed from `areaTexts`, so a change there shows here
 * too.
 */
import { areaTexts } from '../app/texts/areas';
import { screenPack } from '../app/texts/common';

/** Words of the settings, the agreements, the support and the browser inside the app. */
export const settingTexts = screenPack({
  // settings
  family: ['家庭', '家庭', 'Family'],
  device: ['這部裝置', '这部装置', 'This device'],
  help: ['幫助', '帮助', 'Help'],
  accounts: areaTexts.account,
  language: ['程式界面語言', '程式界面语言', 'Interface Language'],
  region: ['所屬國家或地區', '所属国家或地区', 'Country/Region'],
  regionSignsOut: [
    '每個地區有自己的課程和帳號。更改後需要重新登入，現在更改嗎？',
    '每个地区有自己的课程和帐号。更改后需要重新登录，现在更改吗？',
    'Each region has its own courses and accounts, so you will sign in again. Change now?',
  ],
  // The child's home sends parents here by this name.
  childMode: ['界面模式', '界面模式', 'Interface Mode'],
  childModeHint: ['切換到「兒童模式」', '切换到「儿童模式」', 'Swap to "Child-Only Mode"'],
  passcode: ['家長密碼', '家长密码', 'Parental Passcode'],
  passcodeOn: ['代替數學題', '代替数学题', 'Asked for in place of the sum'],
  passcodeOff: ['未設定', '未设置', 'Not set'],
  dailyTime: ['時限設置', '时限设置', 'Time Setting'],
  dailyMinutes: [
    '孩子每日可自己看%minutes%分鐘',
    '孩子每天可自己看%minutes%分钟',
    'A child alone: %minutes% min a day',
  ],
  minutes: ['%minutes%分鐘', '%minutes%分钟', '%minutes% min'],
  noDailyTime: ['不限時', '不限时', 'No limit'],
  messages: ['推送訊息', '推送讯息', 'Push Notification'],
  messagesOnPhones: [
    '這裏收不到訊息。請使用手機或平板電腦的程式。',
    '这里收不到讯息。请使用手机或平板电脑的应用。',
    'No messages come here. Please use the app on a phone or tablet.',
  ],
  ownerCheck: ['機主驗証', '机主验证', 'Owner check'],
  ownerCheckHint: ['打開程式時驗証', '打开应用时验证', 'When the app opens'],
  ownerCheckOnPhones: [
    '這裏不能驗証機主。請使用手機或平板電腦的程式。',
    '这里不能验证机主。请使用手机或平板电脑的应用。',
    'No owner can be checked here. Please use the app on a phone or tablet.',
  ],
  noOwnerCheck: [
    '請先在這部裝置的設定中設定密碼、指紋或面容。',
    '请先在这部装置的设置中设置密码、指纹或面容。',
    'Please set up a passcode, a fingerprint or face recognition in the settings of this device first.',
  ],
  recordings: ['錄音', '录音', 'Recordings'],
  cache: ['清理空間', '清理空间', 'Free up space'],
  megabytes: ['%size% MB', '%size% MB', '%size% MB'],
  clearQuestion: [
    '要刪除已下載的影片、聲音和圖片嗎？可騰出%size% MB。需要時會再下載，錄音會保留。',
    '要删除已下载的视频、声音和图片吗？可腾出%size% MB。需要时会再下载，录音会保留。',
    'Delete downloaded videos, sounds and pictures? This frees %size% MB. They come again when needed; recordings stay.',
  ],
  clear: ['刪除', '删除', 'Delete'],
  cleared: ['已騰出空間', '已腾出空间', 'There is more space now'],
  nothingToClear: ['沒有可以刪除的檔案。', '没有可以删除的文件。', 'There is nothing to delete.'],
  support: ['支援', '支援', 'Support'],
  agreements: ['條款與私隱', '条款与隐私', 'Terms and privacy'],
  version: ['版本', '版本', 'Version'],
  newerVersion: ['有新版本 %version%', '有新版本 %version%', '%version% is out'],

  // agreements
  accept: ['我已閱讀並同意', '我已阅读并同意', 'I have read and accept'],
  newsWelcome: ['好，請告訴我', '好，请告诉我', 'Yes, please tell me'],
  noNews: ['不用了，謝謝', '不用了，谢谢', 'No, thank you'],
  signOut: ['登出', '登出', 'Logout'],
  dontAccept: ['不同意，登出', '不同意，登出', 'I don’t agree: logout'],

  // support
  call: ['致電我們', '致电我们', 'Call us'],
  write: ['寫電郵給我們', '写电邮给我们', 'Write to us'],
  copy: ['複製', '复制', 'Copy'],
  whatAbout: ['關於甚麼？', '关于什么？', 'What is it about?'],
  mailNamesDevice: [
    '電郵會附上你的裝置資料，幫我們更快找到原因。',
    '电邮会附上你的装置资料，帮我们更快找到原因。',
    'The mail names your device, so that we find the cause sooner.',
  ],
  mailNamesAccount: [
    '電郵會附上你的帳號和裝置資料，幫我們更快找到原因。',
    '电邮会附上你的帐号和装置资料，帮我们更快找到原因。',
    'The mail names your account and device, so that we find the cause sooner.',
  ],

  // pages
  webPage: ['網頁', '网页', 'Web page'],
  notAPage: ['這個連結不是網頁。', '这个链接不是网页。', 'This link is not a web page.'],
  previousPage: ['上一頁', '上一页', 'Previous page'],
  nextPage: ['下一頁', '下一页', 'Next page'],
  reload: ['重新載入', '重新加载', 'Reload'],
  openTab: ['在新分頁打開', '在新标签页打开', 'Open in a tab'],
});
/**
 * Taken from the table itself, so there is no second list of keys to keep in step. Whoever renames
 * or removes a key has to follow its uses. Some keys describe two states of one thing, such as
 * `passcodeOn` and `passcodeOff`, or `mailNamesDevice` and `mailNamesAccount`, and are best
 * changed together.
 */
export type SettingText = keyof typeof settingTexts;
