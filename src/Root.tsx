import { Component, type ReactNode, useEffect, useMemo } from 'react';
import { Dimensions, StyleSheet, View } from 'react-native';
import {
  initialWindowMetrics,
  SafeAreaProvider,
  SafeAreaView,
  useSafeAreaInsets,
} from 'react-native-safe-area-context';
import { App } from './app/App';
import { isChildAlone } from './app/grownUp';
import { besideClock, OFFLINE_HEIGHT, remeasure } from './app/layout';
import { textOf } from './app/pack';
import { rulesOf } from './app/routes';
import { stillnessOf } from './app/runningMedia';
import type { AppState } from './app/state';
import { commonTexts } from './app/texts/common';
import { turnOf } from './grownUps/time/recess';
import { DownloadHost } from './media/download/DownloadHost';
import { Drawer } from './navigation/Drawer';
import { DialogHost } from './navigation/dialogs/DialogHost';
import { Navigator } from './navigation/Navigator';
import { useFonts } from './platform/fonts';
import { onLetterScale } from './platform/letters';
import { allowZoom, tellLanguage } from './platform/page';
import { screen } from './platform/screen';
import { hushing } from './platform/speech';
import { Stillness } from './platform/stillness';
import { Curtain } from './start/Curtain';
import { developerHandle } from './start/developers';
import { startApp } from './start/lifecycle';
import { closeWord, waitWord } from './ui/closeWord';
import { Floor } from './ui/Layer';
import { later } from './ui/later';
import { OverAllHost, useBelow } from './ui/OverAll';
import { useStore } from './ui/store';
import { AlertHost } from './ui/systemAlert';
import { Txt } from './ui/Txt';
import { colors, darkOf } from './ui/theme';
import { ToastHost } from './ui/toast';
import { PickerHost } from './ui/wheelPicker';

const EmbeddedMediaPlayer = later(() =>
  import('./navigation/beyondHome').then((file) => file.EmbeddedMediaPlayer),
);

/** The first picture stands before anything has been measured. */
const atFirst = initialWindowMetrics ?? {
  insets: { top: 0, right: 0, bottom: 0, left: 0 },
  frame: { x: 0, y: 0, ...Dimensions.get('window') },
};

/** A film or a page that fills everything lies on black. */
const hasBackdrop = ({
  globalVideoIsFullscreen,
  globalWebViewIsFullscreen,
  currentScreen,
}: AppState): boolean =>
  (globalVideoIsFullscreen || globalWebViewIsFullscreen) && Boolean(rulesOf(currentScreen).hasBackdrop);

/** The root view: the drawer with the navigator and its screens, and over them all that belongs to no single screen. */
export class Root extends Component {
  readonly app = new App();
  private end?: () => void;

  componentDidMount(): void {
    const { app } = this;
    app.whenDrawn = (done) => this.setState({}, done);
    this.end = startApp(app);
    developerHandle(app);
  }
  componentWillUnmount(): void {
    this.end?.();
  }

  render() {
    const { app } = this;
    const { state } = app;
    return (
      <SafeAreaProvider initialMetrics={atFirst}>
        <Hush app={app}>
          <LayoutProbe app={app}>
            <Drawer app={app}>
              {state.canInitNavigator && <Navigator app={app} />}
              {!state.isNetworkConnected && (
                <View
                  style={[
                    styles.offline,
                    { bottom: app.insets.bottom, backgroundColor: darkOf(state.themeColor) },
                  ]}
                >
                  <Txt inBar kind="small" center lines={1} color={colors.white}>
                    {textOf(app._langPack, state.language, 'disconnected')}
                  </Txt>
                </View>
              )}
              {hasBackdrop(state) && <View style={styles.backdrop} />}
            </Drawer>
            <Curtain app={app} />
            {state.displayMediaPlayer && (
              <SafeAreaView style={styles.backdrop}>
                <EmbeddedMediaPlayer app={app} {...state.mediaPlayerParams} />
              </SafeAreaView>
            )}
          </LayoutProbe>
          <OverAllHost />
          <Floor.Provider value={1}>
            <DialogHost app={app} />
            <DownloadHost />
            <PickerHost />
            <ToastHost />
          </Floor.Provider>
        </Hush>
        <Floor.Provider value={2}>
          <AlertHost />
        </Floor.Provider>
      </SafeAreaProvider>
    );
  }
}

/** While a child's time is over, or somebody records, no page in here sounds or moves. */
const Hush = ({ app, children }: { app: App; children: ReactNode }) => (
  <Stillness value={useStore(stillnessOf(app))}>{children}</Stillness>
);

/** Always laid out, whatever lies on top: tells the app its size. */
function LayoutProbe({ app, children }: { app: App; children: ReactNode }) {
  useFonts();
  const { language, isNetworkConnected } = app.state;
  // Texts ask for it while they are drawn.
  useMemo(() => tellLanguage(language), [language]);
  useEffect(() => {
    closeWord.set(textOf(commonTexts, language, 'close'));
    waitWord.set(textOf(commonTexts, language, 'wait'));
  }, [language]);
  const isAlone = isChildAlone(app);
  useEffect(() => allowZoom(!isAlone), [isAlone]);
  useEffect(() => onLetterScale(() => remeasure(app)), [app]);
  const safe = useSafeAreaInsets();
  const top = Math.max(safe.top, screen.buttonsEnd());
  const edges = useMemo(() => (top === safe.top ? safe : { ...safe, top }), [safe, top]);
  const hasClock = useStore(turnOf(app)) !== undefined;
  const isAcross = app.state.orientation === 'landscape';
  useEffect(() => {
    app.edges = edges;
    app.insets = hasClock ? besideClock(edges, isAcross) : edges;
    remeasure(app);
  }, [app, edges, hasClock, isAcross, isNetworkConnected]);
  return (
    <View
      {...hushing}
      {...useBelow()}
      style={styles.root}
      onLayout={({ nativeEvent: { layout } }) => {
        app.put({ rootViewWidth: layout.width, rootViewHeight: layout.height });
        remeasure(app);
      }}
    >
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  root: { flex: 1, overflow: 'hidden', backgroundColor: colors.white },
  backdrop: { ...StyleSheet.absoluteFill, backgroundColor: colors.black },
  offline: { position: 'absolute', left: 0, right: 0, height: OFFLINE_HEIGHT, justifyContent: 'center' },
});
