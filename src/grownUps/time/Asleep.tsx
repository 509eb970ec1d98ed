import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { grown } from '../../ui/letters';
import { Txt } from '../../ui/Txt';
import { colors, radius, space } from '../../ui/theme';
import { useWindow } from '../../ui/window';
import { SleepyBear } from './SleepyBear';

interface Props {
  title: string;
  text: string;
  /** The way out. It stays in view, however large the letters are. */
  children: ReactNode;
}
/** From so high a window on, for letters of the usual size, the bear is large and what lies behind the words does them no harm. */
const ROOMY = { upright: 420, across: 250 };

/** A bear that has fallen asleep: above what is said to the child or, held across, beside it. */
export function Asleep({ title, text, children }: Props) {
  const { width, height } = useWindow();
  const isUpright = height > width;
  const isRoomy = height >= grown(ROOMY[isUpright ? 'upright' : 'across']);
  const bear = isUpright ? (isRoomy ? width * 0.48 : height * 0.16) : height * 0.42;
  return (
    <View style={[styles.content, !isUpright && styles.across]}>
      <SleepyBear height={Math.min(bear, 320)} />
      <View style={[styles.side, !isRoomy && styles.ground]}>
        <ScrollView bounces={false} style={styles.scroll} contentContainerStyle={styles.words}>
          <Txt accessibilityRole="header" bold kind="title" center color={colors.white}>
            {title}
          </Txt>
          <Txt kind="small" center color={colors.white}>
            {text}
          </Txt>
        </ScrollView>
        {children}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  content: {
    flex: 1,
    alignSelf: 'stretch',
    alignItems: 'center',
    justifyContent: 'center',
    gap: space.l,
    padding: space.l,
  },
  across: { flexDirection: 'row-reverse', gap: space.xxl },
  side: { flexShrink: 1, maxWidth: 420, maxHeight: '100%', alignItems: 'center', gap: space.l },
  ground: {
    padding: space.s,
    gap: space.s,
    borderRadius: radius.l,
    backgroundColor: 'rgba(20, 28, 68, 0.75)',
  },
  scroll: { flexGrow: 0, flexShrink: 1 },
  words: { gap: space.m },
});
