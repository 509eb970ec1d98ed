import { pack } from '../../app/pack';

export const paperTexts = pack({
  noContent: ['沒有內容', '没有内容', 'No Content'],
  img_line_graph: ['線圖', '线图', 'Line\nGraph'],
  img_cartoon: ['卡通圖', '卡通图', 'Cartoon\nPicture'],
  img_real: ['實物圖', '实物图', 'Real\nPhoto'],
  url: ['連結', '连结', 'Web\nLink'],
  document: ['文件', '文件', 'Document\nFile'],
  game: ['互動時間', '互动时间', 'Interaction'],
  open: ['打開圖片', '打开图片', 'Open the picture'],
});
