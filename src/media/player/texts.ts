import { screenPack } from '../../app/texts/common';

export const playerTexts = screenPack({
  exit: ['不看了嗎？', '不看了吗？', 'Stop watching?'],
  error: [
    '影片停住了。按這裏再試一次。',
    '视频卡住了。点这里重试。',
    'The video got stuck. Tap here to try again.',
  ],
  noFilm: ['這段影片不能播放。', '这段视频不能播放。', 'This video can’t be played.'],
  buffering: ['影片快來了…', '视频马上就来…', 'The video is coming…'],
  playableDuration: ['已載入%time%', '已加载%time%', '%time% loaded'],

  // what a screen reader says
  play: ['播放', '播放', 'Play'],
  pause: ['暫停', '暂停', 'Pause'],
  back5: ['後退5秒', '后退5秒', 'Back 5 seconds'],
  forward5: ['前進5秒', '前进5秒', 'Forward 5 seconds'],
  position: ['播放位置', '播放位置', 'Position'],
  sound: ['聲音', '声音', 'Sound'],
  volume: ['音量', '音量', 'Volume'],
  secondTrack: ['第二聲道', '第二音轨', 'Second sound track'],
  fullscreen: ['全螢幕', '全屏', 'Full screen'],
  leave: ['離開', '离开', 'Leave'],
  document: ['文件', '文件', 'Document'],
  dock: ['浮動播放器', '浮动播放器', 'Floating player'],
  controls: ['顯示按鈕', '显示按钮', 'Show the buttons'],
  film: ['影片', '视频', 'Video'],
});
export type PlayerText = keyof typeof playerTexts;
