/*
 * Keeps a tab with the child's face at the left edge and, while the countdown store says isShown,
 * trades it for a wider card with the hello and the minutes left. One reveal value drives the tab,
 * the card and the children, so they move together: the tab goes left as the card comes in and the
 * children shift right. A tap on the tab only calls onGreet; what is shown still follows from the
 * store.
 */
import type { ReactNode } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import type { Language } from '../../api/records';
import type { App } from '../../app/App';
import { MemberFace } from '../../app/members/MemberFace';
import { say } from '../../app/talk';
import { heardLength } from '../../app/texts/lengths';
import { ownFamilyRow } from '../../app/users';
import { countdownOf } from '../../grownUps/time/playTime';
import { HeardTitle } from '../../ui/HeardTitle';
import { Icon } from '../../ui/Icon';
import { useReveal } from '../../ui/Reveal';
import { useStore } from '../../ui/store';
import { Tap } from '../../ui/Tap';
import { Txt } from '../../ui/Txt';
import { childTouch, colors, radius, space } from '../../ui/theme';
import { useWindow } from '../../ui/window';
import { childTexts } from '../texts';

interface Props {
  app: App;
  width: number;
  /** Somebody wants to be greeted once more. */
  onGreet: () => void;
  /** Passes under it, and makes room. */
  children: ReactNode;
}
/** Says hello, and how much time there is left to play. It comes out of the left edge for a moment. */
export function Greeting({ app, width, onGreet, children }: Props) {
  const { isShown, timeLeft } = useStore(countdownOf(app));
  const reveal = useReveal(isShown);
  const { left } = useWindow().insets;
  // Can be missing: then the hello is the one without a name, and no card is drawn.
  const me = ownFamilyRow(app.state.asyncStorage);
  const userName = me?.permit_user_name;
  const hello = userName ? say(app, childTexts, 'hello', { userName }) : say(app, childTexts, 'helloChild');
  // One element used twice, in the tab and in the card, so the face looks the same when one
  // replaces the other.
  const face = <MemberFace member={me} size={48} style={styles.face} />;
  // How far the children move. A third of the width is kept between LEAST and MOST: 390 gives 130,
  // raised to 210; 900 gives 300; 1200 gives 400, cut to 320. childTouch comes off because the
  // card adds it again, so its right edge ends space.s before the full amount.
  const aside = Math.min(MOST, Math.max(LEAST, width / 3)) - childTouch;
  // The tab and the card reach left by the inset, so their colour runs to the edge of the screen,
  // while padding or alignment keeps the face clear of it. Hidden, the card is shifted by slightly
  // more than its own width. It lets touches through, and its hello is hidden from screen readers
  // because HeardTitle has the same text.
  return (
    <View style={styles.row}>
      <HeardTitle text={hello} />
      <Animated.View style={[styles.below, { transform: [{ translateX: reveal.from(0, aside) }] }]}>
        {children}
      </Animated.View>
      <Animated.View style={{ transform: [{ translateX: reveal.from(0, -childTouch) }] }}>
        <Tap
          label={userName ?? hello}
          give={1.1}
          onPress={onGreet}
          style={[styles.tab, { width: childTouch + left, marginLeft: -left }]}
        >
          {face}
        </Tap>
      </Animated.View>
      {me && reveal.isShown && (
        <Animated.View
          pointerEvents="none"
          style={[
            styles.card,
            {
              left: -left,
              paddingLeft: left + 6,
              width: left + aside + childTouch - space.s,
              transform: [{ translateX: reveal.from(-left - aside - childTouch, 0) }],
            },
          ]}
        >
          {face}
          <View style={styles.words}>
            <Txt aria-hidden bold inBar lines={1} color={colors.greenDark}>
              {hello}
            </Txt>
            {timeLeft > 0 && (
              <TimeLeft language={app.state.language} minutes={Math.ceil(timeLeft / 60_000)} />
            )}
          </View>
        </Animated.View>
      )}
    </View>
  );
}
/** Upright, a third of the width would hold no name. */
const LEAST = 210;
/**
 * Takes effect from a width of 960 on, as LEAST does below 630.
 */
const MOST = 320;

/**
 * The minutes come in rounded up, so 61 seconds show as 2 and the last second still as 1; at zero
 * the caller leaves this out. heardLength is given seconds, hence the 60, and replaces the bare
 * number for a screen reader.
 */
const TimeLeft = ({ language, minutes }: { language: Language; minutes: number }) => (
  <View accessible accessibilityLabel={heardLength(language, minutes * 60)} style={styles.time}>
    <Icon name="clock" size={18} color={colors.orange} />
    <Txt bold kind="small">
      {minutes}
    </Txt>
  </View>
);

/**
 * The children's layer is absolute and takes no place in the row, so the tab stays at the left
 * whatever lies under it. Only the right corners are round, as the left ones lie at the edge.
 */
const styles = StyleSheet.create({
  row: { flex: 1, flexDirection: 'row', alignItems: 'center' },
  below: { ...StyleSheet.absoluteFill },
  tab: {
    height: childTouch,
    paddingRight: 4,
    alignItems: 'flex-end',
    justifyContent: 'center',
    borderTopRightRadius: radius.round,
    borderBottomRightRadius: radius.round,
    backgroundColor: colors.green,
  },
  face: { borderWidth: 3, borderColor: colors.white },
  card: {
    position: 'absolute',
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.s,
    padding: 6,
    paddingRight: space.l,
    borderTopRightRadius: radius.round,
    borderBottomRightRadius: radius.round,
    backgroundColor: colors.white,
    boxShadow: '0 4px 12px rgba(43, 70, 43, 0.22)',
  },
  words: { flexShrink: 1 },
  time: { flexDirection: 'row', alignItems: 'center', gap: space.xs },
});
