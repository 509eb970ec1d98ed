/*
 * Holds the wordings of the player, each in traditional Chinese, simplified Chinese and English,
 * in that order. Names between percent signs are places to fill: the timeline gives `at` and
 * `whole` for `reached`.
 */
import { screenPack } from '../../app/texts/common';

export const playerTexts = screenPack({
  exit: ['是否確定退出課件？', '是否确定退出课件？', 'Do you want to exit the courseware?'],
  error: [
    '視頻緩存可能出現問題，請按此嘗試重新加載。',
    '视频缓存可能出现问题',
    'There may be a problem with the video buffer. Please press this to try reloading the video.',
  ],
  noFilm: ['這段影片不能播放。', '这段视频不能播放。', 'This video can’t be played.'],
  buffering: ['視頻正在緩存中', '视频正在缓存中', 'The video is buffering.'],
  playableDuration: ['已緩衝時間 %time%', '已缓冲时间 %time%', 'Buffered Duration %time%'],

  // what a screen reader says
  play: ['播放', '播放', 'Play'],
  pause: ['暫停', '暂停', 'Pause'],
  back5: ['後退5秒', '后退5秒', 'Back 5 seconds'],
  forward5: ['前進5秒', '前进5秒', 'Forward 5 seconds'],
  reached: ['%at%，全長%whole%', '%at%，全长%whole%', '%at% of %whole%'],
  position: ['播放位置', '播放位置', 'Position'],
  sound: ['聲音', '声音', 'Sound'],
  volume: ['音量', '音量', 'Volume'],
  secondTrack: ['第二聲道', '第二音轨', 'Second sound track'],
  fullscreen: ['全螢幕', '全屏', 'Full screen'],
  leave: ['離開', '离开', 'Leave'],
  document: ['文件', '文件', 'Document'],
  dock: ['浮動播放器', '浮动播放器', 'Floating player'],
  controls: ['顯示按鈕', '显示按钮', 'Show the buttons'],
  film: ['影片', '影片', 'Video'],
});
/**
 * Taken from the keys, so a wording that doesn't exist fails to compile. `MediaControls` uses some
 * keys as icon names too, such as `back5`; renaming one here breaks its button there.
 */
export type PlayerText = keyof typeof playerTexts;
