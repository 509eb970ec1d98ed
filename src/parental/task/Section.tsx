import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { Card } from '../../ui/Card';
import { Txt } from '../../ui/Txt';
import { colors, space } from '../../ui/theme';

/** A part of the task's sheet, with its name on top. */
export const Section = ({ title, children }: { title: string; children: ReactNode }) => (
  <Card style={styles.card}>
    <Txt bold accessibilityRole="header" color={colors.blueDark}>
      {title}
    </Txt>
    {children}
  </Card>
);
const styles = StyleSheet.create({ card: { gap: space.m } });
