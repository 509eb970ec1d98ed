import { useMemo, useState } from 'react';
import { Animated, type DimensionValue, PanResponder, StyleSheet, View } from 'react-native';
import type { App } from '../../app/App';
import { tabBarHeight } from '../../app/layout';
import { say } from '../../app/talk';
import { Backdrop } from '../../ui/Backdrop';
import { Cover } from '../../ui/Cover';
import { FingerArea } from '../../ui/FingerArea';
import { Icon } from '../../ui/Icon';
import { grown } from '../../ui/letters';
import type { Reveal } from '../../ui/Reveal';
import { Tap } from '../../ui/Tap';
import { Txt } from '../../ui/Txt';
import { colors, size as letters, radius, shadow, space } from '../../ui/theme';
import { type FuncName, menuLook } from '../items';
import { circleTitles, navigationTexts } from '../texts';

interface Props {
  app: App;
  menu: Reveal;
  items: FuncName[];
  activeFuncName?: FuncName;
  onChoose: (funcName: FuncName) => void;
}
/** How wide the longest word is, in the letters of a phone and in those of a tablet. */
const WORD = { tiny: 60, body: 84 } as const;
const WIDEST = 640;

/** As many beside each other as have room for whole words, and about as many in each line. */
function columnsFor(count: number, { screenWidth, isTablet }: App['state']): number {
  const kind = isTablet ? 'body' : 'tiny';
  const room = Math.min(screenWidth, WIDEST) - 2 * space.s;
  const fitting = Math.floor(room / grown(WORD[kind], letters[kind]));
  return Math.ceil(count / Math.ceil(count / Math.max(fitting, 1)));
}

/** Rises from behind the tab bar, which stays in front of it. */
export function CircleMenu({ app, menu, items, activeFuncName, onChoose }: Props) {
  const [swipeMenuHeight, setHeight] = useState(160);
  const close = () => menu.move(false);
  const width = `${100 / columnsFor(items.length, app.state)}%` as const;
  const swipes = useMemo(() => downwardSwipe(() => menu.move(false)), [menu]);
  return (
    <Cover
      name={say(app, navigationTexts, 'more')}
      isOn={menu.isOpen}
      isMenu
      onEscape={close}
      // It ends where the tab bar does.
      style={[styles.cover, { bottom: app.state.safeBottomHeight }]}
    >
      <Backdrop onPress={close} opacity={menu.progress} />
      <Animated.View
        {...swipes.panHandlers}
        onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
        style={[
          styles.panel,
          {
            bottom: tabBarHeight(app.state) + 1,
            backgroundColor: app.state.appColor.bottomBarBG,
            opacity: menu.progress,
            transform: [{ translateY: menu.from(swipeMenuHeight, 0) }],
          },
        ]}
      >
        <FingerArea onPress={close} style={styles.grip}>
          <View style={styles.handle} />
        </FingerArea>
        <View accessibilityRole="menu" style={styles.row}>
          {items.map((funcName) => (
            <CircleItem
              key={funcName}
              app={app}
              funcName={funcName}
              isActive={funcName === activeFuncName}
              width={width}
              onPress={() => onChoose(funcName)}
            />
          ))}
        </View>
      </Animated.View>
    </Cover>
  );
}
/** A finger that taps slips by less. */
const SWIPE = 24;
const downwardSwipe = (close: () => void) =>
  PanResponder.create({
    onMoveShouldSetPanResponder: (_, { dx, dy }) => dy > SWIPE && Math.abs(dx) < 80,
    onPanResponderRelease: (_, { vy }) => vy > 0.3 && close(),
  });

interface ItemProps {
  app: App;
  funcName: FuncName;
  isActive: boolean;
  width: DimensionValue;
  onPress: () => void;
}
function CircleItem({ app, funcName, isActive, width, onPress }: ItemProps) {
  const { icon, color } = menuLook(funcName);
  const title = say(app, circleTitles, funcName);
  const size = app.state.isTablet ? 76 : 56;
  return (
    <Tap
      label={title}
      accessibilityRole="menuitem"
      give={0.88}
      onPress={onPress}
      style={[styles.item, { width }]}
    >
      <View style={[styles.disc, { width: size, height: size, backgroundColor: color }]}>
        <Icon name={icon} size={size * (funcName === 'coin' ? 0.58 : 0.5)} color={colors.white} />
      </View>
      <Txt bold={isActive} kind={app.state.isTablet ? 'body' : 'tiny'} center lines={2} color={colors.black}>
        {title}
      </Txt>
      <View style={[styles.line, isActive && { backgroundColor: color }]} />
    </Tap>
  );
}

const styles = StyleSheet.create({
  cover: { ...StyleSheet.absoluteFill, pointerEvents: 'box-none' },
  panel: {
    position: 'absolute',
    left: 0,
    right: 0,
    borderTopLeftRadius: radius.l,
    borderTopRightRadius: radius.l,
    ...shadow.lifted,
  },
  grip: { height: 28, alignItems: 'center', justifyContent: 'center' },
  handle: { width: 60, height: 6, borderRadius: 3, backgroundColor: colors.off },
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    rowGap: space.s,
    alignSelf: 'center',
    width: '100%',
    maxWidth: WIDEST,
    paddingBottom: space.xl,
    paddingHorizontal: space.s,
  },
  item: { alignItems: 'center', gap: space.xs },
  disc: { borderRadius: radius.round, alignItems: 'center', justifyContent: 'center' },
  line: { width: 30, height: 4, borderRadius: 2 },
});
