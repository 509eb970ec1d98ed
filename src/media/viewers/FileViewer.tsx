import type { ReactNode } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { say } from '../../app/talk';
import { waits } from '../../app/waits';
import { isTabvane } from '../../platform/tabvane';
import { Icon } from '../../ui/Icon';
import { RoundButton } from '../../ui/RoundButton';
import { Safe } from '../../ui/Safe';
import { Tap } from '../../ui/Tap';
import { Txt } from '../../ui/Txt';
import { colors, radius, space } from '../../ui/theme';
import { initialFrame, MediaFrame, type MediaFrameProps, type MediaFrameState } from '../MediaFrame';
import { type ViewerText, viewerTexts } from './texts';

export interface FileViewerProps extends MediaFrameProps {
  /** Where a teacher marks the file; with it comes the button that leads there. */
  onMark?: () => void;
  showExit?: boolean;
  onExit?: () => void;
  showToggleFullscreen?: boolean;
  /** It takes the whole display only when somebody asks for it. */
  staysInline?: boolean;
  /** Lies over the file, in its place and over the whole display. */
  over?: (isFullscreen: boolean) => ReactNode;
}

/** Shows one file that somebody handed in, below a bar that always stays. */
export abstract class FileViewer<
  Props extends FileViewerProps,
  State extends MediaFrameState = MediaFrameState,
> extends MediaFrame<Props, State> {
  protected readonly flag = 'globalWebViewIsFullscreen';
  protected readonly endsUpright = false;
  state = initialFrame() as State;

  /** The file itself. */
  protected abstract content(): ReactNode;

  /** It takes the whole display soon after it is there; one make of tablets doesn't bear that. */
  protected openWide(then?: () => void): void {
    if (isTabvane() || this.props.staysInline) return then?.();
    this.timers.after(waits.viewerOpens, () => {
      this._toggleFullscreen(true);
      then?.();
    });
  }
  private mark = (): void => {
    const { onMark } = this.props;
    if (!this.state.fullscreenBool) return onMark?.();
    this._toggleFullscreen(false);
    this.timers.after(waits.afterModal, () => onMark?.());
  };
  private say = (key: ViewerText): string => say(this.props.app, viewerTexts, key);

  render() {
    return this.frame(
      <Safe isAlone={this.state.fullscreenBool} style={styles.fill}>
        <View style={styles.bar}>{this.renderBar()}</View>
        <Animated.View style={[styles.fill, { opacity: this.opacity }]}>
          {this.content()}
          {this.props.over?.(this.state.fullscreenBool)}
        </Animated.View>
      </Safe>,
    );
  }
  private renderBar(): ReactNode {
    const { showExit, onExit, showToggleFullscreen, onMark } = this.props;
    return (
      <>
        {showExit === true && (
          <RoundButton icon="exit" label={this.say('leave')} color={colors.white} onPress={onExit} />
        )}
        {showToggleFullscreen === true && (
          <RoundButton
            icon={this.state.fullscreenBool ? 'exitFullscreen' : 'enterFullscreen'}
            label={this.say('fullscreen')}
            color={colors.white}
            onPress={() => this._toggleFullscreen(null)}
          />
        )}
        <View style={styles.fill} />
        {onMark && (
          <Tap label={this.say('assessment')} onPress={this.mark} style={styles.mark}>
            <Icon name="edit" size={22} color={colors.white} />
            <Txt bold kind="small" lines={2} color={colors.white}>
              {this.say('assessment')}
            </Txt>
          </Tap>
        )}
      </>
    );
  }
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  bar: { flexDirection: 'row', alignItems: 'center', minHeight: 52, paddingHorizontal: space.s },
  mark: {
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.s,
    paddingHorizontal: space.l,
    borderRadius: radius.round,
    backgroundColor: colors.greenDark,
  },
});
