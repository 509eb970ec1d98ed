import { screenPack } from '../../app/texts/common';

const think = ['想一想', '想一想', 'Think'] as const;
const discover = ['知多點', '多知道一点', 'Discover'] as const;
const film = ['影片', '视频', 'Video'] as const;

/** The words of a lesson in pieces. */
export const pieceTexts = screenPack({
  pleaseChooseMode: ['請選擇觀看模式', '怎么播放？', 'Please choose the Reading Mode'],
  turnOnAutoPlay: ['啟動連續播放', '连续播放视频', 'Play all videos'],
  turnOffAutoPlay: ['關閉連續播放', '停止连续播放', 'Stop playing all'],
  whatIdAutoPlay: ['「連續播放」是甚麼？', '什么是连续播放？', 'What does this do?'],
  autoPlayMsg: [
    '啟動「連續播放」後，程式會自動並接連地播放影片部份，略過影片與影片之間的「非影片」部份。',
    '视频会一段接一段播放，跳过中间的词汇、问题和游戏。',
    'After turning on AutoPlay Next, the app will automatically play the next available animation. Non-video content will be skipped over.',
  ],
  autoPlayIsOnMsg: [
    '請關閉「連續播放」模式。',
    '请先停止连续播放。',
    'Please turn off the AutoPlay Next mode.',
  ],
  noContent: ['未有內容', '未有内容', 'No Content'],
  willOpenGame: [
    '下一片段開始前，我們會先帶你進入互動遊戲。',
    '下一片段开始前，我们会先带你进入互动游戏。',
    'Before watching the next clip, we will take you into the interactive game.',
  ],
  willOpenGame2: ['我們會帶你進入互動遊戲。', '来玩个游戏！', 'We will take you into the interactive game.'],
  willPlayNext: ['下一片段將會自動開始。', '下一段马上开始！', 'The next clip will be played automatically.'],
  next: ['下一個', '下一个', 'Next'],
  goToSharing: ['前往親子探索', '前往亲子探索', 'Go to Family Exploration'],

  'tab.video': film,
  'tab.adaptor': film,
  'tab.vocab': ['詞彙', '词汇', 'Vocabulary'],
  'tab.image': ['圖片', '图片', 'Image'],
  'tab.game': ['互動時間', '互动时间', 'Interaction'],
  'tab.redirect': discover,
  'tab.redirect_rs': discover,
  'tab.multi': think,
  'tab.ebookmulti': ['小導讀', '小导读', 'Guide'],
  'tab.document': ['文件', '文件', 'Document'],
});
export type PieceText = keyof typeof pieceTexts;
