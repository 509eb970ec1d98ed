import { useEffect, useRef } from 'react';
import { Animated, StyleSheet, View, type ViewStyle } from 'react-native';
import type { App } from '../../app/App';
import { isLow, tabBarHeight } from '../../app/layout';
import { say } from '../../app/talk';
import { inReach } from '../../platform/focus';
import { tellPlace } from '../../platform/heard';
import { BackPress } from '../../ui/BackPress';
import { DOUBLE_TAP } from '../../ui/goingOn';
import { Icon } from '../../ui/Icon';
import { type Reveal, useReveal } from '../../ui/Reveal';
import { Tap } from '../../ui/Tap';
import { colors, radius, shadow } from '../../ui/theme';
import { useReach } from '../../ui/window';
import { runItem } from '../actions';
import { currentItem } from '../destinations';
import { type FuncName, tabsOf } from '../items';
import { navigationTexts } from '../texts';
import { menuTitle } from '../titles';
import { CircleMenu } from './CircleMenu';
import { TabButton } from './TabButton';

/** The bar below the homes, and the menu that rises from its middle. */
export function TabBar({ app }: { app: App }) {
  const activeFuncName = currentItem(app);
  const place = activeFuncName && menuTitle(app, activeFuncName);
  useEffect(() => tellPlace(place), [place]);
  const menu = useReveal();
  const { bar, circle } = tabsOf(app);
  const run = (funcName: FuncName) => runItem(app, funcName);
  const isBlocked = app.state.isRefreshing || menu.isOpen;
  return (
    <>
      {menu.isOpen && <BackPress does={() => menu.move(false)} />}
      {menu.isShown && (
        <CircleMenu
          app={app}
          menu={menu}
          items={circle}
          activeFuncName={activeFuncName}
          onChoose={(funcName) => menu.move(false, () => run(funcName))}
        />
      )}
      <View
        {...(menu.isOpen && inReach)}
        style={[
          styles.bar,
          useReach(),
          { height: tabBarHeight(app.state) + 1, backgroundColor: app.state.appColor.bottomBarBG },
        ]}
      >
        <View style={styles.fill}>
          <View accessibilityRole="tablist" style={styles.tabs}>
            {bar.map((name) =>
              name === 'more' ? (
                <View key={name} style={styles.place} />
              ) : (
                <TabButton
                  key={name}
                  app={app}
                  funcName={name}
                  isActive={name === activeFuncName}
                  disabled={isBlocked}
                  onPress={() => run(name)}
                />
              ),
            )}
          </View>
          {bar.includes('more') && (
            <MoreButton
              label={say(app, navigationTexts, 'more')}
              menu={menu}
              isLow={isLow(app.state)}
              // Over the room that the tabs leave it.
              style={{ width: `${100 / bar.length}%`, left: `${(100 * bar.indexOf('more')) / bar.length}%` }}
            />
          )}
        </View>
      </View>
    </>
  );
}

interface MoreProps {
  label: string;
  menu: Reveal;
  isLow: boolean;
  style: ViewStyle;
}
function MoreButton({ label, menu, isLow, style }: MoreProps) {
  const movedAt = useRef(0);
  const toggle = () => {
    // The second of two quick taps is meant for the same thing as the first.
    if (menu.isOpen && Date.now() - movedAt.current < DOUBLE_TAP) return;
    movedAt.current = Date.now();
    menu.move(!menu.isOpen);
  };
  const rotate = menu.progress.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '135deg'] });
  return (
    <View style={[styles.more, style]}>
      <Tap
        label={label}
        accessibilityState={{ expanded: menu.isOpen }}
        give={0.85}
        onPress={toggle}
        style={[styles.plus, isLow && styles.lower]}
      >
        <Animated.View style={{ transform: [{ rotate }] }}>
          <Icon name="plus" size={32} color={colors.ink} />
        </Animated.View>
      </Tap>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    borderTopWidth: 1,
    borderTopColor: colors.line,
  },
  fill: { flex: 1 },
  tabs: { flex: 1, flexDirection: 'row', alignItems: 'flex-end' },
  place: { flex: 1 },
  more: { position: 'absolute', bottom: 0, alignItems: 'center' },
  plus: {
    width: 60,
    height: 60,
    marginBottom: 14,
    borderRadius: radius.round,
    borderWidth: 1,
    borderColor: colors.line,
    backgroundColor: colors.white,
    alignItems: 'center',
    justifyContent: 'center',
    ...shadow.soft,
  },
  lower: { width: 52, height: 52, marginBottom: 2 },
});
