/*
 * Holds the words of the showcase in traditional Chinese, simplified Chinese and English, in that
 * order.
 */
import { areaTexts } from '../../app/texts/areas';
import { screenPack } from '../../app/texts/common';

/**
 * Keys differ by case: `like` and `LIKE` are two entries. The ones in capitals are spelled like
 * the reaction kinds.
 */
export const showcaseTexts = screenPack({
  title: areaTexts.showcase,
  allGrades: ['所有級別', '所有级别', 'All Grades'],
  allClasses: ['所有班別', '所有班别', 'All Classes'],
  searchShort: ['關鍵字', '关键字', 'Keyword'],
  searchLong: ['可輸入課程或學生名稱作搜尋', '可输入课程或学生名称作搜寻', 'Search by Course/Student Name'],
  noRecord: ['沒有貼堂作品', '没有贴堂作品', 'No Data'],
  notArrived: ['未能載入作品。', '作品加载失败。', 'The work didn’t load.'],
  like: ['讚好', '赞好', 'Like'],
  comment: ['留言', '留言', 'Comment'],
  HEART: ['喜愛', '喜爱', 'Love'],
  LIKE: ['讚好', '赞好', 'Like'],
  FUN: ['有趣', '有趣', 'Fun'],

  noComment: ['沒有留言', '没有留言', 'No Comment'],
  commentsNotArrived: ['未能載入留言。', '留言加载失败。', 'The comments didn’t load.'],
  addComment: ['新增留言', '新增留言', 'Add Comment'],
  edit: ['編輯', '编辑', 'Edit'],
  delete: ['刪除', '删除', 'Delete'],
  publish: ['發佈', '发布', 'Post'],
  confirmDelete: ['是否確定刪除留言？', '是否确定删除留言？', 'Do you want to delete the comment?'],
});
/**
 * Also covers keys that screenPack adds, such as `cancel`, which the comments use.
 */
export type ShowcaseText = keyof typeof showcaseTexts;
