import { memo, useContext, useLayoutEffect, useMemo, useReducer, useRef, useState } from 'react';
import { Animated, Keyboard, StyleSheet, View } from 'react-native';
import { endErrands } from '../app/errand';
import { liesOnBlack, rulesOf } from '../app/routes';
import type { ScreenContext } from '../app/Screen';
import { aside } from '../platform/aside';
import { useKeyboardPlace } from '../platform/focus';
import { Stillness } from '../platform/stillness';
import { outOfReach } from '../ui/Cover';
import { FirstMoment } from '../ui/FirstMoment';
import { glide, inPlace, opaque } from '../ui/motion';
import { InView, Named, useScreenNames } from '../ui/names';
import { colors } from '../ui/theme';
import { Ends, useLine, useReach, useWindow } from '../ui/window';
import { OuterScreen, ScreenHost, type ScreenSource } from './ScreenHost';
import { type Admits, type Move, type OpenScreen, ScreenStack } from './ScreenStack';

export type RouteTable = Readonly<Record<string, ScreenSource>>;

interface RouteStackProps {
  /** Never changes while the stack is there. */
  routes: RouteTable;
  /** Where it begins: one screen, or several that lie one on the other. */
  initial: string | readonly string[];
  /** Handed to every screen as its properties; it may hold more than the common ones. */
  context: ScreenContext;
  /** After every change, of a parameter too; the new screen is there by then. */
  onChange?: (previous: readonly OpenScreen[], current: readonly OpenScreen[]) => void;
  /** Asked before any screen comes into view. Never changes either. */
  admits?: Admits;
  /** What the system's bars take of it. */
  top?: number;
  bottom?: number;
  /** What an iPhone's line covers of it; inside a screen as much as of that. */
  line?: number;
}

/**
 * Screens lying one on the other. The app has one; a flow of a few steps inside a screen has another:
 *
 *   <RouteStack routes={{ Password1, Password2 }} initial="Password1" context={{ ...this.props, flow: this }} />
 *
 * Inside such a flow `navigation` knows the routes outside too: `navigate` and `push` open those on the outer stack,
 * and `goBack` on the first step closes the flow. The screen that holds the flow leaves the system's back button to the
 * steps: its `onBackPress` answers false.
 */
export const RouteStack = memo(function RouteStack({
  routes,
  initial,
  context,
  onChange,
  admits,
  top: upper = 0,
  bottom = 0,
  line,
}: RouteStackProps) {
  const outer = useContext(OuterScreen);
  const outerLine = useLine();
  const [changes, redraw] = useReducer((count: number) => count + 1, 0);
  const [stack] = useState(() => new ScreenStack(Object.keys(routes), initial, redraw, outer, admits));
  const told = useRef(stack.screens);
  const { screens, move, top } = stack;

  useLayoutEffect(() => {
    const previous = told.current;
    told.current = stack.screens;
    if (!changes) return;
    onChange?.(previous, stack.screens);
    endErrands(context.app);
  }, [changes, stack, onChange, context]);
  useLayoutEffect(() => {
    if (!move) return;
    Keyboard.dismiss();
    const slide = glide(move.progress, move.isOpening ? 1 : 0, 300);
    slide.start(({ finished }) => finished && stack.rest(move));
    return () => slide.stop();
  }, [move, stack]);

  const leaving = move && !move.isOpening ? [move.screen] : [];
  const below = move?.isOpening ? screens[screens.length - 2] : top;
  return (
    <View style={[styles.stack, useReach()]}>
      {[...screens, ...leaving].map((screen) => (
        <Card
          key={screen.key}
          isOnTop={screen === top}
          isShown={screen === top || screen === below || screen === move?.screen}
          isKept={screen === screens[screens.length - 2] || rulesOf(screen.name).staysBelow === true}
          move={screen === below || screen === move?.screen ? move : undefined}
          isMoving={screen === move?.screen}
          upper={upper}
          lower={bottom}
          line={line ?? outerLine}
          hasNoBar={rulesOf(screen.name).hasNoBar === true}
          ends={colors[liesOnBlack(screen) ? 'black' : 'white']}
          sides={colors[liesOnBlack(screen) ? 'black' : (rulesOf(screen.name).sides ?? 'ground')]}
        >
          <ScreenHost source={routes[screen.name]} context={context} screen={screen} params={screen.params} />
        </Card>
      ))}
      <FirstMoment key={top.key} isMoving={Boolean(move)} />
    </View>
  );
});

interface CardProps {
  isOnTop: boolean;
  isShown: boolean;
  /** While it isn't shown it stays as it is. Of the others nothing is displayed, however many they are. */
  isKept: boolean;
  move?: Move;
  /** Slides over the one below, which gives way a little. */
  isMoving: boolean;
  /** What the system's bars take. */
  upper: number;
  lower: number;
  line: number;
  /** It draws up to the top by itself. */
  hasNoBar: boolean;
  /** The colours behind the system's bars, and at the sides that an island or the system's buttons take. */
  ends: string;
  sides: string;
  children: React.ReactNode;
}
function Card({
  isOnTop,
  isShown,
  isKept,
  move,
  isMoving,
  upper,
  lower,
  line,
  hasNoBar,
  ...props
}: CardProps) {
  const { width, insets } = useWindow();
  const ends = useMemo(
    () => ({ top: hasNoBar ? upper : 0, bottom: lower, line }),
    [hasNoBar, upper, lower, line],
  );
  const area = useRef<View>(null);
  useKeyboardPlace(area, isOnTop);
  const isStill = useContext(Stillness) || !isOnTop;
  const isInView = useContext(InView) && isOnTop;
  const names = useScreenNames(isInView);
  const opacity = isMoving && move?.isFading ? move.progress : opaque;
  const translateX =
    !move?.isFading &&
    move?.progress.interpolate({
      inputRange: [0, 1],
      outputRange: isMoving ? [width, 0] : [0, -width / 4],
    });
  return (
    <Animated.View
      ref={area}
      tabIndex={-1}
      {...outOfReach(!isShown)}
      style={[
        styles.card,
        {
          borderTopWidth: upper,
          borderBottomWidth: lower,
          borderLeftWidth: insets.left,
          borderRightWidth: insets.right,
          borderTopColor: props.ends,
          borderBottomColor: props.ends,
          borderLeftColor: props.sides,
          borderRightColor: props.sides,
        },
        !isShown && (isKept ? aside : styles.hidden),
        isMoving && !move?.isFading && styles.above,
        { opacity },
        translateX ? { transform: [{ translateX }] } : inPlace,
      ]}
    >
      <Ends value={ends}>
        <Stillness value={isStill}>
          <InView value={isInView}>
            <Named value={names}>{props.children}</Named>
          </InView>
        </Stillness>
      </Ends>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  stack: { flex: 1, overflow: 'hidden' },
  card: { ...StyleSheet.absoluteFill, backgroundColor: colors.white },
  hidden: { display: 'none' },
  above: { boxShadow: '0 0 24px rgba(43, 43, 51, 0.2)' },
});
