import { pack } from '../pack';

/** What has become of a piece of homework, as children, parents and teachers read it. */
export const workStates = pack({
  submitted: ['已提交', '已提交', 'Submitted'],
  notSubmitted: ['未提交', '未提交', 'Not Submitted'],
  marked: ['已批改', '已批改', 'Marked'],
  notMarked: ['未批改', '未批改', 'Not Marked'],
});
