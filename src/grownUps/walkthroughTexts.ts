import { pack } from '../app/pack';

/** What the two modes are for, a page at a time. */
export const walkthroughTexts = pack({
  title1: ['放心讓孩子自己看', '放心让孩子自己看', 'Safe when the child is alone'],
  desc1: [
    '孩子獨自使用時，不會走到程式以外，也不會被要求填寫私人資料。',
    '孩子独自使用时，不会走到应用以外，也不会被要求填写私人资料。',
    'Nothing leads a child who is alone out of the app, and nothing asks them for private data.',
  ],
  title2: ['選哪個模式？', '选哪个模式？', 'Which one should I choose?'],
  desc2: [
    '一起觀看、學習和交功課，請選「親子模式」。孩子自己看，請選「兒童模式」。',
    '一起观看、学习和交作业，请选“亲子模式”。孩子自己看，请选“儿童模式”。',
    'To watch, learn and hand in homework with your child, choose “Together with a parent”. Otherwise choose “On my own”.',
  ],
  title3: ['兒童模式：畫面簡單', '儿童模式：画面简单', '“On my own”: easy to use'],
  desc3: [
    '圖畫大、文字少。請把裝置橫放。',
    '图画大、文字少。请把设备横放。',
    'Large pictures and few words. Hold the device sideways.',
  ],
  title4: ['兒童模式：每日時間', '儿童模式：每日时间', '“On my own”: time each day'],
  desc4: [
    '你可以設定孩子每日看多久，並隨時更改。',
    '您可以设置孩子每天看多久，并随时修改。',
    'You can set how long your child may watch each day, and change it at any time.',
  ],
  title5: ['兒童模式：影片和遊戲', '儿童模式：视频和游戏', '“On my own”: videos and games'],
  desc5: [
    '詞彙、練習、圖書和探索活動，請和孩子在親子模式一起做。',
    '词汇、练习、图书和探索活动，请和孩子在亲子模式一起做。',
    'The child mode offers only the videos and the interactive games. Vocabulary, pictures, sounds, documents, thinking questions, quizzes, exercises, exploration activities and exploring fun are there in the parent-child mode.',
  ],
  title6: ['家長身份驗証', '家长身份验证', 'A question for parents'],
  desc6: [
    '回到親子模式前，要答對一道數學題。你也可以改用自己的家長密碼。',
    '回到亲子模式前，要答对一道数学题。您也可以改用自己的家长密码。',
    'A sum guards the way back. You can choose a passcode of your own in its place.',
  ],
  title7: ['怎樣切換模式？', '怎样切换模式？', 'How do I switch?'],
  desc7: [
    '在「設定」選「兒童模式」。要回來，在「家長選單」選「親子模式」。',
    '在“设置”里选“儿童模式”。要回来，在“家长菜单”选“亲子模式”。',
    'Choose “On my own” in the settings. The way back is “Together with a parent” in the parents’ menu.',
  ],
});
