/*
 * Explains the medals or the hearts in a dialog, one line for each sign. The key in SIGNS is also
 * the beginning of the text keys, so the order of the signs decides which text stands beside
 * which.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { App } from '../../app/App';
import { say } from '../../app/talk';
import { medalPictures } from '../../courses/medals';
import { Dialog } from '../../ui/Dialog';
import { Picture } from '../../ui/Picture';
import { Txt } from '../../ui/Txt';
import { space } from '../../ui/theme';
import { HeartRow } from './HeartRow';
import { achievementTexts } from './texts';

const medal = (name: 'diamond' | 'gold' | 'silver' | 'bronze') => (
  <Picture source={medalPictures[name]} fit="contain" style={{ width: 52, height: 52 }} />
);
const hearts = (count: number) => <HeartRow count={count} size={32} rest="#dcdce3" />;
/** What each sign stands for. */
const SIGNS = {
  achievementHint: (['diamond', 'gold', 'silver', 'bronze'] as const).map(medal),
  togetherHint: [0, 1, 2, 3].map(hearts),
} satisfies Record<string, ReactNode[]>;
export type SignHint = keyof typeof SIGNS;

export function Hints({ app, hint, onClose }: { app: App; hint: SignHint; onClose: () => void }) {
  // Text 0 is the title and the signs begin at 1: achievementHint1 stands beside the diamond,
  // togetherHint1 beside no filled heart and togetherHint4 beside three. A further sign needs a
  // further text.
  const text = (place: number) => say(app, achievementTexts, `${hint}${place}`);
  return (
    <Dialog title={text(0)} onClose={onClose}>
      {SIGNS[hint].map((sign, place) => (
        <View key={text(place + 1)} style={styles.line}>
          {sign}
          <Txt bold style={styles.text}>
            {text(place + 1)}
          </Txt>
        </View>
      ))}
    </Dialog>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: space.m },
  text: { flex: 1 },
});
