import { Animated, StyleSheet, View } from 'react-native';
import type { App } from '../../app/App';
import { isLow, tabBarHeight } from '../../app/layout';
import { BackPress } from '../../ui/BackPress';
import { inReach } from '../../ui/Cover';
import { Icon } from '../../ui/Icon';
import { type Reveal, useReveal } from '../../ui/Reveal';
import { Tap } from '../../ui/Tap';
import { colors, radius, shadow } from '../../ui/theme';
import { runItem } from '../actions';
import { currentItem } from '../destinations';
import { type FuncName, tabsOf } from '../items';
import { CircleMenu } from './CircleMenu';
import { TabButton } from './TabButton';

/** The bar below the homes, and the menu that rises from its middle. */
export function TabBar({ app }: { app: App }) {
  const activeFuncName = currentItem(app);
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
        accessibilityRole="tablist"
        {...inReach}
        style={[
          styles.bar,
          { height: tabBarHeight(app.state) + 1, backgroundColor: app.state.appColor.bottomBarBG },
        ]}
      >
        {bar.map((name) =>
          name === 'more' ? (
            <MoreButton key={name} menu={menu} isLow={isLow(app.state)} />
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
    </>
  );
}

const MoreButton = ({ menu, isLow }: { menu: Reveal; isLow: boolean }) => {
  const rotate = menu.progress.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '135deg'] });
  return (
    <View style={styles.place}>
      <Tap
        label="+"
        accessibilityState={{ expanded: menu.isOpen }}
        give={0.85}
        onPress={() => menu.move(!menu.isOpen)}
        style={[styles.more, isLow && styles.lower]}
      >
        <Animated.View style={{ transform: [{ rotate }] }}>
          <Icon name="plus" size={32} color={colors.ink} />
        </Animated.View>
      </Tap>
    </View>
  );
};

const styles = StyleSheet.create({
  bar: {
    borderTopWidth: 1,
    borderTopColor: colors.line,
    flexDirection: 'row',
    alignItems: 'flex-end',
  },
  place: { flex: 1, alignItems: 'center' },
  more: {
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
