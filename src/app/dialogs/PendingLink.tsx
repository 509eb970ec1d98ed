/*
 * Holds the screen while a waiting link is sent on its way. An effect looks again after each
 * render until the app has started, then acts once: whoever is signed in is handed over to a home
 * screen, a course code leads to the sign-in, and anything else asks for a promotion, shown here
 * as a web page. The ways out set `skipModeSelection` to false, which is what takes this dialog
 * down in `dialogsOf`.
 */
import { useEffect, useRef } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { WebPage } from '../../platform/WebPage';
import { Layer } from '../../ui/Layer';
import { RoundButton } from '../../ui/RoundButton';
import { colors, space } from '../../ui/theme';
import type { App } from '../App';
import { STARTUP_ROUTES } from '../routes';
import { isSignedIn } from '../users';
import { waits } from '../waits';
import { closeWord } from './words';

const isStarting = ({ state }: App): boolean =>
  !state.canInitNavigator || state.currentScreen === '' || STARTUP_ROUTES.includes(state.currentScreen);

/** A home screen opens the link, at once or as soon as there is one. */
function handOver(app: App): void {
  app.put({ isWaiting: true });
  setTimeout(() => {
    // This takes the dialog down, but the timers hang on the app and not on the component, so the
    // second step still comes.
    app.setState({ isWaiting: false, skipModeSelection: false });
    // Without a loaded main view it ends here, with the codes of the link left in the state.
    if (!app.state.mainViewIsLoaded) return;
    app.setState({ isRefreshing: true });
    setTimeout(() => {
      app.setState({ isRefreshing: false });
      app._takeUniveralLinkAction();
    }, waits.linkHandover);
  }, waits.linkHandover);
}

/** The link waits until somebody has signed in. */
function goToSignIn(app: App): void {
  // Unlike `dropLink` this keeps `courseCode` and `resourceCode`. It comes before the check below,
  // so the dialog goes away even where the sign-in is open already.
  app.setState({ skipModeSelection: false, getPromoResult: {} });
  if (app.state.currentScreen === 'LoginMain') return;
  const { Router } = app.state.references;
  Router?.navigation.navigate('LoginMain', { openedBy: Router, fullscreen: false });
}
const dropLink = (app: App): void =>
  app.setState({
    getPromoResult: {},
    skipModeSelection: false,
    courseCode: '',
    resourceCode: '',
    isNewResourceCode: false,
  });

/** Covers the app while a link that has just arrived finds its way. */
export default function PendingLink({ app }: { app: App }) {
  // A ref, because it has to outlast renders without causing one; without it each later render
  // would send the link off again.
  const isBusy = useRef(false);
  const { getPromoResult, courseCode, resourceCode } = app.state;
  const page = getPromoResult.result === 1 ? getPromoResult.data?.iframe_url : undefined;

  // No dependency list: the end of the start shows only in the app's state, so each render has to
  // look.
  useEffect(() => {
    if (isBusy.current || isStarting(app)) return;
    isBusy.current = true;
    if (isSignedIn(app.state.asyncStorage)) return handOver(app);
    if (courseCode) return goToSignIn(app);
    void app
      ._getPromo(() => goToSignIn(app))
      .then(() => {
        if (!app.state.getPromoResult.data?.iframe_url) goToSignIn(app);
      });
  });

  const isPromo = Boolean(resourceCode && page);
  return (
    <Layer veil={isPromo ? colors.white : 'transparent'}>
      {page ? <Promotion app={app} url={page} /> : null}
    </Layer>
  );
}

/** A square page between two black bands, with a way out even where it doesn't load. */
function Promotion({ app, url }: { app: App; url: string }) {
  const { width, height } = useWindowDimensions();
  // The shorter side fits either way round: 390 by 844 gives a square of 390 with bands of 227
  // above and below, and a turned device gets them left and right.
  const side = Math.min(width, height);
  // Text that isn't JSON, or is just `null`, throws and is dropped; an unknown action does
  // nothing.
  const take = (text: string) => {
    try {
      const { action } = JSON.parse(text);
      if (action === 'close') dropLink(app);
      else if (action === 'go_login') goToSignIn(app);
    } catch {
      // Not for us.
    }
  };
  return (
    <View style={styles.bands}>
      <View style={{ width: side, height: side }}>
        <WebPage
          source={{ uri: url }}
          mediaOnTap
          onMessage={take}
          onError={() => goToSignIn(app)}
          style={styles.page}
        />
      </View>
      <RoundButton
        icon="close"
        label={closeWord(app)}
        fill="rgba(255,255,255,0.9)"
        onPress={() => dropLink(app)}
        style={styles.close}
      />
    </View>
  );
}
const styles = StyleSheet.create({
  bands: {
    flex: 1,
    alignSelf: 'stretch',
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.black,
  },
  page: { flex: 1, backgroundColor: colors.white },
  close: { position: 'absolute', top: space.xl, right: space.l },
});
