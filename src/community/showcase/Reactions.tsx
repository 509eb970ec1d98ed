/*
 * Shows the reactions to a work and lets somebody give, change or take back their own.
 * `ReactionButton` sits below the work and `ReactionChoice` lies over it; they meet in the
 * `choosing` store, where a long press puts the id of the work. Both hand the change to `react`.
 * While it is under way the button already shows the new reaction, at half opacity.
 */
import { useEffect, useRef, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { isSameId } from '../../api/ids';
import type { Id } from '../../api/records';
import { type HighlightRecord, REACTIONS, type Reaction } from '../../api/showcase';
import type { App } from '../../app/App';
import { useUnderWay } from '../../app/change';
import { say } from '../../app/talk';
import { feelLongPress } from '../../platform/feel';
import { Icon, type IconName } from '../../ui/Icon';
import { bounce } from '../../ui/motion';
import { useReveal } from '../../ui/Reveal';
import { RoundButton } from '../../ui/RoundButton';
import { useTightWords } from '../../ui/shape';
import { createStore, useStore } from '../../ui/store';
import { Tap } from '../../ui/Tap';
import { Touchable } from '../../ui/Touchable';
import { Txt } from '../../ui/Txt';
import { colors, radius, shadow, space, touch } from '../../ui/theme';
import { showcaseTexts } from './texts';
import { COUNTS, NONE, react, reactionTo } from './works';

/**
 * The `Record` type demands a look for each kind of reaction, so a new one doesn't compile until
 * it has an icon and a colour here.
 */
const LOOKS: Record<Reaction | 'comment', { icon: IconName; color: string }> = {
  HEART: { icon: 'heart', color: '#d90f0f' },
  LIKE: { icon: 'like', color: '#1566c2' },
  FUN: { icon: 'fun', color: '#eba905' },
  comment: { icon: 'message', color: '#2fa600' },
};

/** The work for which somebody looks for the right reaction. */
const choosing = createStore<Id | undefined>(undefined);

interface Props {
  app: App;
  work: HighlightRecord;
  /** Its letters never grow: a film needs the room. */
  inBar?: boolean;
}

/** How many have reacted in which way, and how many have said something. */
const countsOf = (work: HighlightRecord): { kind: Reaction | 'comment'; count: Id }[] => [
  ...REACTIONS.map((kind) => ({ kind, count: work[COUNTS[kind]] ?? 0 })),
  ...(work.is_comment === 'Y' ? [{ kind: 'comment' as const, count: work.num_of_comment ?? 0 }] : []),
];
/** What the icons say to the eye. */
export const countWords = ({ app, work }: Props): string =>
  countsOf(work)
    .map(({ kind, count }) => `${say(app, showcaseTexts, kind)}: ${count}`)
    .join(', ');
/**
 * Read out as one image with the words of `countWords`, instead of bare numbers one by one.
 */
export const Counts = (props: Props) => (
  <View accessible role="img" accessibilityLabel={countWords(props)} style={styles.counts}>
    {countsOf(props.work).map(({ kind, count }) => (
      <View key={kind} style={styles.count}>
        <Icon name={LOOKS[kind].icon} size={18} color={LOOKS[kind].color} />
        <Txt kind="small" inBar={props.inBar} color={colors.inkSoft}>
          {count}
        </Txt>
      </View>
    ))}
  </View>
);

/** A touch likes the work or takes the reaction back; a long one offers the others. */
export function ReactionButton({ app, work, inBar }: Props) {
  const isTight = useTightWords();
  const own = work.user_like?.type;
  // Undefined while nothing is under way. Taking a reaction back needs a value of its own, `NONE`,
  // to be told from that.
  const chosen = useUnderWay<Reaction | typeof NONE>(app, reactionTo(work.ur_id));
  // What is under way goes before what is recorded. With HEART recorded, a pending FUN shows FUN,
  // a pending `NONE` shows no reaction, and with nothing pending HEART stays.
  const shown = chosen === NONE ? undefined : (chosen ?? own);
  const [scale] = useState(() => new Animated.Value(1));
  // Starts with the present reaction, so that a card doesn't bounce when it first appears.
  const before = useRef(own);
  useEffect(() => {
    // Bounces once the record itself has a new reaction, not while that is under way, and not when
    // one is taken back.
    if (own && own !== before.current) bounce(scale).start();
    before.current = own;
  }, [own, scale]);
  // Without a reaction the button is a faint thumb with the word for LIKE, which is what a touch
  // would give.
  const { icon, color } = shown ? LOOKS[shown] : { icon: 'like' as const, color: colors.inkFaint };
  const text = say(app, showcaseTexts, shown ?? 'like');
  return (
    <Tap
      label={text}
      accessibilityState={{ selected: Boolean(shown) }}
      onPress={() => void react(app, work, own ? undefined : 'LIKE')}
      onLongPress={() => {
        feelLongPress();
        // The store holds one id, so opening the choice for this work closes that of another.
        choosing.set(work.ur_id);
      }}
      style={[styles.button, chosen && styles.onItsWay]}
    >
      <Animated.View style={{ transform: [{ scale }] }}>
        <Icon name={icon} size={26} color={color} />
      </Animated.View>
      <Txt bold kind="small" lines={1} inBar={inBar || isTight}>
        {text}
      </Txt>
    </Tap>
  );
}

/** The reactions, over the work that they are for. */
export function ReactionChoice({ app, work }: Props) {
  const isOpen = isSameId(useStore(choosing), work.ur_id);
  const reveal = useReveal(isOpen);
  // Comes after the hooks, which have to run in the same order at each drawing.
  if (!reveal.isShown) return null;
  const close = () => choosing.set(undefined);
  // The veil fills the space behind the bar, and a touch on it closes the choice without reacting.
  // The bar is drawn later and so receives its own touches.
  return (
    <Animated.View style={[StyleSheet.absoluteFill, { opacity: reveal.progress }]}>
      <Touchable
        accessibilityLabel={say(app, showcaseTexts, 'close')}
        onPress={close}
        style={[StyleSheet.absoluteFill, styles.veil]}
      />
      <Animated.View style={[styles.bar, { transform: [{ translateY: reveal.from(100, 0) }] }]}>
        {REACTIONS.map((kind) => (
          <RoundButton
            key={kind}
            icon={LOOKS[kind].icon}
            label={say(app, showcaseTexts, kind)}
            color={colors.white}
            fill={LOOKS[kind].color}
            onPress={() => {
              // Closes before the change is sent, so the choice doesn't wait for the answer.
              close();
              void react(app, work, kind);
            }}
          />
        ))}
      </Animated.View>
    </Animated.View>
  );
}

/** Around them. */
const EDGE = 2;
/** The least room in which all of them can be touched. */
export const CHOICE = REACTIONS.length * touch + 2 * EDGE;

/**
 * The bar takes the width of the work up to `maxWidth`. Its padding is the `EDGE` counted twice in
 * `CHOICE`: with three reactions and a `touch` of 44, that would be 3 * 44 + 4 = 136.
 */
const styles = StyleSheet.create({
  counts: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: space.s },
  count: { flexDirection: 'row', alignItems: 'center', gap: 2 },
  button: {
    minHeight: touch,
    paddingHorizontal: space.s,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: space.xs,
  },
  onItsWay: { opacity: 0.5 },
  veil: { backgroundColor: 'rgba(0,0,0,0.4)' },
  bar: {
    position: 'absolute',
    bottom: space.s,
    alignSelf: 'center',
    width: '100%',
    maxWidth: CHOICE + 4 * space.xs,
    padding: EDGE,
    borderRadius: radius.round,
    flexDirection: 'row',
    justifyContent: 'space-between',
    backgroundColor: colors.white,
    ...shadow.lifted,
  },
});
