import { Component } from 'react';
import { StyleSheet, View } from 'react-native';
import type { FamilyMemberRecord } from '../api/records';
import type { App } from '../app/App';
import type { MemberMode, NavigatorServices, NavigatorState } from '../app/registry';
import { type Route, TAB_ROUTES } from '../app/routes';
import type { ScreenContext } from '../app/Screen';
import { Timers } from '../app/timers';
import { waits } from '../app/waits';
import { device } from '../platform/device';
import { setStatusBar } from '../platform/statusBar';
import { colors } from '../ui/theme';
import { _swap } from './memberSwitch';
import { _displayUserModal } from './members';
import { Overlays } from './overlays/Overlays';
import { ContactBar, fetchAhead, fetchFirstScreen, prepareScreen, TabBar } from './parts';
import { RouteStack } from './RouteStack';
import { hasBlackGround, hasBlackStatusBar, onReturn } from './routeRules';
import type { OpenScreen } from './ScreenStack';
import { rootRoutes } from './screens';
import { darkenStatusBar } from './statusBar';

interface Props {
  app: App;
  navigateTo: string;
}

/** Holds every screen, and over them what belongs to no single one. */
export class Navigator extends Component<Props, NavigatorState> implements NavigatorServices {
  state: NavigatorState = { activeFuncName: 'kidhome', fromDrawer: false };
  private readonly screenContext: ScreenContext = {
    app: this.props.app,
    navigator: this,
    navigateTo: this.props.navigateTo,
    backString: 'Back',
  };

  private readonly timers = new Timers();
  private hasFetchedAhead = false;

  componentDidMount(): void {
    this.props.app.state.references.Navigator = this;
    void fetchFirstScreen(this.props.app).then(TabBar.fetch);
  }
  componentWillUnmount(): void {
    this.timers.stopAll();
  }
  /** On Android nothing over the screens changes while the drawer has moved them aside. */
  shouldComponentUpdate(): boolean {
    return device.os === 'ios' || !this.props.app.state.isDrawerOpened;
  }

  prepare = (route: Route): void => void prepareScreen(this.props.app, route);
  _swap = (member: Pick<FamilyMemberRecord, 'permit_user'>): void => void _swap(this.props.app, member);
  _displayUserModal = (mode: MemberMode): void => _displayUserModal(this.props.app, mode);

  onNavigationStateChange = (previous: readonly OpenScreen[], current: readonly OpenScreen[]): void => {
    const { app } = this.props;
    const top = current[current.length - 1];
    const prevScreen = app.state.currentScreen;
    app.put({ navigator: top });
    darkenStatusBar();
    if (top.name === prevScreen) return;
    setStatusBar({ color: hasBlackStatusBar(top.name) ? colors.black : colors.white });
    app.setState({ prevScreen, currentScreen: top.name }, () => {
      if (top.name === 'Router') this.setState({ activeFuncName: 'kidhome' });
      if (TAB_ROUTES.includes(top.name)) this.fetchAhead();
      this.refresh(prevScreen, top.name);
      // Where a screen starts its bar shows; one that comes into view again stays as it was left.
      if (!previous.includes(top) && top.params.fullscreen !== false) top.setParams({ fullscreen: false });
    });
  };

  private fetchAhead(): void {
    if (this.hasFetchedAhead) return;
    this.hasFetchedAhead = true;
    this.timers.after(waits.fetchAhead, () => fetchAhead(this.props.app));
  }
  /** Tells a screen that comes into view again what has changed above it. */
  private refresh(from: string, to: string): void {
    const { KidHome, KidHome2, WayfindAnimation } = this.props.app.state.references;
    const refresh = onReturn(from, to);
    if (refresh === 'reloadHome') KidHome?._fetchCourseData?.(false);
    if (refresh === 'reloadCoursePage') KidHome2.at(-1)?._fetchCourseData?.(false);
    if (refresh === 'playNext') WayfindAnimation?._willPlayNext?.();
  }

  render() {
    const { app } = this.props;
    const { state } = app;
    const route = state.currentScreen;
    const ground = hasBlackGround(route, state.navigator?.params.fullscreen === true)
      ? colors.black
      : colors.white;
    const hasTabBar = TAB_ROUTES.includes(route) && !state.globalWebViewIsFullscreen;
    const hasContactBar = state.displayContactBar && (route === 'KidHome' || route === 'ParentsHome');
    const edges = { paddingTop: state.statusBarHeight, paddingBottom: state.safeBottomHeight };
    return (
      <View style={[styles.fill, { backgroundColor: ground }]}>
        <View style={[styles.fill, edges]}>
          <View style={styles.fill}>
            <RouteStack
              routes={rootRoutes}
              initial="Starter"
              context={this.screenContext}
              onChange={this.onNavigationStateChange}
            />
          </View>
          {hasContactBar && <ContactBar app={app} />}
          {hasTabBar && <TabBar app={app} activeFuncName={this.state.activeFuncName} />}
        </View>
        <Overlays app={app} hasTabBar={hasTabBar} />
      </View>
    );
  }
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
});
