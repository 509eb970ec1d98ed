import { Component } from 'react';
import { StyleSheet, View } from 'react-native';
import type { App } from '../app/App';
import { measure, remeasure } from '../app/layout';
import { closePicker } from '../app/picker';
import { type Route, rulesOf } from '../app/routes';
import type { ScreenContext } from '../app/Screen';
import { Timers } from '../app/timers';
import { waits } from '../app/waits';
import { admits } from '../grownUps/border';
import { device } from '../platform/device';
import { setStatusBar } from '../platform/statusBar';
import { RouteStack } from '../stack/RouteStack';
import type { Admits, OpenScreen } from '../stack/ScreenStack';
import { colors } from '../ui/theme';
import { Overlays } from './overlays/Overlays';
import { ContactBar, fetchAhead, prepareScreen, TabBar } from './parts';
import { rootRoutes } from './screens';
import { darkenStatusBar } from './statusBar';

interface Props {
  app: App;
}
/** The way in. Its steps begin together, and the last of them opens the first screen. */
const STEPS: Route[] = ['Starter', 'PreBlank', 'Blank', 'Router'];

/** Holds every screen, and over them what belongs to no single one. */
export class Navigator extends Component<Props> {
  private readonly screenContext: ScreenContext = { app: this.props.app };
  private readonly timers = new Timers();
  private hasFetchedAhead = false;

  componentDidMount(): void {
    const { app } = this.props;
    app.prepare = (route) => prepareScreen(app, route);
    void TabBar.fetch();
  }
  componentWillUnmount(): void {
    this.timers.stopAll();
  }
  /** On Android nothing over the screens changes while the drawer has moved them aside. */
  shouldComponentUpdate(): boolean {
    return device.os === 'ios' || !this.props.app.state.isDrawerOpened;
  }

  onNavigationStateChange = (previous: readonly OpenScreen[], current: readonly OpenScreen[]): void => {
    const { app } = this.props;
    const top = current[current.length - 1];
    const prevScreen = app.state.currentScreen;
    app.put({ navigator: top, openRoutes: current.map(({ name }) => name) });
    // A wheel belongs to the screen that has opened it: a message or a link may have led to another.
    if (previous.at(-1) !== top) closePicker(app);
    darkenStatusBar();
    const isBack = previous.includes(top) && previous.at(-1) !== top;
    if (top.name === prevScreen) {
      remeasure(app);
      // Whoever waits to come into view hears of it, too.
      if (previous.at(-1) !== top) app.setState({});
      return isBack ? top.view?.onReturn?.(top.name as Route) : undefined;
    }
    const { safeScreenHeight } = measure(app, top.name);
    setStatusBar({ color: rulesOf(top.name).isBlack === 'always' ? colors.black : colors.white });
    app.setState({ currentScreen: top.name, safeScreenHeight }, () => {
      if (rulesOf(top.name).hasTabs) this.fetchAhead();
      if (isBack) top.view?.onReturn?.(prevScreen as Route);
      // Where a screen starts its bar shows; one that comes into view again stays as it was left.
      else if (top.params.fullscreen !== false) top.setParams({ fullscreen: false });
    });
  };

  private admits: Admits = (route, open) => admits(this.props.app, route, open);

  private fetchAhead(): void {
    if (this.hasFetchedAhead) return;
    this.hasFetchedAhead = true;
    this.timers.after(waits.fetchAhead, fetchAhead);
  }

  render() {
    const { app } = this.props;
    const { state } = app;
    const route = state.currentScreen;
    const hasTabBar = Boolean(rulesOf(route).hasTabs) && !state.globalWebViewIsFullscreen;
    const hasContactBar = state.displayContactBar && (route === 'KidHome' || route === 'ParentsHome');
    const { left, right, bottom: covered } = app.insets;
    const bottom = state.safeBottomHeight;
    const hasBars = hasTabBar || hasContactBar;
    return (
      <View style={styles.fill}>
        <View
          style={[
            styles.fill,
            { paddingLeft: left, paddingRight: right, paddingBottom: hasBars ? bottom : 0 },
          ]}
        >
          <View style={styles.fill}>
            <RouteStack
              routes={rootRoutes}
              initial={STEPS}
              context={this.screenContext}
              onChange={this.onNavigationStateChange}
              admits={this.admits}
              top={state.statusBarHeight}
              bottom={hasBars ? 0 : bottom}
              line={hasBars ? 0 : Math.max(0, covered - bottom)}
            />
          </View>
          {hasContactBar && <ContactBar app={app} />}
          {hasTabBar && <TabBar app={app} />}
        </View>
        <Overlays app={app} hasTabBar={hasTabBar} />
      </View>
    );
  }
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
});
