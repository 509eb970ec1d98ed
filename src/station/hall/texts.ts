/*
 * Holds the words of the station and its family tasks, each as traditional Chinese, simplified
 * Chinese and English in that order.
 */
import { areaTexts } from '../../app/texts/areas';
import { screenPack } from '../../app/texts/common';
import { workStates } from '../../app/texts/workStates';

/**
 * The order of the keys matters around the spread: a name in workStates would replace the same
 * name above it and be replaced by one below.
 */
export const stationTexts = screenPack({
  exitGodot: ['是否確定離開挑戰站？', '是否确定离开挑战站？', 'Do you want to exit Challenge Spot?'],
  noStation: [
    '挑戰站還沒有開門。請檢查網絡，然後再試。',
    '挑战站还没有开门。请检查网络后重试。',
    'The Challenge Spot isn’t open yet. Please check the network and try again.',
  ],
  leave: ['離開', '离开', 'Leave'],

  // the tasks of the family
  evalTitle: ['親子任務', '亲子任务', 'Parent-Child Task'],
  station: areaTexts.godot,
  taskStart: ['發佈日期', '发布日期', 'Release Date'],
  taskEnd: ['提交限期', '提交限期', 'Submission Deadline'],
  ...workStates,
  noTask: [
    '--暫時未有任何親子任務--',
    '--暂时未有任何亲子任务--',
    '--No parent-child tasks available at the moment--',
  ],
  success: ['提交成功！', '提交成功！', 'Submission Completed!'],
  return: ['返回', '返回', 'Return'],
});
export type StationText = keyof typeof stationTexts;
