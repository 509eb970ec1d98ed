import { screenPack } from '../../app/texts/common';

export const showcaseTexts = screenPack({
  title: ['貼堂區', '作品墙', 'Showcase'],
  allGrades: ['所有年級', '所有年级', 'All grades'],
  allClasses: ['所有班別', '所有班级', 'All classes'],
  searchShort: ['搜尋', '搜索', 'Search'],
  searchLong: ['搜尋課程或孩子的名字', '搜索课程或孩子的名字', 'Search for a course or a child'],
  noRecord: ['還沒有作品', '还没有作品', 'There is no work here yet'],
  notArrived: ['未能載入作品。', '作品加载失败。', 'The work didn’t load.'],
  like: ['讚好', '点赞', 'Like'],
  comment: ['留言', '留言', 'Comment'],
  HEART: ['喜愛', '喜爱', 'Love'],
  LIKE: ['讚好', '赞', 'Like'],
  FUN: ['有趣', '有趣', 'Fun'],

  noComment: ['還沒有留言', '还没有留言', 'No comments yet'],
  commentsNotArrived: ['未能載入留言。', '留言加载失败。', 'The comments didn’t load.'],
  addComment: ['寫留言', '写留言', 'Write a comment'],
  edit: ['編輯', '编辑', 'Edit'],
  delete: ['刪除', '删除', 'Delete'],
  publish: ['發佈', '发布', 'Post'],
  confirmDelete: ['要刪除這則留言嗎？', '要删除这条留言吗？', 'Delete this comment?'],
});
export type ShowcaseText = keyof typeof showcaseTexts;
