import { Component, type ReactNode } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import type { App, DrawerHandle } from '../app/App';
import { say } from '../app/talk';
import { commonTexts } from '../app/texts/common';
import { Backdrop } from '../ui/Backdrop';
import { BackPress } from '../ui/BackPress';
import { Cover } from '../ui/Cover';
import { FirstMoment } from '../ui/FirstMoment';
import { goOn } from '../ui/goingOn';
import { Reveal } from '../ui/Reveal';
import { radius } from '../ui/theme';
import { menuSize } from './drawer/sizes';
import { Menu } from './parts';

interface Props {
  app: App;
  /** The whole app: the navigator and what lies in its area. */
  children: ReactNode;
}

/**
 * Moves the app aside and shows the menu on its left. `app._drawer` is its handle while it is mounted, and
 * `app.state.isDrawerOpened` follows it. It needs a redraw with the app.
 */
export class Drawer extends Component<Props> implements DrawerHandle {
  private readonly reveal = new Reveal(() => this.forceUpdate());
  private orientation = this.props.app.state.orientation;
  private screen = this.props.app.state.navigator;

  componentDidMount(): void {
    this.props.app._drawer = this;
  }
  componentDidUpdate(): void {
    const { orientation, navigator } = this.props.app.state;
    if (orientation === this.orientation && navigator === this.screen) return;
    this.orientation = orientation;
    // A message or a link may have led to another.
    this.screen = navigator;
    if (this.reveal.isOpen) this.close();
  }

  open = (): void => {
    goOn();
    this.move(true);
  };
  close = (): void => this.move(false);

  /** Headers ask whether it is open as soon as it moves; the app is drawn anew when it has come to rest. */
  private move(isDrawerOpened: boolean): void {
    const { app } = this.props;
    app.put({ isDrawerOpened });
    this.reveal.move(isDrawerOpened, () => app.setState({ isDrawerOpened }));
  }

  render() {
    const { app, children } = this.props;
    const { isOpen, isShown, from } = this.reveal;
    const translateX = from(0, menuSize(app.state).aside);
    return (
      <View style={styles.fill}>
        {isShown && (
          <Cover
            name={say(app, commonTexts, 'menu')}
            isOn={isOpen}
            isMenu
            onEscape={this.close}
            style={StyleSheet.absoluteFill}
          >
            <Menu app={app} />
          </Cover>
        )}
        {isOpen && <BackPress does={this.close} />}
        <Animated.View
          style={[
            styles.fill,
            isShown && styles.lifted,
            { transform: [{ translateX }, { scale: from(1, 0.95) }] },
          ]}
        >
          {children}
          {isShown && <Backdrop onPress={this.close} opacity={this.reveal.progress} />}
        </Animated.View>
        <FirstMoment key={isOpen ? 'menu' : 'app'} />
      </View>
    );
  }
}
const styles = StyleSheet.create({
  fill: { flex: 1 },
  lifted: { overflow: 'hidden', borderRadius: radius.l, boxShadow: '0 0 32px rgba(43, 43, 51, 0.35)' },
});
