/*
 * Holds the words for lessons made of pieces, each entry in traditional Chinese, simplified
 * Chinese and English, in that order. Labels shared by several tabs stand once at the top, and the
 * keys of the pack become the type that tabOf asks for.
 */
import { screenPack } from '../../app/texts/common';

/**
 * Frozen as a tuple of exactly three strings; without that it would widen to an array of any
 * length, and the place of a language would no longer be part of its type.
 */
const think = ['想一想', '想一想', 'Think'] as const;
const discover = ['知多點', '知多点', 'Discover'] as const;
const film = ['影片', '影片', 'Video'] as const;

/** The words of a lesson in pieces. */
export const pieceTexts = screenPack({
  pleaseChooseMode: ['請選擇觀看模式', '请选择观看模式', 'Please choose the Reading Mode'],
  turnOnAutoPlay: ['啟動連續播放', '启动连续播放', 'Turn On AutoPlay Next'],
  turnOffAutoPlay: ['關閉連續播放', '关闭连续播放', 'Turn Off AutoPlay Next'],
  whatIdAutoPlay: ['「連續播放」是甚麼？', '「连续播放」是什么？', 'What is AutoPlay Next?'],
  /** Over what is said of that. */
  tips: ['提示', '提示', 'Tips'],
  autoPlayMsg: [
    '啟動「連續播放」後，程式會自動並接連地播放影片部份，略過影片與影片之間的「非影片」部份。',
    '启动「连续播放」后，程式会自动并接连地播放影片部份，略过影片与影片之间的「非影片」部份。',
    'After turning on AutoPlay Next, the app will automatically play the next available animation. Non-video content will be skipped over.',
  ],
  autoPlayIsOnMsg: [
    '請關閉「連續播放」模式。',
    '请关闭「连续播放」模式。',
    'Please turn off the AutoPlay Next mode.',
  ],
  noContent: ['未有內容', '未有内容', 'No Content'],
  willOpenGame: [
    '下一片段開始前，我們會先帶你進入互動遊戲。',
    '下一片段开始前，我们会先带你进入互动游戏。',
    'Before watching the next clip, we will take you into the interactive game.',
  ],
  willOpenGame2: [
    '我們會帶你進入互動遊戲。',
    '我们会带你进入互动游戏。',
    'We will take you into the interactive game.',
  ],
  willPlayNext: [
    '下一片段將會自動開始。',
    '下一片段将会自动开始。',
    'The next clip will be played automatically.',
  ],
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
  /** What Hong Kong and Taiwan call it. */
  'tab.ebookvoice': ['小導讀', '小导读', 'Voice'],
  'tab.document': ['文件', '文件', 'Document'],
});
/**
 * Taken from the pack itself, so a new entry is a valid key at once. The keys with tab. in front
 * are put together in tabOf from an item's kind, so they have to match those kinds letter by
 * letter.
 */
export type PieceText = keyof typeof pieceTexts;
