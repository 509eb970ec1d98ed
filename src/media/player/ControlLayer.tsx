/*
 * Spreads a player's controls over its picture, one part at the upper edge and one at the lower,
 * and fades both together through one opacity. The caller supplies the parts and says whether the
 * player fills the screen and whether height is scarce. The dark panel is separate, for callers to
 * wrap around what they put at the bottom.
 */
import type { ReactNode } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { Safe } from '../../ui/Safe';
import { useShape } from '../../ui/shape';
import { radius, space } from '../../ui/theme';

interface Props {
  /**
   * An animated value, so that a fade can run without rendering the controls again.
   */
  opacity: Animated.Value;
  isFullscreen: boolean;
  /** Every point of the height is needed. */
  isLow: boolean;
  top: ReactNode;
  bottom: ReactNode;
}
/** A player's controls over its picture; taps between them reach the picture. */
export function ControlLayer({ opacity, isFullscreen, isLow, top, bottom }: Props) {
  const shape = useShape();
  const isAcross = shape.endsWith('Across');
  // Scarce height goes before shape: 0 when low, otherwise 5 on a phone held across and 10
  // elsewhere.
  const padding = isLow ? 0 : shape === 'phoneAcross' ? 5 : 10;
  return (
    <Animated.View style={[styles.layer, { opacity }]}>
      <Safe isAlone={isFullscreen} style={[styles.layer, styles.ends]}>
        <View style={[styles.top, { padding }, isFullscreen && isAcross && styles.lower]}>{top}</View>
        <View style={[styles.bottom, { padding }]}>{bottom}</View>
      </Safe>
    </Animated.View>
  );
}

/** The dark ground of the controls at the lower edge. */
export const ControlPanel = ({ isLow, children }: { isLow: boolean; children: ReactNode }) => (
  <View style={[styles.panel, isLow && styles.low]}>{children}</View>
);

/**
 * 'box-none' lets a touch fall through a container but still reach its children. Every container
 * that stretches over the picture needs it, or it would catch the taps meant for what lies
 * beneath.
 */
const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, pointerEvents: 'box-none' },
  ends: { justifyContent: 'space-between' },
  top: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    alignItems: 'flex-start',
    pointerEvents: 'box-none',
  },
  lower: { marginTop: 35 },
  bottom: { alignItems: 'center', pointerEvents: 'box-none' },
  panel: {
    width: '100%',
    maxWidth: 760,
    borderRadius: radius.l,
    padding: space.s,
    backgroundColor: 'rgba(20,20,26,0.6)',
  },
  low: { borderRadius: 0, paddingVertical: 0, paddingHorizontal: space.xs },
});
