import { screenPack } from '../../app/texts/common';

export const voiceTexts = screenPack({
  title: ['錄音', '录音', 'Record your voice'],
  history: ['錄音記錄', '录音记录', 'Recordings'],
  start: ['開始', '开始', 'Start'],
  stop: ['停止', '停止', 'Stop'],
  play: ['播放', '播放', 'Play'],
  pause: ['暫停', '暂停', 'Pause'],
  remove: ['刪除', '删除', 'Delete'],
  share: ['分享', '分享', 'Share'],
  doYouConfirmUpload: ['要提交嗎？', '要提交吗？', 'Hand it in?'],
  doYouConfirmRemove: ['要刪除嗎？', '要删除吗？', 'Delete it?'],
  pleaseSelectFile: ['請先選一段錄音。', '请先选一段录音。', 'Please choose a recording first.'],
  noRecord: ['還沒有錄音', '还没有录音', 'There are no recordings yet'],
  noRecording: [
    '未能錄音，請檢查咪高峰。',
    '录音没有成功，请检查麦克风。',
    'The recording did not work. Please check the microphone.',
  ],
});
export type VoiceText = keyof typeof voiceTexts;
