/*
 * Shows a web address inside the app, with a bar of buttons for going back, going forward and
 * reloading. The page reports each move and its progress to the screen, whose state switches the
 * buttons on and off, while the buttons act on the page through a ref. Addresses that the page is
 * about to open pass through `staysHere` first, which sends files, calls and letters elsewhere. An
 * address that is not of the web gets a plain notice instead of page and bar.
 */
import { createRef, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Screen, type ScreenProps } from '../app/Screen';
import { say } from '../app/talk';
import type { Progress } from '../courses/ListState';
import { openOutside } from '../grownUps/openOutside';
import { openAnyFile } from '../media/openAnyFile';
import { PageArea } from '../media/viewers/PageArea';
import { textAddress } from '../media/viewers/textAddress';
import { device } from '../platform/device';
import { isWebAddress, leadsToFile } from '../platform/fileTypes';
import { KeyboardRoom } from '../platform/KeyboardRoom';
import { mayRefuse } from '../platform/WebPage';
import type { PageHistory, WebPageHandle } from '../platform/WebPage.types';
import { EmptyState } from '../ui/EmptyState';
import { RoundButton, type RoundButtonProps } from '../ui/RoundButton';
import { useShape } from '../ui/shape';
import { colors, space } from '../ui/theme';
import { type SettingText, settingTexts } from './texts';

interface Params {
  url: string;
  /** Stands above the page; one that is empty leaves it to the page's own. */
  title?: string;
  /** Once the page has told it. */
  pageTitle?: string;
}
/**
 * Adds this screen to the shared route types, so its params are checked where others navigate to
 * it.
 */
declare module '../app/navigation' {
  interface RouteParams {
    InAppBrowser: Params;
  }
}

type State = Pick<PageHistory, 'canGoBack' | 'canGoForward'> & { progress: Progress };

/** A page of the web inside the app, with the ways back and forward between those that it leads to. */
export class InAppBrowser extends Screen<Params, State> {
  /**
   * `||` and not `??`, so that an empty title also falls through: first the caller's title, then
   * the page's own, then the general words.
   */
  static navigationOptions = ({ app, navigation }: ScreenProps) => {
    const { title, pageTitle } = navigation.params;
    return { title: title || pageTitle || say(app, settingTexts, 'webPage') };
  };
  /**
   * Nothing to go back or forward to and still busy, so all three buttons start disabled.
   */
  state: State = { canGoBack: false, canGoForward: false, progress: 'busy' };
  /**
   * Empty until the page is mounted, hence the `?.` at every use.
   */
  private readonly page = createRef<WebPageHandle>();

  /**
   * A move without a title keeps the last one. The title goes into the params because the static
   * `navigationOptions` can read those but not the state.
   */
  private follow = ({ title, canGoBack, canGoForward }: PageHistory) => {
    this.setState({ canGoBack, canGoForward });
    if (title) this.navigation.setParams({ pageTitle: title });
  };
  /** Phones show neither files in a page, nor leave it for a call or a letter. */
  private staysHere = (url: string): boolean => {
    // Files come first, since a file can have a web address too and would otherwise load as a
    // page. Next come addresses outside the web that `textAddress` knows; all the rest stays in
    // the page.
    if (leadsToFile(url)) openAnyFile(this.app, url, { isDownload: true });
    else if (!isWebAddress(url) && textAddress(url)) void openOutside(this.app, url);
    else return true;
    // Both branches above have already handed the address on, so the page must not follow it as
    // well.
    return false;
  };
  /**
   * Reload waits for "done", so it cannot be pressed while a page is still on its way.
   */
  private wait = (progress: Progress) => this.setState({ progress });
  /**
   * Takes the key of the label and looks up its words here; a button without a `disabled` argument
   * can always be pressed.
   */
  private button(icon: RoundButtonProps['icon'], label: SettingText, onPress: () => void, disabled = false) {
    return (
      <RoundButton
        icon={icon}
        label={say(this.app, settingTexts, label)}
        color={colors.blue}
        disabled={disabled}
        onPress={onPress}
      />
    );
  }

  render() {
    const { app } = this;
    const { url } = this.params;
    // Checked before anything of the page is built, so the ref stays empty and there is no bar
    // whose buttons would do nothing.
    if (!isWebAddress(url))
      return (
        <View style={[styles.area, styles.middle]}>
          <EmptyState text={say(app, settingTexts, 'notAPage')} />
        </View>
      );
    const { canGoBack, canGoForward, progress } = this.state;
    // The handlers read the ref when pressed, not when drawn, because it is still empty at the
    // first drawing. `void` drops the promise of `openOutside`, as nothing here waits for it.
    return (
      <PageWithBar
        bar={
          <>
            {this.button('back', 'previousPage', () => this.page.current?.goBack(), !canGoBack)}
            {this.button('forward', 'nextPage', () => this.page.current?.goForward(), !canGoForward)}
            {this.button('retry', 'reload', () => this.page.current?.reload(), progress !== 'done')}
            {mayRefuse && this.button('undock', 'openTab', () => void openOutside(this.app, url))}
          </>
        }
      >
        <PageArea
          app={app}
          uri={url}
          page={this.page}
          onMove={this.follow}
          onNavigate={this.staysHere}
          onProgress={this.wait}
        />
      </PageWithBar>
    );
  }
}

/** The bar lies below the page, or beside it on a phone that is held across. */
function PageWithBar({ bar, children }: { bar: ReactNode; children: ReactNode }) {
  // Tablets held across keep the bar below; only a phone lacks the height for it.
  const isAcross = useShape() === 'phoneAcross';
  return (
    <View style={[styles.area, isAcross && styles.across]}>
      {/* An iPhone's page makes room by itself for what is written in it. */}
      <KeyboardRoom isOff={device.os === 'ios'} style={styles.page}>
        {children}
      </KeyboardRoom>
      <View style={[styles.bar, isAcross && styles.beside]}>{bar}</View>
    </View>
  );
}

/**
 * `beside` comes after `bar` in the style list and overrides it: the buttons stand in a column,
 * and the dividing line moves from the top to the left edge.
 */
const styles = StyleSheet.create({
  area: { flex: 1, backgroundColor: colors.white },
  middle: { justifyContent: 'center' },
  across: { flexDirection: 'row' },
  page: { flex: 1 },
  bar: {
    flexDirection: 'row',
    justifyContent: 'space-evenly',
    padding: space.xs,
    borderTopWidth: 1,
    borderTopColor: colors.line,
  },
  beside: { flexDirection: 'column', borderTopWidth: 0, borderLeftWidth: 1, borderLeftColor: colors.line },
});
