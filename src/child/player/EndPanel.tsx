/*
 * Covers the finished film with up to four round buttons and a way out. The caller decides which
 * buttons there are by the handlers it passes; only replay is required. The panel keeps no state
 * and doesn't hide itself, so each handler has to bring about what comes next.
 */
import { StyleSheet, View } from 'react-native';
import type { App } from '../../app/App';
import { say } from '../../app/talk';
import { Cover, WayOut } from '../../ui/Cover';
import { FingerArea } from '../../ui/FingerArea';
import { Icon, type IconName } from '../../ui/Icon';
import { useShape } from '../../ui/shape';
import { playEffect } from '../../ui/sounds';
import { Tap } from '../../ui/Tap';
import { Txt } from '../../ui/Txt';
import { colors, radius, shadow, space } from '../../ui/theme';
import { type ChildText, childTexts } from '../texts';

interface Props {
  app: App;
  /** Missing: there is none. */
  onPrevious?: () => void;
  onReplay: () => void;
  onGame?: () => void;
  onNext?: () => void;
  /**
   * Reached in three ways: by escape, by a tap on the dark ground and by `WayOut`.
   */
  onClose: () => void;
}
/** The film is over: once more, a game, or another one? */
export function EndPanel({ app, onPrevious, onReplay, onGame, onNext, onClose }: Props) {
  const shape = useShape();
  const isLarge = shape.startsWith('tablet');
  // With the 26 added below, a choice is 158 wide on a tablet and 110 on other shapes.
  const side = isLarge ? 132 : 84;
  // Labels are wider than what stands above them.
  const width = side + 26;
  // Gives undefined without a handler, which React draws as nothing, so the remaining choices
  // close up around the centre.
  const button = (icon: IconName, text: ChildText, color: string, onPress?: () => void) =>
    onPress && (
      <Tap
        label={say(app, childTexts, text)}
        give={1.15}
        onPress={onPress}
        style={[styles.choice, { width }]}
      >
        <View style={[styles.round, { width: side, height: side, backgroundColor: color }]}>
          <Icon name={icon} size={side * 0.55} color={colors.white} />
        </View>
        <Txt bold center kind={isLarge ? 'large' : 'small'} lines={2} color={colors.white}>
          {say(app, childTexts, text)}
        </Txt>
      </Tap>
    );
  // Names the cover for screen readers; it isn't drawn as text here.
  const isOver = say(app, childTexts, 'filmIsOver');
  return (
    <Cover name={isOver} onEscape={onClose} style={StyleSheet.absoluteFill}>
      <FingerArea
        onPress={() => {
          // Played here because this handler belongs to the ground alone; the other ways to close
          // call `onClose` directly.
          playEffect('pop');
          onClose();
        }}
        style={styles.panel}
      >
        <View style={[styles.choices, shape === 'phone' && { maxWidth: 2 * width + space.l }]}>
          {button('previous', 'prevResource', '#3f9f2e', onPrevious)}
          {button('retry', 'replay', colors.blue, onReplay)}
          {button('game', 'game', colors.orange, onGame)}
          {button('next', 'nextResource', '#3f9f2e', onNext)}
        </View>
      </FingerArea>
      <WayOut onPress={onClose} />
    </Cover>
  );
}
/**
 * The panel fills the whole cover, so `WayOut` has to follow it in the tree to be drawn on top. On
 * an upright phone `choices` is limited to two widths and one gap, 220 plus `space.l`, so a third
 * choice starts a new row.
 */
const styles = StyleSheet.create({
  panel: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    // What the film has written below itself would mix with the labels.
    backgroundColor: 'rgba(0,0,0,0.88)',
  },
  // On a phone held upright, two and two.
  choices: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: space.l },
  choice: { alignItems: 'center', gap: space.s },
  round: {
    borderRadius: radius.round,
    alignItems: 'center',
    justifyContent: 'center',
    ...shadow.lip,
  },
});
