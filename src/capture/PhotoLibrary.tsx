import { type LibraryParams, LibraryPicker, pickerTexts } from './library/LibraryPicker';

declare module '../app/navigation' {
  interface RouteParams {
    PhotoLibrary: LibraryParams;
  }
}
const texts = {
  ...pickerTexts,
  title: ['請選擇', '请选择', 'Select Photo'],
  remind: [
    '你有已選相片，但仍未提交。是否確定退出？',
    '你有已选相片，但仍未提交。是否确定退出？',
    'You have selected photos but they have not yet been submitted. Do you confirm to exit?',
  ],
  noPhoto: ['未有選取相片。', '未有选取相片。', 'No photo selected.'],
} as const;

export class PhotoLibrary extends LibraryPicker {
  protected readonly kind = 'photo';
  readonly texts = texts;
}
