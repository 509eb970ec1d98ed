/*
 * Holds the words for lists of courses, each as traditional Chinese, simplified Chinese and
 * English in that order, and makes one pack of them. They are found by key, and some keys must
 * match names used elsewhere: the section codes such as MAIN, the medal names, and the course
 * filters after `noContentJson.`. A name between percent signs, such as %place%, has to be the
 * same in all three languages.
 */
import { screenPack } from '../app/texts/common';
import { workStates } from '../app/texts/workStates';

/**
 * For the filters inProgress and coming; the other two filters share noCourses. `as const` keeps
 * the exact three entries in the type, where a plain array would widen to string[] and lose its
 * length.
 */
const beingArranged = [
  '學校正在編排新課程，請耐心等候。',
  '学校正在编排新课程，请耐心等候。',
  'Please wait while the courses are being arranged. Thank you.',
] as const;
const noCourses = [
  '對不起，暫時未有相關資料。',
  '对不起，暂时未有相关资料。',
  'Sorry. There is no relevant information.',
] as const;

/** The words of everything that lists courses. */
export const courseTexts = screenPack({
  toTop: ['返回頂部', '返回顶部', 'To the top'],
  toEnd: ['前往底部', '前往底部', 'To the end'],
  info: ['課程介紹', '课程介绍', 'About this course'],
  bookmark: ['加入我的最愛', '加入我的最爱', 'Bookmark'],
  'noContentJson.inProgress': beingArranged,
  'noContentJson.coming': beingArranged,
  'noContentJson.all': noCourses,
  'noContentJson.finished': noCourses,
  displayAllClasses: ['所有班別', '所有班别', 'All Classes'],
  displayAllGrades: ['所有級別', '所有级别', 'All Grades'],
  noClassList: [
    '-- 暫時未有任何任教班別 --',
    '-- 暂时未有任何任教班别 --',
    '-- No Teaching Class Assigned --',
  ],
  beyondPeriod: [
    '不在指定發佈時期內。',
    '不在指定发布时期内。',
    'Today is not within the specified release period.',
  ],
  MAIN: ['看動畫', '看动画', 'Animation'],
  STORYBOOK: ['讀故事', '读故事', 'Storybook'],
  VOCAB: ['識字詞', '识字词', 'Vocabulary'],
  MC: ['做練習', '做练习', 'Exercise'],
  EXTEND: ['動動腦', '动动脑', 'Think'],
  EXPLORE: ['親子探索', '亲子探索', 'Family Exploration'],
  emptySection: ['這裏還沒有內容。', '这里还没有内容。', 'There is nothing here yet.'],
  workWaits: ['作品還未提交', '作品还没有提交', 'Some work isn’t handed in yet'],
  seen: ['已觀看', '已观看', 'Seen'],
  ...workStates,
  diamond: ['鑽石獎牌', '钻石奖牌', 'Diamond medal'],
  gold: ['金牌', '金牌', 'Gold medal'],
  silver: ['銀牌', '银牌', 'Silver medal'],
  bronze: ['銅牌', '铜牌', 'Bronze medal'],
  medal: ['第%place%名獎牌', '第%place%名奖牌', 'Medal for place %place%'],
  stars: ['老師給的星星：%stars%', '老师给的星星：%stars%', 'Stars from the teacher: %stars%'],
  award: ['老師的獎勵', '老师的奖励', 'Award from the teacher'],
  done: ['已完成', '已完成', 'Done'],
  begun: ['已開始', '已开始', 'Begun'],
  enlarge: ['放大圖片', '放大图片', 'See it larger'],
  notArrived: ['未能載入課程。', '课程加载失败。', 'The courses didn’t load.'],
  lessonNotArrived: ['未能載入這一課。', '这一课加载失败。', 'The lesson didn’t load.'],
  recordsNotArrived: ['未能載入記錄。', '记录加载失败。', 'The records didn’t load.'],
});
