import { pack } from '../app/pack';

/** What is said of a newer version. */
export const updateTexts = pack({
  updateTitle: ['新版本推出', '新版本推出', 'New Version Launched'],
  dearUser: ['親愛的用戶', '亲爱的用户', 'Dear user'],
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
  downloadNow: ['從PLUMGROVE下載', '从PLUMGROVE下载', 'Download from PLUMGROVE'],
  updateLater: ['請稍後提示我', '请稍后提醒我', 'Please remind me later'],
  currentVersion: ['目前版本是v.%version%', '目前版本是v.%version%', 'Current Version is v.%version%'],
});
