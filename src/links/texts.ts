import { screenPack } from '../app/texts/common';

export const linkTexts = screenPack({
  opensLater: [
    '完成這裏的步驟後，連結便會打開。',
    '完成这里的步骤后，链接就会打开。',
    'The link opens when you have finished here.',
  ],
  aboutLesson: ['關於這一課', '关于这一课', 'About this lesson'],

  addToFamily: [
    '要把這個帳號加入你的家庭嗎？',
    '要把这个账号加入您的家庭吗？',
    'Add this account to your family?',
  ],
  registerWith: [
    '要用這個帳號註冊新的家庭嗎？',
    '要用这个账号注册新的家庭吗？',
    'Register a new family with this account?',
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
