import { screenPack } from '../../app/texts/common';

export const drawingTexts = screenPack({
  sketchboard: ['畫畫', '画画', 'Draw'],
  markingTool: ['批改', '批改', 'Mark'],
  scrollable: ['移動畫面', '移动画面', 'Move the page'],
  empty: ['清空', '清空', 'Clear all'],
  undo: ['復原', '撤销', 'Undo'],
  rectangle: ['方形', '方形', 'Rectangle'],
  ellipse: ['圓形', '圆形', 'Circle'],
  line: ['直線', '直线', 'Line'],
  polyline: ['鉛筆', '铅笔', 'Pencil'],
  strokeWidth: ['粗幼', '粗细', 'Size'],
  strokeColor: ['顏色', '颜色', 'Colour'],
  fillColor: ['填色', '填色', 'Fill'],
  previousPage: ['上一頁', '上一页', 'Previous page'],
  nextPage: ['下一頁', '下一页', 'Next page'],
  tools: ['工具', '工具', 'Tools'],

  sureEmpty: ['要全部清空嗎？', '要全部清空吗？', 'Clear all?'],
  sureUndo: ['要復原上一步嗎？', '要撤销上一步吗？', 'Undo the last step?'],
  sureExit: [
    '要離開嗎？你的畫會留到下次。',
    '要离开吗？刚才画的会留到下次。',
    'Leave now? Your drawing stays for the next time.',
  ],
  sureSubmit: ['要提交嗎？', '要提交吗？', 'Hand it in?'],
  noContent: ['還沒有畫東西。', '还没有画东西。', 'There is nothing drawn yet.'],
  checkPage: ['正在準備第%pages%頁', '正在准备第%pages%页', 'Getting page %pages% ready'],
  noPaper: ['未能打開文件。', '文件打开失败。', 'The document could not be opened.'],
  noPicture: [
    '未能儲存圖畫，請再試一次。',
    '图画没有保存，请重试。',
    'The drawing wasn’t saved. Please try again.',
  ],
});
export type DrawingText = keyof typeof drawingTexts;
