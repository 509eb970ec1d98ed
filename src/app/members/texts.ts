import { screenPack } from '../texts/common';

/** What the change to another member of the family says. */
export const memberTexts = screenPack({
  members: ['切換家庭成員', '切换家庭成员', 'Change family member'],
  tokenExpired: [
    '安全編碼已更改，請重新登入。',
    '安全编码已更改，请重新登入。',
    'The access token is expired. Please login again.',
  ],
  localDataError: [
    '程式需要重整數據，請重新登入。',
    '程式需要重整数据，请重新登入。',
    'The app need to rebuild the local data. Please login again.',
  ],
});
