/*
 * Holds the words for the lists of articles and for a single article. Each entry gives traditional
 * Chinese, simplified Chinese and English, in that order, and a screen picks one by its key
 * through say. A last pack copies the article's words and puts one message in the place of several
 * causes of trouble, for submit to use.
 */
import { screenPack } from '../../app/texts/common';
import { shared } from './homeTexts';

/**
 * notArrived comes from the shared words, which speak of articles in the plural. What stands
 * between percent signs, such as %read% and %all%, is a gap to be filled, so each language has to
 * keep those names unchanged.
 */
export const listTexts = screenPack({
  ...shared,
  all: ['全部', '全部', 'All'],
  allArticle: ['全部文章', '全部文章', 'All Articles'],
  unreadArticle: ['未完成文章', '未完成文章', 'Unfinished\nArticles'],
  readArticle: ['已完成文章', '已完成文章', 'Finished\nArticles'],
  noContent: ['未有相關文章', '未有相关文章', 'No Relevant Article'],
  wait: ['請稍等......', '请稍等......', 'Please wait......'],
  about: ['關於這些文章', '关于这些文章', 'About these articles'],
  record: ['閱讀記錄', '阅读记录', 'Reading Record'],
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

/**
 * Here notArrived is written anew, as one article is meant. The six names from recommend to
 * average are also listed in Opinion, where their order sets the number that is sent; their order
 * here has no effect on it.
 */
export const articleTexts = screenPack({
  noContent: ['未有內容', '未有内容', 'No Content'],
  notArrived: ['未能載入文章。', '文章加载失败。', 'The article didn’t load.'],
  rateAndvote: ['投票及評分', '投票及评分', 'Rate And Vote'],
  pleaseRate: [
    '您覺得這篇文章吸引你嗎？請評評分。',
    '您觉得这篇文章吸引你吗？请评评分。',
    'Is the article attractive? Please rate.',
  ],
  goodRate: ['好評', '好评', 'Rate'],
  voteZone: ['投票區', '投票区', 'Vote'],
  recommend: ['會推介', '会推介', 'Recommend'],
  consonance: ['有共鳴', '有共鸣', 'Consonance'],
  excellent: ['精彩', '精彩', 'Excellent'],
  interesting: ['有趣', '有趣', 'Interesting'],
  useful: ['實用', '实用', 'Useful'],
  average: ['一般', '一般', 'Average'],
  challenge: ['考考你', '考考你', 'Challenge'],
  correctAnswer: ['(正確答案)', '(正确答案)', '(Correct Answer)'],
  comment: ['相關評論', '相关评论', 'Comments'],
  yourEyeAngle: [
    '你對這篇文章有甚麼看法呢？',
    '你对这篇文章有甚么看法呢？',
    'What is your opinion about this article?',
  ],
  submitComment: ['遞交評論', '递交评论', 'Submit Comment'],
  noMoreComment: ['已全部載入', '已全部载入', 'All Loaded'],
  loadMoreComment: ['載入更多', '载入更多', 'Load More'],
  doYouConfirm: ['是否確定提交？', '是否确定提交？', 'Do you want to submit?'],
  failToSubmit: ['提交失敗。', '提交失败。', 'Fail to submit.'],
  exitWarning: [
    '離開前，請確定已經停止視頻播放，否則會造成視頻聲音會繼續在背景播放。',
    '离开前，请确定已经停止视频播放，否则会造成视频声音会继续在背景播放。',
    'Before leaving, please make sure that the video playback has been stopped, otherwise the video sound will continue to play in the background.',
  ],
  exit: ['確定', '确定', "I'm Sure"],
});
/**
 * Lists of keys such as VOTES are typed with this, so a key that is renamed or removed here is
 * reported by the type checker there.
 */
export type ArticleText = keyof typeof articleTexts;

/** Whatever the reason, one hears that it wasn't sent. */
export const notSubmitted = {
  ...articleTexts,
  noConnection: articleTexts.failToSubmit,
  timeout: articleTexts.failToSubmit,
  getDataFailure: articleTexts.failToSubmit,
};
