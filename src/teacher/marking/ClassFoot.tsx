/*
 * Draws the bar under a class: a switch that publishes the comments and, where onRemind is given,
 * a button that reminds. Nothing is kept here, so the switch shows isPublished and the caller has
 * to hand back the new value after onPublish. Both parts state the width they want, and the row
 * breaks in two when these don't fit side by side. The switch carries the words as its label, so
 * the visible text is hidden from screen readers and isn't said twice.
 */
import { StyleSheet, View } from 'react-native';
import type { App } from '../../app/App';
import { say } from '../../app/talk';
import { Button } from '../../ui/Button';
import { grown } from '../../ui/letters';
import { Toggle } from '../../ui/Toggle';
import { Txt } from '../../ui/Txt';
import { colors, shadow, size, space } from '../../ui/theme';
import { useReach } from '../../ui/window';
import { markingTexts } from './texts';

interface Props {
  app: App;
  isPublished: boolean;
  onPublish: (isPublished: boolean) => void;
  /** Somebody has handed in nothing. */
  onRemind?: () => void;
}
/** The words take two lines of this width each. Where letters are large, one stands below the other. */
const PUBLISH = 66;
const REMIND = 85;
/** What stands beside the words, with the room around it. */
const TOGGLE = 80;
/**
 * With letters that grown leaves alone, the switch wants 80 + 66 = 146 and the reminder 58 + 85 =
 * 143. One row then takes 289 and the gap.
 */
const BELL = 58;

/** What concerns the class as a whole. */
export const ClassFoot = ({ app, isPublished, onPublish, onRemind }: Props) => (
  <View style={[styles.foot, useReach(space.s)]}>
    <View style={[styles.item, { flexBasis: TOGGLE + grown(PUBLISH, size.small) }]}>
      <Toggle
        label={say(app, markingTexts, 'publishComment')}
        isOn={isPublished}
        color={colors.plum}
        onChange={onPublish}
      />
      <Txt aria-hidden bold even kind="small" style={styles.text}>
        {say(app, markingTexts, 'publishComment')}
      </Txt>
    </View>
    {onRemind && (
      <View style={[styles.reminder, { flexBasis: BELL + grown(REMIND, size.small) }]}>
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
 * Lines are broken by flexBasis before anything shrinks. After that flexGrow shares out what is
 * left of a line, and flexShrink lets a part alone on its line be narrower than it asked.
 */
const styles = StyleSheet.create({
  foot: {
    paddingVertical: space.xs,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    gap: space.s,
    backgroundColor: colors.white,
    ...shadow.lifted,
  },
  item: {
    flexGrow: 1,
    flexShrink: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: space.s,
  },
  reminder: { flexGrow: 1, flexShrink: 1, alignItems: 'center' },
  text: { flexShrink: 1 },
});
