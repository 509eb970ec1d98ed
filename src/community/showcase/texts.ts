import { screenPack } from '../../app/texts/common';

export const showcaseTexts = screenPack({
  title: ['貼堂區', '貼堂區', 'Showcase'],
  allGrades: ['所有級別', '所有级别', 'All Grades'],
  allClasses: ['所有班別', '所有班别', 'All Classes'],
  searchShort: ['關鍵字', '关键字', 'Keyword'],
  searchLong: ['可輸入課程或學生名稱作搜尋', '可输入课程或学生名称作搜寻', 'Search by Course/Student Name'],
  noRecord: ['沒有貼堂作品', '没有贴堂作品', 'No Data'],
  notArrived: ['作品還未到達。', '作品还没有到达。', 'The works have not arrived.'],
  like: ['讚好', '赞好', 'Like'],
  comment: ['留言', '留言', 'Comment'],
  HEART: ['喜愛', '喜爱', 'Love'],
  LIKE: ['讚好', '赞好', 'Like'],
  FUN: ['有趣', '有趣', 'Fun'],

  noComment: ['沒有留言', '没有留言', 'No Comment'],
  commentsNotArrived: ['留言還未到達。', '留言还没有到达。', 'The comments have not arrived.'],
  addComment: ['新增留言', '新增留言', 'Add Comment'],
  edit: ['編輯', '编辑', 'Edit'],
  delete: ['刪除', '删除', 'Delete'],
  publish: ['發佈', '发布', 'Post'],
  confirmDelete: ['是否確定刪除留言？', '是否确定删除留言？', 'Do you confirm to delete the comment?'],
  forParentOnly: [
    '留言功能只供家長或老師使用，如要留言，請重新啟動程式，選擇「親子模式」。',
    '留言功能只供家长或老师使用，如要留言，请重新启动程式，选择「亲子模式」。',
    'The comment function is for parents or teachers only. To write a comment, please restart the app and select "Parent-Child Mode".',
  ],
  restartNow: ['重新啟動', '重新启动', 'Restart Now'],
});
export type ShowcaseText = keyof typeof showcaseTexts;
