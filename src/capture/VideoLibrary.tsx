import { type LibraryParams, LibraryPicker, pickerTexts } from './library/LibraryPicker';

declare module '../app/navigation' {
  interface RouteParams {
    VideoLibrary: LibraryParams;
  }
}
const texts = {
  ...pickerTexts,
  title: ['只可單選', '只可单选', 'Single Selection Only'],
  remind: [
    '你有已選影片，但仍未提交。是否確定退出？',
    '你有已选影片，但仍未提交。是否确定退出？',
    'You have selected video but it has not yet been submitted. Do you confirm to exit?',
  ],
  noPhoto: ['未有選取影片。', '未有选取影片。', 'No video selected.'],
} as const;

export class VideoLibrary extends LibraryPicker {
  protected readonly kind = 'video';
  readonly texts = texts;
}
