import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { DONE } from '../api/ask';
import { fetchPromotion } from '../api/resources';
import type { App } from '../app/App';
import { closeDialog } from '../app/openDialogs';
import { pause } from '../app/pause';
import { rulesOf } from '../app/routes';
import { say } from '../app/talk';
import { isSignedIn } from '../app/users';
import { waits } from '../app/waits';
import { WebPage } from '../platform/WebPage';
import { CloseButton } from '../ui/CloseButton';
import { Layer } from '../ui/Layer';
import { colors, space } from '../ui/theme';
import { Wide } from '../ui/Wide';
import { WindowToCome } from '../ui/WindowToCome';
import { useWindow } from '../ui/window';
import { takeUniveralLinkAction } from './contentLinks';
import { linkTexts } from './texts';

declare module '../app/dialogProps' {
  interface DialogProps {
    PendingLink: object;
  }
}

const isStarting = ({ state }: App): boolean =>
  !state.canInitNavigator || state.currentScreen === '' || Boolean(rulesOf(state.currentScreen).isStart);
const close = (app: App, then?: () => void): void => closeDialog(app, 'PendingLink', then);

/** A home screen opens the link, at once or as soon as there is one. */
async function handOver(app: App): Promise<void> {
  await pause(waits.linkHandover);
  close(app, () => app.state.mainViewIsLoaded && takeUniveralLinkAction(app));
}
/** The link waits until somebody has signed in. */
const goToSignIn = (app: App): void =>
  close(app, () => app.state.currentScreen === 'LoginMain' || app.state.navigator?.navigate('LoginMain'));
const dropLink = (app: App): void => {
  app.put({ waitingLink: undefined });
  close(app);
};

/** Covers the app while a link that has just arrived finds its way. */
export function PendingLink({ app }: { app: App }) {
  const hasBegun = useRef(false);
  const [page, setPage] = useState<string>();

  const find = async () => {
    const { waitingLink, asyncStorage } = app.state;
    if (!waitingLink) return close(app);
    if (isSignedIn(asyncStorage)) return handOver(app);
    if (waitingLink.kind === 'course') return goToSignIn(app);
    const [id] = waitingLink.code.split('/');
    const { result, data } = await fetchPromotion(app, id);
    // Somebody has given it up, or followed another: what they do by now goes on.
    if (app.state.waitingLink !== waitingLink) return;
    if (result === DONE && data?.iframe_url) setPage(data.iframe_url);
    else goToSignIn(app);
  };
  // Drawn anew with the app, it sees when the start is over.
  useEffect(() => {
    if (hasBegun.current || isStarting(app)) return;
    hasBegun.current = true;
    void find();
  });
  if (!page) return <WindowToCome onClose={() => dropLink(app)} />;
  return (
    <Layer name={say(app, linkTexts, 'aboutLesson')} veil={colors.white} onBack={() => dropLink(app)}>
      <Promotion app={app} url={page} />
    </Layer>
  );
}

/** A square page between two black bands, with a way out even where it doesn't load. */
function Promotion({ app, url }: { app: App; url: string }) {
  const { width, height, insets } = useWindow();
  const side = Math.min(width, height);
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
    <Wide style={[styles.bands, { marginBottom: -insets.bottom, paddingBottom: insets.bottom }]}>
      <View style={{ width: side, height: side }}>
        <WebPage
          source={{ uri: url }}
          mediaOnTap
          staysInside
          onMessage={take}
          onError={() => goToSignIn(app)}
          style={styles.page}
        />
      </View>
      <CloseButton onPress={() => dropLink(app)} style={styles.close} />
    </Wide>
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
