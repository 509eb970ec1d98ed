/*
 * A rounded box with a heading in the magazine's colour above whatever children it is given;
 * Opinion and Quiz both stand in one.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Txt } from '../../ui/Txt';
import { colors, radius, space } from '../../ui/theme';
import { tint } from './look';

/** What one can do below an article. */
export const Panel = ({ title, children }: { title: string; children: ReactNode }) => (
  <View style={styles.panel}>
    <Txt bold accessibilityRole="header" kind="title" color={tint}>
      {title}
    </Txt>
    {children}
  </View>
);

const styles = StyleSheet.create({
  panel: { padding: space.l, borderRadius: radius.l, gap: space.m, backgroundColor: colors.ground },
});
