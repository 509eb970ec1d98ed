/*
 * Shows as a row of arrows how far the user has come. For a screen reader the row is one image,
 * labelled by stepName, so the arrows aren't read one by one. Steps count from 1 and places from
 * 0: at step 2 of 4, place 1 is green.
 */
import { StyleSheet, View } from 'react-native';
import type { Language } from '../../api/records';
import { textOf } from '../../app/pack';
import { colors, space } from '../../ui/theme';
import { Path, Svg } from '../../ui/vector';
import { formTexts } from './texts';

export interface Step {
  at: number;
  of: number;
}
export const stepName = ({ at, of }: Step, language: Language): string =>
  textOf(formTexts, language, 'step', { step: at, steps: of });

/** One arrow for each step; the one that the user is at is green. */
export const StepArrows = ({ at, of, language }: Step & { language: Language }) => (
  <View
    accessible
    accessibilityRole="image"
    accessibilityLabel={stepName({ at, of }, language)}
    style={styles.row}
  >
    {Array.from({ length: of }, (_, place) => (
      <Arrow key={place.toString()} color={place + 1 === at ? colors.green : colors.off} />
    ))}
  </View>
);

/**
 * The stroke has the fill's colour and rounds the corners; it adds 3 units around, so x runs from
 * 2 to 36 within 38.
 */
const Arrow = ({ color }: { color: string }) => (
  <Svg width={38} height={30} viewBox="0 0 38 30">
    <Path
      d="M5 10h14V5l14 10-14 10v-5H5z"
      fill={color}
      stroke={color}
      strokeWidth={6}
      strokeLinejoin="round"
    />
  </Svg>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center', gap: space.m },
});
