import { screenPack } from '../../app/texts/common';

export const stationTexts = screenPack({
  exitGodot: ['要離開挑戰站嗎？', '要离开挑战站吗？', 'Leave the Challenge Spot?'],
  noStation: [
    '挑戰站還沒有開門。請檢查網絡，然後再試。',
    '挑战站还没有开门。请检查网络后重试。',
    'The Challenge Spot isn’t open yet. Please check the network and try again.',
  ],
  leave: ['離開', '离开', 'Leave'],

  // the tasks of the family
  evalTitle: ['親子任務', '亲子任务', 'Family tasks'],
  station: ['挑戰站', '挑战站', 'Challenge Spot'],
  taskStart: ['開始日期', '开始日期', 'From'],
  taskEnd: ['提交限期', '提交期限', 'Hand in by'],
  submitted: ['已提交', '已提交', 'Handed in'],
  notSubmitted: ['未提交', '未提交', 'Not handed in'],
  marked: ['已批改', '已批改', 'Marked'],
  notMarked: ['未批改', '未批改', 'Not marked'],
  noTask: ['暫時沒有親子任務', '暂时没有亲子任务', 'There are no family tasks at the moment'],
  success: ['交好了！', '交好了！', 'Handed in!'],
  return: ['返回', '返回', 'Back'],
});
export type StationText = keyof typeof stationTexts;
