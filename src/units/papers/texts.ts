/*
 * Holds the words of the papers' pages, three wordings to a key in a fixed order: traditional
 * Chinese, simplified Chinese, English. A new entry has to keep that order, or readers would get
 * the wrong language.
 */
import { pack } from '../../app/pack';

export const paperTexts = pack({
  noContent: ['沒有內容', '没有内容', 'No Content'],
  forGuide: [
    '看看怎樣和孩子一起探索這個主題。',
    '看看怎样和孩子一起探索这个主题。',
    'How to explore this topic together with the children.',
  ],
  forWorksheets: [
    '孩子學過的，在這裏練一練。',
    '孩子学过的，在这里练一练。',
    'Here the children can practise what they have learned.',
  ],
  img_line_graph: ['線圖', '线图', 'Line\nGraph'],
  img_cartoon: ['卡通圖', '卡通图', 'Cartoon\nPicture'],
  img_real: ['實物圖', '实物图', 'Real\nPhoto'],
  url: ['連結', '连结', 'Web\nLink'],
  document: ['文件', '文件', 'Document\nFile'],
  game: ['互動時間', '互动时间', 'Interaction'],
  open: ['打開圖片', '打开图片', 'Open the picture'],
});
