import { Component, type ReactNode } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import type { App } from '../app/App';
import type { NavigationHandle } from '../app/navigation';
import { mayFillDisplay } from '../app/runningMedia';
import type { Orientation } from '../app/state';
import { say } from '../app/talk';
import { Timers } from '../app/timers';
import { waits } from '../app/waits';
import { pressBack } from '../platform/back';
import { device } from '../platform/device';
import { screen } from '../platform/screen';
import { setStatusBar } from '../platform/statusBar';
import { Layer } from '../ui/Layer';
import { glide } from '../ui/motion';
import { colors } from '../ui/theme';
import { enterRegistry } from './enterRegistry';
import { playerTexts } from './player/texts';

export interface MediaFrameProps {
  app: App;
  navigation: NavigationHandle;
  /** The size within the screen, in points. */
  width: number;
  height: number;
  /** For small pictures of a film or file among others, as in a list of answers: it starts paused, and stays in its place when the device is turned. */
  isPreview?: boolean;
}
export interface MediaFrameState {
  fullscreenBool: boolean;
  /** On the way into full screen or out of it. */
  isFreezing: boolean;
}
export const initialFrame = (): MediaFrameState => ({ fullscreenBool: false, isFreezing: false });

/**
 * What every player and viewer does that a screen shows at a size of its own: it takes the whole display and gives it
 * back, follows the device when that is turned, and can be found by the app's timers.
 */
export abstract class MediaFrame<
  Props extends MediaFrameProps,
  State extends MediaFrameState,
> extends Component<Props, State> {
  /** Tells the app that something covers the whole display. */
  protected readonly flag: 'globalVideoIsFullscreen' | 'globalWebViewIsFullscreen' =
    'globalVideoIsFullscreen';
  /** Full screen ends when the device is held upright again. */
  protected readonly endsUpright: boolean = device.os === 'ios';
  protected readonly timers = new Timers();
  /** Goes down while the picture moves between the screen and the whole display. */
  protected opacity = new Animated.Value(1);
  protected readonly endings: (() => void)[] = [];
  private seen = this.look();
  private step?: ReturnType<Timers['after']>;
  private turn?: ReturnType<Timers['after']>;

  componentDidMount(): void {
    const { app } = this.props;
    this.endings.push(enterRegistry(app, this), app.subscribe(this.follow));
  }
  componentWillUnmount(): void {
    const { app } = this.props;
    this.timers.stopAll();
    for (const end of this.endings) end();
    if (app.state[this.flag]) app.setState({ [this.flag]: false });
    if (device.os === 'android') this._setImmersive(false);
  }

  /** True: the whole display; false: back into the screen; null: whichever it isn't. */
  _toggleFullscreen(on: boolean | null): void {
    const target = on ?? !this.state.fullscreenBool;
    if (target && !mayFillDisplay(this.props.app)) return;
    const { fade, settle } = this.pace();
    this.note({ isFreezing: true });
    this.fade(0, fade);
    this.next(fade, () => {
      if (device.os === 'android') this._setImmersive(target);
      this.props.app.setState({ [this.flag]: target });
      // The view that goes would stop the value that it shares with the one that comes.
      this.opacity = new Animated.Value(0);
      this.note({ fullscreenBool: target });
      this.next(settle, () => {
        this.fade(1, fade);
        this.next(fade, () => this.note({ isFreezing: false }));
      });
    });
  }
  _setImmersive(on: boolean): void {
    screen.setImmersive(on);
    if (!on) setStatusBar();
  }
  _deviceOrientationDidChange(orientation: Orientation): void {
    this.timers.stop(this.turn);
    if (this.props.isPreview) return;
    this.turn = this.timers.after(waits.afterTurn, () => {
      const { navigation } = this.props;
      const { fullscreenBool } = this.state;
      if (!navigation.isOnTop()) return;
      if (orientation === 'landscape' && !fullscreenBool) this._toggleFullscreen(true);
      if (orientation === 'portrait' && fullscreenBool && this.endsUpright) this._toggleFullscreen(false);
    });
  }

  /** How long the picture takes to go and come, and how long it rests between. */
  protected pace(): { fade: number; settle: number } {
    return { fade: waits.mediaFade, settle: waits.mediaSettles };
  }
  protected fade(to: number, duration: number): void {
    glide(this.opacity, to, duration).start();
  }
  /** The app has changed: another screen, another language, in the background … */
  protected onAppChange?(): void;

  /** The content in its place within the screen, or over everything. */
  protected frame(content: ReactNode): ReactNode {
    const { width, height } = this.props;
    return (
      <View style={[styles.box, { width, height }]}>
        {this.state.fullscreenBool ? (
          <Layer name={say(this.props.app, playerTexts, 'film')} veil={colors.black} onBack={pressBack}>
            <View style={StyleSheet.absoluteFill}>{content}</View>
          </Layer>
        ) : (
          content
        )}
      </View>
    );
  }

  private look() {
    const { orientation, appState } = this.props.app.state;
    return { orientation, appState };
  }
  private follow = (): void => {
    const before = this.seen;
    this.seen = this.look();
    const { orientation, appState } = this.seen;
    if (orientation !== before.orientation) this._deviceOrientationDidChange(orientation);
    const isBack = appState === 'active' && before.appState !== 'active';
    // The system shows its bars again when another app was in front.
    if (isBack && this.state.fullscreenBool && device.os === 'android') this._setImmersive(true);
    this.onAppChange?.();
    this.forceUpdate();
  };
  /** One step of a switch at a time: a later switch takes over from an earlier one. */
  private next(ms: number, work: () => void): void {
    this.timers.stop(this.step);
    this.step = this.timers.after(ms, work);
  }
  protected note(fields: Partial<MediaFrameState>): void {
    this.setState(fields as State);
  }
}

const styles = StyleSheet.create({ box: { backgroundColor: colors.black, overflow: 'hidden' } });
