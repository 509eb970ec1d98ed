import type { PictureProps } from './Picture';

export interface FinePictureProps extends Pick<PictureProps, 'source' | 'placeholder'> {
  /** Somebody has drawn it closer. */
  isClose: boolean;
}
