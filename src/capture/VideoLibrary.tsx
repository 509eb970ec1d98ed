/*
 * Offers videos to pick: LibraryPicker does the work, told by kind.
 */
import { type LibraryParams, LibraryPicker } from './library/LibraryPicker';

declare module '../app/navigation' {
  interface RouteParams {
    VideoLibrary: LibraryParams;
  }
}

export class VideoLibrary extends LibraryPicker {
  readonly kind = 'video';
}
