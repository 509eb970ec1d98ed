import { pack } from '../app/pack';

/** What the two modes are for, a page at a time. */
export const walkthroughTexts = pack({
  title1: ['照顧小朋友的新措施', '照顾小朋友的新措施', 'New Measures to take care of the kids'],
  desc1: [
    '孩子獨自使用時，不會走到程式以外，也不會被要求填寫私人資料。',
    '孩子独自使用时，不会走到应用以外，也不会被要求填写私人资料。',
    'Nothing leads a child who is alone out of the app, and nothing asks them for private data.',
  ],
  title2: ['應該如何選擇模式？', '应该如何选择模式？', 'How should I choose a proper mode?'],
  desc2: [
    '家長陪伴小朋友一起觀看、學習及交功課時，請選「親子模式」；小朋友獨自觀看和學習時，請選「兒童模式」。',
    '家长陪伴小朋友一起观看、学习和交功课时，请选「亲子模式」；小朋友独自观看和学习时，请选「儿童模式」。',
    'To watch, learn and hand in homework with your child, choose "Parent-Child Mode". When your child watches and learns alone, choose "Child-Only Mode".',
  ],
  title3: [
    '兒童模式特點（一）橫向界面',
    '儿童模式特点（一）横向界面',
    'Child Mode Feature (I) - Landscape Interface',
  ],
  desc3: [
    '圖畫大、文字少。請把裝置橫放。',
    '图画大、文字少。请把装置横放。',
    'Large pictures and few words. Hold the device sideways.',
  ],
  title4: [
    '兒童模式特點（二）時間限制',
    '儿童模式特点（二）时间限制',
    'Child Mode Feature (II) - Time Limit Setting',
  ],
  desc4: [
    '你可以設定孩子每日看多久，並隨時更改。',
    '您可以设置孩子每天看多久，并随时修改。',
    'You can set how long your child may watch each day, and change it at any time.',
  ],
  title5: [
    '兒童模式特點（三）影片及遊戲',
    '儿童模式特点（三）视频及游戏',
    'Child Mode Features (III) - Video and Games',
  ],
  desc5: [
    '兒童模式只提供影片及互動遊戲。詞彙、圖片、聲音、文件、思考題、小測驗、練習、探索活動及探索樂趣，請在親子模式使用。',
    '儿童模式只提供视频及互动游戏。词汇、图片、声音、文件、思考题、小测验、练习、探索活动及探索乐趣，请在亲子模式使用。',
    'The child mode offers only the videos and the interactive games. Vocabulary, pictures, sounds, documents, thinking questions, quizzes, exercises, exploration activities and exploring fun are there in the parent-child mode.',
  ],
  title6: ['家長身份驗証', '家长身份验证', 'Parental Identification'],
  desc6: [
    '進入親子模式前，需要通過「家長身份驗証」，即回答一道算術題。家長亦可改為設定一個家長密碼（並非登入密碼）。',
    '进入亲子模式前，需要通过「家长身份验证」，即回答一道算术题。家长也可改为设置一个家长密码（并非登录密码）。',
    'The parental identification, an arithmetic question, comes before the parent-child mode. In its place parents may set a parental passcode, which is not the login password.',
  ],
  title7: ['如何切換界面模式？', '如何切换界面模式？', 'How to switch interface mode?'],
  desc7: [
    '在「程式設置」的「界面模式」中切換。由兒童模式返回親子模式時，需要通過家長身份驗証。',
    '在「程式设置」的「界面模式」中切换。由儿童模式返回亲子模式时，需要通过家长身份验证。',
    'Switch it under "Settings" -> "Interface Mode". Going from the child mode to the parent-child mode needs the parental identification.',
  ],
});
