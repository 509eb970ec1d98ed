import { screenPack } from '../../app/texts/common';

const think = ['想一想', '想一想', 'Think'] as const;
const discover = ['知多點', '多知道一点', 'Discover'] as const;
const film = ['影片', '视频', 'Video'] as const;

/** The words of a lesson in pieces. */
export const pieceTexts = screenPack({
  pleaseChooseMode: ['怎樣播放？', '怎么播放？', 'How do you want to watch?'],
  turnOnAutoPlay: ['連續播放影片', '连续播放视频', 'Play all videos'],
  turnOffAutoPlay: ['停止連續播放', '停止连续播放', 'Stop playing all'],
  whatIdAutoPlay: ['甚麼是連續播放？', '什么是连续播放？', 'What does this do?'],
  autoPlayMsg: [
    '影片會一段接一段播放，略過中間的詞彙、問題和遊戲。',
    '视频会一段接一段播放，跳过中间的词汇、问题和游戏。',
    'One video follows the other. Words, questions and games between them are left out.',
  ],
  autoPlayIsOnMsg: ['請先停止連續播放。', '请先停止连续播放。', 'Please stop “Play all videos” first.'],
  noContent: ['這裏還沒有內容', '这里还没有内容', 'There is nothing here yet'],
  willOpenGame: ['先玩個遊戲，再看下一段！', '先玩个游戏，再看下一段！', 'First a game, then the next part!'],
  willOpenGame2: ['來玩個遊戲！', '来玩个游戏！', 'Time for a game!'],
  willPlayNext: ['下一段馬上開始！', '下一段马上开始！', 'Here comes the next part!'],
  next: ['下一個', '下一个', 'Next'],
  goToSharing: ['前往親子探索', '前往亲子探索', 'Go to Family Exploration'],

  'tab.video': film,
  'tab.adaptor': film,
  'tab.vocab': ['詞彙', '词汇', 'Words'],
  'tab.image': ['圖片', '图片', 'Picture'],
  'tab.game': ['遊戲', '游戏', 'Game'],
  'tab.redirect': discover,
  'tab.redirect_rs': discover,
  'tab.multi': think,
  'tab.ebookmulti': ['小導讀', '小导读', 'Guide'],
  'tab.document': ['文件', '文件', 'Document'],
});
export type PieceText = keyof typeof pieceTexts;
