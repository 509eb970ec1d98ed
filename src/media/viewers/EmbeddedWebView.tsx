/*
 * Shows a web page chosen by `type`, in its place or, while isFullscreen is set, inside a Layer.
 * For "coralcaper" the source is a form that is requested on mounting and kept in the state; for
 * other types it is worked out at each render. Until there is a source, only the button stands on
 * the black ground. That button either calls onClose or switches isFullscreen.
 */
import { Component } from 'react';
import { StyleSheet, View } from 'react-native';
import { intranetPage, type PageRequest } from '../../api/legacyPages';
import type { App } from '../../app/App';
import { awardPage } from '../../app/gamePage';
import { textOf } from '../../app/pack';
import { mayFillDisplay } from '../../app/runningMedia';
import { WebPage } from '../../platform/WebPage';
import type { PageSource } from '../../platform/WebPage.types';
import type { IconName } from '../../ui/Icon';
import { Layer } from '../../ui/Layer';
import { RoundButton } from '../../ui/RoundButton';
import { colors, touch } from '../../ui/theme';
import { enterRegistry } from '../enterRegistry';
import { type ViewerText, viewerTexts } from './texts';

interface Props {
  app: App;
  /** "coralcaper", "awardactivity", or the address of a page; empty while the screen doesn't know it yet. */
  type: string;
  /** For a page that lies over its screen: its button closes it. Others lead with it into full screen. */
  onClose?: () => void;
}
interface State {
  isFullscreen: boolean;
  /** Signs the child in to the game. */
  form?: PageRequest;
}
/** Some pages take the first tap only to wake up. */
const WAKE = `document.body.dispatchEvent(new MouseEvent('click', { bubbles: true, shiftKey: true })); true;`;

/** A web page in its place within a screen, or over everything. */
export class EmbeddedWebView extends Component<Props, State> {
  state: State = { isFullscreen: false };
  private leave?: () => void;

  componentDidMount(): void {
    // Entering gives back the function that ends the entry; it is kept for componentWillUnmount.
    this.leave = enterRegistry(this.props.app, this);
    // This is asked once, so `type` has to be "coralcaper" at mounting already; a change to it
    // later needs a new instance.
    if (this.props.type === 'coralcaper') this._getIntranetParams();
  }
  componentWillUnmount(): void {
    this.leave?.();
  }

  _toggleFullscreen = (isFullscreen: boolean): void => this.setState({ isFullscreen });
  _getIntranetParams = async (): Promise<void> => {
    const form = await intranetPage(this.props.app);
    // Both go into one update, so the page is mounted first where it will stay. Without a form the
    // state remains as it was and no page appears.
    if (form) this.setState({ form, isFullscreen: mayFillDisplay(this.props.app) });
  };

  private source(): PageSource | undefined {
    const { app, type } = this.props;
    if (type === 'coralcaper') return this.state.form;
    if (type === 'awardactivity') return awardPage(app);
    // An empty type gives no source, and render then leaves the WebPage out.
    return type ? { uri: type } : undefined;
  }

  render() {
    const { isFullscreen } = this.state;
    const source = this.source();
    const page = (
      <View style={styles.page}>
        {source && (
          <WebPage
            source={source}
            injectedScript={WAKE}
            mediaOnTap={this.props.app.state.appState !== 'active'}
            style={styles.page}
          />
        )}
        {this.renderButton()}
      </View>
    );
    // The outermost element changes between View and Layer, so React mounts the page anew at each
    // switch.
    return isFullscreen ? <Layer>{page}</Layer> : page;
  }
  private renderButton() {
    const { app, onClose } = this.props;
    const { isFullscreen } = this.state;
    // With onClose the button only closes. Without it, a page in its place shows enterFullscreen
    // and a press sets isFullscreen to true; the next press sets it back.
    const [icon, text, press]: [IconName, ViewerText, () => void] = onClose
      ? ['close', 'leave', onClose]
      : [
          isFullscreen ? 'exitFullscreen' : 'enterFullscreen',
          'fullscreen',
          () => this._toggleFullscreen(!isFullscreen),
        ];
    return (
      <RoundButton
        icon={icon}
        label={textOf(viewerTexts, app.state.language, text)}
        size={touch}
        color={colors.black}
        fill={colors.white}
        onPress={press}
        style={[styles.button, isFullscreen && styles.lower]}
      />
    );
  }
}

/**
 * The later style wins in the button's list, so in full screen `lower` moves it from 15 down to
 * 50.
 */
const styles = StyleSheet.create({
  page: { flex: 1, alignSelf: 'stretch', backgroundColor: colors.black },
  button: { position: 'absolute', top: 15, left: 15, borderWidth: 4, borderColor: colors.black },
  lower: { top: 50 },
});
