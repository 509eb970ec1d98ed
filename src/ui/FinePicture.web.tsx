import { StyleSheet } from 'react-native';
import type { FinePictureProps } from './FinePicture.types';
import { Picture } from './Picture';

/** Browsers draw all that there is of a picture, however large it is. */
export const FinePicture = ({ isClose: _isClose, ...picture }: FinePictureProps) => (
  <Picture {...picture} fit="contain" style={StyleSheet.absoluteFill} />
);
