import { createContext, memo, useCallback, useEffect, useLayoutEffect, useReducer, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { onNetworkBack } from '../app/inView';
import type { NavigationHandle } from '../app/navigation';
import { rulesOf } from '../app/routes';
import type { ScreenClass, ScreenContext, ScreenProps } from '../app/Screen';
import { say } from '../app/talk';
import { commonTexts } from '../app/texts/common';
import { onBack } from '../platform/back';
import { renewal } from '../platform/renewal';
import { Button } from '../ui/Button';
import { BackButton, Header } from '../ui/Header';
import { NotArrived } from '../ui/list/NotArrived';
import { useName } from '../ui/names';
import { Spinner } from '../ui/Spinner';
import { NetworkBack, type WhenNetworkBack } from '../ui/secondTry';
import { Guarded } from './Guarded';
import type { Holder, OpenScreen, OpenView } from './ScreenStack';

/** The screen itself, or what fetches the file that exports it under the name of its route. */
export type ScreenSource = ScreenClass | (() => Promise<Record<string, unknown>>);
/** The screen around a stack that lies inside a screen. */
export const OuterScreen = createContext<Holder | undefined>(undefined);

const loaded = new WeakMap<ScreenSource, ScreenClass>();
const isScreen = (source: ScreenSource): source is ScreenClass =>
  'isReactComponent' in (source.prototype ?? {});

/** The screen, where its file is already here. */
const screenAtHand = (source: ScreenSource): ScreenClass | undefined =>
  isScreen(source) ? source : loaded.get(source);

/** Fetches a screen's file, so that it opens at once. */
export async function fetchScreen(
  name: string,
  source: ScreenSource,
  isAsked?: boolean,
): Promise<ScreenClass> {
  if (isScreen(source)) return source;
  const screen = (await renewal.fetchPart(source, isAsked))[name] as ScreenClass;
  loaded.set(source, screen);
  return screen;
}

interface Props {
  source: ScreenSource;
  context: ScreenContext;
  screen: OpenScreen;
  /** Drawn anew when these change; the screen reads them from its handle. */
  params: object;
}
/** One opened screen with the bar above it. */
export const ScreenHost = memo(function ScreenHost({ source, context, screen }: Props) {
  const [Loaded, setLoaded] = useState(() => screenAtHand(source));
  const [view, setView] = useState<OpenView | null>(null);
  const take = useCallback(
    (opened: OpenView | null) => {
      screen.view = opened ?? undefined;
      setView(opened);
    },
    [screen],
  );
  const whenBack = useCallback<WhenNetworkBack>(
    (does) => onNetworkBack({ app: context.app, isOnTop: screen.isOnTop }, does),
    [context.app, screen],
  );
  return (
    <View style={styles.host}>
      <NetworkBack.Provider value={whenBack}>
        <Standing app={context.app} screen={screen} />
        {Loaded ? (
          <OuterScreen.Provider value={screen}>
            <Guarded instead={(again) => <NotThere context={context} navigation={screen} onRetry={again} />}>
              <ScreenHeader type={Loaded} context={context} navigation={screen} view={view} />
              <View style={styles.host}>
                <Loaded ref={take as never} {...context} navigation={screen} />
              </View>
            </Guarded>
          </OuterScreen.Provider>
        ) : (
          <Loading
            context={context}
            navigation={screen}
            load={(isAsked) =>
              fetchScreen(screen.name, source, isAsked).then((found) => setLoaded(() => found))
            }
          />
        )}
      </NetworkBack.Provider>
    </View>
  );
});

/** What holds for a screen before it does anything itself: so this stands first. */
function Standing({ app, screen }: { app: ScreenContext['app']; screen: OpenScreen }) {
  useLayoutEffect(() => {
    if (!screen.isInFlow) app.put({ navigator: screen });
    // A press that the screen leaves alone goes back like the button on screen, and from the lowest out of the app; but
    // where that is still to come or can't be drawn, it might have kept a child in.
    return onBack(() => {
      if (!screen.isOnTop() || (screen.isLowest && screen.view)) return false;
      screen.goBack();
      return true;
    });
  }, [app, screen]);
  return null;
}

interface LoadingProps {
  context: ScreenContext;
  navigation: NavigationHandle;
  load: (isAsked: boolean) => Promise<void>;
}
function Loading({ load, ...place }: LoadingProps) {
  const [hasFailed, setFailed] = useState(false);
  const begin = (isAsked: boolean) => {
    setFailed(false);
    load(isAsked).catch(() => setFailed(true));
  };
  useEffect(() => begin(false), []);
  if (hasFailed) return <NotThere {...place} onRetry={begin} />;
  return (
    <View style={styles.middle}>
      <Spinner />
    </View>
  );
}

interface NotThereProps {
  context: ScreenContext;
  navigation: NavigationHandle;
  onRetry: (isAsked: boolean) => void;
}
/**
 * In place of a screen that didn't come or can't be drawn: it can be tried again, or left. From a child's home the way
 * leads to the parents'.
 */
function NotThere({ context: { app }, navigation, onRetry }: NotThereProps) {
  const { isLowest } = navigation;
  const { side } = rulesOf(navigation.name);
  return (
    <View style={styles.host}>
      <Header
        left={!isLowest && <WayBack app={app} navigation={navigation} />}
        height={app.state.navBarHeight}
      />
      <View style={styles.middle}>
        <NotArrived
          text={say(app, commonTexts, 'getDataFailure')}
          retry={say(app, commonTexts, 'retry')}
          onRetry={onRetry}
        >
          {isLowest && side === 'child' && (
            <Button
              kind="plain"
              icon="home"
              title={say(app, commonTexts, 'home')}
              onPress={() => navigation.navigate('KidHome')}
            />
          )}
        </NotArrived>
      </View>
    </View>
  );
}

const WayBack = ({ app, navigation }: ScreenProps) => (
  <BackButton text={say(app, app._langPack, 'backText')} onPress={navigation.goBack} />
);

interface HeaderProps {
  type: ScreenClass;
  context: ScreenContext;
  navigation: NavigationHandle;
  view: OpenView | null;
}
function ScreenHeader({ type, context, navigation, view }: HeaderProps) {
  const { app } = context;
  const [, redraw] = useReducer((count: number) => count + 1, 0);
  useEffect(() => app.subscribe(() => navigation.isOnTop() && redraw()), [app, navigation]);

  const { hidden, ...options } =
    type.navigationOptions?.({ ...context, navigation, screen: view ?? undefined }) ?? {};
  useName('own', typeof options.title === 'string' ? options.title : undefined);
  useName('subject', navigation.subject);
  if (hidden || !type.navigationOptions || navigation.params.fullscreen === true) return null;
  return (
    <Header
      left={<WayBack app={app} navigation={navigation} />}
      {...options}
      height={app.state.navBarHeight}
    />
  );
}

const styles = StyleSheet.create({
  host: { flex: 1 },
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
