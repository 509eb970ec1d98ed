import { screenPack } from '../../app/texts/common';
import { shared } from './homeTexts';

export const listTexts = screenPack({
  ...shared,
  all: ['全部', '全部', 'All'],
  allArticle: ['全部文章', '全部文章', 'All articles'],
  unreadArticle: ['未讀文章', '未读文章', 'Not read yet'],
  readArticle: ['已讀文章', '已读文章', 'Read'],
  noContent: ['沒有文章', '没有文章', 'There are no articles'],
  about: ['關於這些文章', '关于这些文章', 'About these articles'],
  record: ['閱讀記錄', '阅读记录', 'What you have read'],
  noneRead: [
    '每讀完一篇文章，就會點亮一枚徽章。',
    '每读完一篇文章，就会点亮一枚徽章。',
    'Each article that you finish lights up a badge.',
  ],
  someRead: [
    '%all% 篇文章，你已讀完 %read% 篇。',
    '%all% 篇文章，您已读完 %read% 篇。',
    'You have finished %read% of %all% articles.',
  ],
  allRead: ['全部讀完了，真棒！', '全部读完了，真棒！', 'You have finished them all. Well done!'],
});

export const articleTexts = screenPack({
  noContent: ['這裏還沒有內容', '这里还没有内容', 'There is nothing here yet'],
  notArrived: ['未能載入文章。', '文章加载失败。', 'The article didn’t load.'],
  rateAndvote: ['評分與投票', '评分与投票', 'What do you think?'],
  pleaseRate: ['你喜歡這篇文章嗎？', '您喜欢这篇文章吗？', 'Do you like this article?'],
  goodRate: ['評分', '评分', 'Stars'],
  voteZone: ['投票', '投票', 'Vote'],
  recommend: ['會推介', '会推荐', 'I would recommend it'],
  consonance: ['有共鳴', '有共鸣', 'I feel the same'],
  excellent: ['精彩', '精彩', 'Excellent'],
  interesting: ['有趣', '有趣', 'Interesting'],
  useful: ['實用', '实用', 'Useful'],
  average: ['一般', '一般', 'Average'],
  challenge: ['考考你', '考考你', 'A question for you'],
  correctAnswer: ['（正確答案）', '（正确答案）', '(Right answer)'],
  comment: ['留言', '留言', 'Comments'],
  yourEyeAngle: ['你有甚麼看法？', '您有什么看法？', 'What do you think about it?'],
  submitComment: ['發佈', '发布', 'Post'],
  noMoreComment: ['已顯示全部留言', '已显示全部留言', 'These are all'],
  loadMoreComment: ['更多留言', '更多留言', 'More comments'],
  mayPost: ['要發佈嗎？', '要发布吗？', 'Post it?'],
  mayStar: ['要送出評分嗎？', '要提交评分吗？', 'Send your stars?'],
  mayVote: ['要投這一票嗎？', '要投这一票吗？', 'Send your vote?'],
  mayAnswer: ['就選這個答案嗎？', '就选这个答案吗？', 'Is that your answer?'],
  failToSubmit: ['未能發出，請再試一次。', '发送失败，请重试。', 'This wasn’t sent. Please try again.'],
  exitWarning: [
    '離開前請先停止影片，否則聲音會繼續播放。',
    '离开前请先停止视频，否则声音会继续播放。',
    'Please stop the video before you leave, or its sound goes on.',
  ],
  exit: ['離開', '离开', 'Leave'],
});
export type ArticleText = keyof typeof articleTexts;

/** Whatever the reason, one hears that it wasn't sent. */
export const notSubmitted = {
  ...articleTexts,
  noConnection: articleTexts.failToSubmit,
  timeout: articleTexts.failToSubmit,
  getDataFailure: articleTexts.failToSubmit,
};
