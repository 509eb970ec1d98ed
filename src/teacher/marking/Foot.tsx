/*
 * Draws the bar for the class as a whole, with the publish switch and, where onRemind is given,
 * the reminder button. The caller owns isPublished and learns of a touch through onPublish. The
 * two parts stand in a row, or below each other when useFewLetters says so. Both hooks in the
 * style list run on every render, because neither stands behind a condition.
 */
import { StyleSheet, View } from 'react-native';
import type { App } from '../../app/App';
import { say } from '../../app/talk';
import { Button } from '../../ui/Button';
import { useFewLetters } from '../../ui/shape';
import { Toggle } from '../../ui/Toggle';
import { Txt } from '../../ui/Txt';
import { colors, shadow, space } from '../../ui/theme';
import { useReach } from '../../ui/window';
import { markingTexts } from './texts';

interface Props {
  app: App;
  isPublished: boolean;
  onPublish: (isPublished: boolean) => void;
  /** Somebody has handed in nothing. */
  onRemind?: () => void;
}
/** What concerns the class as a whole. */
export const Foot = ({ app, isPublished, onPublish, onRemind }: Props) => (
  <View style={[styles.foot, useFewLetters() && styles.column, useReach(space.s)]}>
    <View style={styles.item}>
      <Toggle
        label={say(app, markingTexts, 'publishComment')}
        isOn={isPublished}
        color={colors.plum}
        onChange={onPublish}
      />
      <Txt bold even kind="small" style={styles.text}>
        {say(app, markingTexts, 'publishComment')}
      </Txt>
    </View>
    {onRemind && (
      <View style={styles.text}>
        <Button
          small
          kind="plain"
          icon="bell"
          color={colors.orange}
          title={say(app, markingTexts, 'sendNotification')}
          onPress={onRemind}
        />
      </View>
    )}
  </View>
);

/**
 * `column` comes after `foot` in the style list, so its direction wins and the rest of `foot`
 * stays. The words may shrink, so they break into lines before they push the switch out.
 */
const styles = StyleSheet.create({
  foot: {
    paddingVertical: space.xs,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-evenly',
    gap: space.s,
    backgroundColor: colors.white,
    ...shadow.lifted,
  },
  column: { flexDirection: 'column' },
  item: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: space.s },
  text: { flexShrink: 1 },
});
