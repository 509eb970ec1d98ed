/*
 * Puts a bold title, marked as a header for screen readers, above the children, with the card's
 * gap between all of them.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { Card } from './Card';
import { Txt } from './Txt';
import { colors, space } from './theme';

/** A card with its name on top. */
export const TitledCard = ({ title, children }: { title: string; children: ReactNode }) => (
  <Card style={styles.card}>
    <Txt bold accessibilityRole="header" color={colors.blueDark}>
      {title}
    </Txt>
    {children}
  </Card>
);
const styles = StyleSheet.create({ card: { gap: space.m } });
