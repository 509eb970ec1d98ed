import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { Picture } from './Picture';
import { Wide } from './Wide';

/** Where each player is at home. */
export const stages = {
  playroom: require('../../assets/images/stage_playroom.png'),
  study: require('../../assets/images/stage_study.png'),
  desk: require('../../assets/images/stage_desk.png'),
  theatre: require('../../assets/images/stage_theatre.png'),
};

interface Props {
  /** An address, or one of the app's own pictures. */
  picture?: string | number;
  children?: ReactNode;
}
/** What lies behind a screen: whoever leads through a lesson has a place of their own. */
export const Stage = ({ picture, children }: Props) => (
  <Wide style={styles.stage}>
    {picture && <Picture source={picture} style={StyleSheet.absoluteFill} />}
    {children}
  </Wide>
);
const styles = StyleSheet.create({ stage: { flex: 1, overflow: 'hidden' } });
