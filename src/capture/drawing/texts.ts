/*
 * Keeps the words for drawing and marking in three languages under one key each, and derives the
 * type of those keys from the table.
 */
import { screenPack } from '../../app/texts/common';

/**
 * Each entry goes traditional Chinese, simplified Chinese, English, so the place in the row
 * decides the language. A gap such as %pages% is filled by its name and must be spelled alike in
 * the three.
 */
export const drawingTexts = screenPack({
  sketchboard: ['繪圖板', '绘图板', 'Sketchboard'],
  markingTool: ['批改工具', '批改工具', 'Marking Tool'],
  scrollable: ['縮放拖動', '缩放拖动', 'Zoom/Pan'],
  empty: ['清空', '清空', 'Empty'],
  undo: ['撤消', '撤消', 'Undo'],
  rectangle: ['矩形', '矩形', 'Rectangle'],
  ellipse: ['圓形', '圆形', 'Ellipse'],
  line: ['直線', '直线', 'Line'],
  polyline: ['鉛筆', '铅笔', 'Pencil'],
  strokeWidth: ['線條粗幼', '线条粗幼', 'Size'],
  strokeColor: ['線條色彩', '线条色彩', 'Color'],
  fillColor: ['填滿色彩', '填满色彩', 'Fill Color'],
  previousPage: ['上一頁', '上一页', 'Previous page'],
  nextPage: ['下一頁', '下一页', 'Next page'],
  tools: ['工具', '工具', 'Tools'],

  sureEmpty: ['是否確定清空繪圖板？', '是否确定清空绘图板？', 'Are you sure to empty the canvas?'],
  sureUndo: [
    '是否確定撤消上一個物件？',
    '是否确定撤消上一个物件？',
    'Are you sure to remove the previous object?',
  ],
  sureExit: [
    '尚未上傳繪畫內容，是否確定離開？',
    '尚未上传绘画内容，是否确定离开？',
    'The content has not been uploaded. Are you sure to exit?',
  ],
  sureSubmit: [
    '是否確定上傳及提交繪畫內容？',
    '是否确定上传及提交绘画内容？',
    'Are you sure to upload and submit?',
  ],
  noContent: ['未有任何繪畫內容。', '未有任何绘画内容。', 'There is no drawing.'],
  checkPage: ['正在準備第%pages%頁', '正在准备第%pages%页', 'Getting page %pages% ready'],
  noPaper: ['未能打開文件。', '文件打开失败。', 'The document could not be opened.'],
  noPicture: [
    '未能儲存圖畫，請再試一次。',
    '图画没有保存，请重试。',
    'The drawing wasn’t saved. Please try again.',
  ],
});
/**
 * Derived from the table, so a renamed key is noticed by the compiler wherever the old one is
 * still used with this type.
 */
export type DrawingText = keyof typeof drawingTexts;
