/*
 * Draws a button for each clip a dance has and hands the code of the pressed one to onChoose. The
 * bar keeps no choice of its own: the caller passes it back as current, which colours the button.
 * The same buttons go either into wrapped rows or, on a phone held across, into one row that
 * scrolls sideways.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { Icon } from '../../ui/Icon';
import { useShape, useTightWords } from '../../ui/shape';
import { Tap } from '../../ui/Tap';
import { Txt } from '../../ui/Txt';
import { colors, radius, space, touch } from '../../ui/theme';
import { type Clips, clipLooks } from './clips';
import type { OperaText } from './texts';

interface Props {
  say: (code: OperaText) => string;
  clips: Clips;
  current: string;
  onChoose: (code: string) => void;
}
/** The ways in which a dance can be seen: in one row where there is little height. */
export function ClipBar({ say, clips, current, onChoose }: Props) {
  const isLow = useShape() === 'phoneAcross';
  const isTight = useTightWords();
  // The order is that of clipLooks, not of clips. A code without an address gets no button, nor
  // does one that clipLooks doesn't know, though firstClip may still pick it.
  const buttons = clipLooks
    .filter(({ code }) => clips[code])
    .map(({ code, color, isDark, isWide }) => {
      const isChosen = code === current;
      // An unchosen button is white, so white ink is only for a chosen dark one: PS turns white
      // when chosen, AN stays dark.
      const ink = isChosen && isDark ? colors.white : colors.ink;
      // At 40% two buttons share a row and grow to fill it, as a third would make 120%. A wide one
      // takes a row to itself.
      return (
        <Tap
          key={code}
          label={say(code)}
          aria-selected={isChosen}
          onPress={() => onChoose(code)}
          style={[
            styles.clip,
            { borderColor: color },
            !isLow && { flexBasis: isWide ? '100%' : '40%' },
            isChosen && { backgroundColor: color },
          ]}
        >
          <Icon name="play" size={18} color={ink} />
          <Txt bold kind="small" inBar={isTight} color={ink} style={styles.label}>
            {say(code)}
          </Txt>
        </Tap>
      );
    });
  if (!isLow) return <View style={styles.bar}>{buttons}</View>;
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      style={styles.low}
      contentContainerStyle={styles.row}
    >
      {buttons}
    </ScrollView>
  );
}
/**
 * The low bar must not grow, or it would take height from its neighbours; its content may, so that
 * a few buttons fill the width.
 */
const styles = StyleSheet.create({
  bar: { flexDirection: 'row', flexWrap: 'wrap', gap: space.s },
  low: { flexGrow: 0 },
  row: { flexGrow: 1, gap: space.s },
  clip: {
    flexGrow: 1,
    minHeight: touch,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: space.s,
    paddingHorizontal: space.m,
    borderRadius: radius.round,
    borderWidth: 3,
    backgroundColor: colors.white,
  },
  label: { flexShrink: 1 },
});
