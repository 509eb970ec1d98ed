/*
 * Holds the words of the voice recorder in Traditional Chinese, Simplified Chinese and English.
 * Only the place within a triple tells the languages apart, so each entry has to keep this order.
 */
import { screenPack } from '../../app/texts/common';

export const voiceTexts = screenPack({
  title: ['錄音機', '录音机', 'Voice Recorder'],
  history: ['錄音記錄', '录音记录', 'Recording History'],
  start: ['開始', '开始', 'Start'],
  stop: ['停止', '停止', 'Stop'],
  play: ['播放', '播放', 'Play'],
  pause: ['暫停', '暂停', 'Pause'],
  remove: ['刪除', '删除', 'Delete'],
  share: ['分享', '分享', 'Share'],
  doYouConfirmUpload: ['是否確定上載？', '是否确定上载？', 'Do you want to upload?'],
  doYouConfirmRemove: ['是否確定刪除？', '是否确定删除？', 'Do you want to remove?'],
  pleaseSelectFile: ['請先選擇檔案。', '请先选择档案。', 'Please select an audio file.'],
  noRecord: ['未有記錄', '未有记录', 'No Record'],
  noRecording: [
    '未能錄音，請檢查咪高峰。',
    '录音没有成功，请检查麦克风。',
    'The recording did not work. Please check the microphone.',
  ],
  noRoom: [
    '裝置的儲存空間不足，未能錄音。請先騰出空間。',
    '设备的存储空间不足，录音没有成功。请先腾出空间。',
    'The recording did not work: the device is full. Please make some room first.',
  ],
});
/**
 * Taken from the pack itself, so that the names can't drift apart from the words.
 */
export type VoiceText = keyof typeof voiceTexts;
