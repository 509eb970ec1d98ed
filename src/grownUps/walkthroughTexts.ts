import { pack } from '../app/pack';
import { device } from '../platform/device';

const rating =
  device.os === 'ios'
    ? (['適合3歲以上人士', '适合3岁以上人士', 'people over 3 years old'] as const)
    : (['適合所有年齡', '适合所有年龄', 'all ages'] as const);

/** What the two modes are for, a page at a time. */
export const walkthroughTexts = pack({
  title1: ['照顧小朋友的新措施', '照顾小朋友的新措施', 'New Measures to take care of the kids'],
  desc1: [
    `PlumGrove在%appStore%被評為${rating[0]}的教育程式。為免小朋友獨自使用時接觸到程式以外的不合適內容，或透露私人資料，我們加入了「界面模式選擇」。`,
    `PlumGrove在%appStore%被评为${rating[1]}的教育应用。为避免小朋友独自使用时接触到应用以外的不合适内容，或透露私人资料，我们加入了“界面模式选择”。`,
    `PlumGrove is rated in the %appStore% as an educational app for ${rating[2]}. To keep children who use it alone away from unsuitable content outside the app, and from giving away private data, we bring in the "Interface Mode Selection".`,
  ],
  title2: ['應該如何選擇模式？', '应该如何选择模式？', 'How should I choose a proper mode?'],
  desc2: [
    '家長陪伴小朋友一起觀看、學習及交功課時，請選「親子模式」；小朋友獨自觀看和學習時，請選「小孩模式」。',
    '家长陪伴小朋友一起观看、学习和交作业时，请选“亲子模式”；小朋友独自观看和学习时，请选“儿童模式”。',
    'Choose the parent-child mode when you watch, learn and hand in homework together with your child. Choose the child mode when your child watches and learns alone.',
  ],
  title3: [
    '小孩模式特點（一）橫向界面',
    '儿童模式特点（一）横向界面',
    'Child Mode Feature (I) - Landscape Interface',
  ],
  desc3: [
    '小孩模式的界面簡單易用，所有畫面均為橫向。',
    '儿童模式的界面简单易用，所有画面均为横向。',
    'The interface for children is simple, and every view of it is in landscape.',
  ],
  title4: [
    '小孩模式特點（二）時間限制',
    '儿童模式特点（二）时间限制',
    'Child Mode Feature (II) - Time Limit Setting',
  ],
  desc4: [
    '家長可以設定每天的觀看時間，並隨時更改。',
    '家长可以设置每天的观看时间，并随时更改。',
    'Parents can set how long a child may watch each day, and change it at any time.',
  ],
  title5: [
    '小孩模式特點（三）影片及遊戲',
    '儿童模式特点（三）视频及游戏',
    'Child Mode Features (III) - Video and Games',
  ],
  desc5: [
    '小孩模式只提供影片及互動遊戲。詞彙、圖片、聲音、文件、思考題、小測驗、練習、探索活動及探索樂趣，請在親子模式使用。',
    '儿童模式只提供视频及互动游戏。词汇、图片、声音、文件、思考题、小测验、练习、探索活动及探索乐趣，请在亲子模式使用。',
    'The child mode offers only the videos and the interactive games. Vocabulary, pictures, sounds, documents, thinking questions, quizzes, exercises, exploration activities and exploring fun are there in the parent-child mode.',
  ],
  title6: ['家長身份驗証', '家长身份验证', 'Parental Identification'],
  desc6: [
    '進入親子模式前，需要通過「家長身份驗証」，即回答一道算術題。家長亦可改為設定一個家長密碼（並非登入密碼）。',
    '进入亲子模式前，需要通过“家长身份验证”，即回答一道算术题。家长也可改为设置一个家长密码（并非登录密码）。',
    'The parental identification, an arithmetic question, comes before the parent-child mode. In its place parents may set a parental passcode, which is not the login password.',
  ],
  title7: ['如何切換界面模式？', '如何切换界面模式？', 'How to switch interface mode?'],
  desc7: [
    '在「設定」的「界面模式」中切換。由小孩模式返回親子模式時，需要通過家長身份驗証。',
    '在“设置”的“界面模式”中切换。由儿童模式返回亲子模式时，需要通过家长身份验证。',
    'Switch it under Settings, Interface Mode. Going from the child mode to the parent-child mode needs the parental identification.',
  ],
});
