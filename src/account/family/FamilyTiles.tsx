/*
 * Lays out a family's faces in centred rows that wrap. The caller supplies the drawing: draw runs
 * once for each member and last, if given, once after them. Both get the same size, so whatever
 * last draws can match the faces.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { FamilyMemberRecord } from '../../api/records';
import { type Shape, useShape } from '../../ui/shape';
import { space } from '../../ui/theme';

/** Of a face. */
const SIZES: Record<Shape, number> = { phone: 104, phoneAcross: 84, tablet: 120, tabletAcross: 120 };

interface FamilyTilesProps {
  members: readonly FamilyMemberRecord[];
  /**
   * The results go straight into a list, so what it returns needs a key of its own.
   */
  draw: (member: FamilyMemberRecord, size: number) => ReactNode;
  /** After the members. */
  last?: (size: number) => ReactNode;
}
/** The faces of a family, side by side. */
export function FamilyTiles({ members, draw, last }: FamilyTilesProps) {
  // Looked up again whenever the shape changes: 104 on an upright phone, 84 on one held across.
  const size = SIZES[useShape()];
  return (
    <View style={styles.tiles}>
      {members.map((member) => draw(member, size))}
      {last?.(size)}
    </View>
  );
}
const styles = StyleSheet.create({
  tiles: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    columnGap: space.s,
    rowGap: space.m,
  },
});
