import { StyleSheet, View } from 'react-native';
import { Icon } from '../Icon';
import { Tap } from '../Tap';
import { colors, radius, shadow, space, touch } from '../theme';

export interface ScrollButtonsProps {
  labels: { top: string; end: string };
  color?: string;
  onTop: () => void;
  onEnd: () => void;
}
/** Floats over a long list and leads to its two ends. */
export const ScrollButtons = ({ labels, color = colors.blue, onTop, onEnd }: ScrollButtonsProps) => (
  <View style={[styles.pill, { borderColor: color }]}>
    <Tap label={labels.top} onPress={onTop} style={styles.half}>
      <Icon name="toTop" size={24} color={color} />
    </Tap>
    <Tap label={labels.end} onPress={onEnd} style={styles.half}>
      <Icon name="toEnd" size={24} color={color} />
    </Tap>
  </View>
);

const styles = StyleSheet.create({
  pill: {
    position: 'absolute',
    right: space.m,
    bottom: space.m,
    borderWidth: 2,
    borderRadius: radius.round,
    backgroundColor: 'rgba(255,255,255,0.85)',
    ...shadow.soft,
  },
  half: { width: touch, height: touch, alignItems: 'center', justifyContent: 'center' },
});
