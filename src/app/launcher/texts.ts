import { screenPack } from '../texts/common';

export const launcherTexts = screenPack({
  comingSoon: [
    '這一課還未推出，請稍後再來。',
    '这一课还没有推出，请稍后再来。',
    'This lesson isn’t out yet. Please come back later.',
  ],
  notYetSupported: [
    '這個內容不能在程式中打開。',
    '这个内容不能在应用中打开。',
    'This can’t be opened in the app.',
  ],
});
