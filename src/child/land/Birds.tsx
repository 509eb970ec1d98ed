/*
 * Places two birds by percentages, so they keep their spots on a screen of any size.
 */
import { StyleSheet } from 'react-native';
import { Dance } from '../../ui/Dance';
import { Picture } from '../../ui/Picture';
import { childPictures } from '../pictures';

/**
 * `right` is also the React key and must differ from bird to bird. Unequal `seconds` and `ahead`
 * keep the two from flying in step.
 */
const BIRDS = [
  { right: '6%', top: '8%', size: 46, seconds: 5, ahead: 0 },
  { right: '22%', top: '46%', size: 32, seconds: 4, ahead: 0.4 },
] as const;

/** They circle in the sky of every folder. */
export const Birds = () =>
  BIRDS.map(({ right, top, size, seconds, ahead }) => (
    <Dance key={right} name="fly" {...{ seconds, ahead }} style={[styles.bird, { right, top }]}>
      <Picture source={childPictures.bird} fit="contain" style={{ width: size, height: size }} />
    </Dance>
  ));
const styles = StyleSheet.create({ bird: { position: 'absolute', pointerEvents: 'none' } });
