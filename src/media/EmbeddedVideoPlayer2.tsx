import type { Component } from 'react';
import { waits } from '../app/waits';
import { RoundButton } from '../ui/RoundButton';
import { colors } from '../ui/theme';
import { EmbeddedVideoPlayer, type VideoPlayerProps } from './EmbeddedVideoPlayer';
import { ControlGroup } from './player/ControlGroup';

/** What the player reads and changes of the screen that it lies over. */
export interface StationVideo {
  displayVideo: boolean;
  payload: string | null;
  /** Films seen to their end, oldest first. */
  playedVideoList: string[];
}
interface Props extends VideoPlayerProps {
  parent: Pick<Component<object, StationVideo>, 'setState'>;
}

/** The film player of the challenge station: it lies over the station's page and goes when the film is over. */
export class EmbeddedVideoPlayer2 extends EmbeddedVideoPlayer<Props> {
  /** The next film plays at once. */
  protected readonly swapTime = 0;

  componentDidMount(): void {
    super.componentDidMount();
    this.timers.after(waits.stationControls, this.controls.toggle);
  }

  /** It keeps the size that the station gives it. */
  _toggleFullscreen(): void {}

  _videoOnEnd(): void {
    const { parent, video } = this.props;
    // A film counts as seen although the player is closed in its last moment, so this wait doesn't end with it.
    setTimeout(() => {
      parent.setState((station) => ({
        ...station,
        playedVideoList: [...station.playedVideoList, video],
        ...(station.payload === video && CLOSED),
      }));
    }, waits.mediaEnd);
  }

  protected renderWays() {
    return (
      <ControlGroup>
        <RoundButton
          icon="close"
          label={this.say('leave')}
          color={colors.white}
          onPress={() => this.props.parent.setState(CLOSED)}
        />
      </ControlGroup>
    );
  }
}
export const CLOSED = { displayVideo: false, payload: null };
