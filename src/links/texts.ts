import { screenPack } from '../app/texts/common';

export const linkTexts = screenPack({
  opensLater: [
    '完成這裏的步驟後，連結便會打開。',
    '完成这里的步骤后，链接就会打开。',
    'The link opens when you have finished here.',
  ],
  aboutLesson: ['關於這一課', '关于这一课', 'About this lesson'],

  addToFamily: [
    '是否把這個帳號加入你已登入的家庭？',
    '是否把这个帐号加入你已登入的家庭？',
    'Do you want to add this account to the family you logon?',
  ],
  registerWith: [
    '是否使用這個ZOA帳號註冊新的家庭？',
    '是否使用这个ZOA帐号注册新的家庭？',
    'Do you want to use this ZOA Account to register a new family?',
  ],
  noInvitations: [
    '這裏不能接受其他家庭的邀請。一切維持不變。',
    '这里不能接受其他家庭的邀请。一切保持不变。',
    'Invitations from other families can’t be accepted here. Nothing has changed.',
  ],
  linkEnded: [
    '這個連結已經失效，請索取新的連結。',
    '这个链接已经失效，请索取新的链接。',
    'This link is no longer valid. Please ask for a new one.',
  ],
});
