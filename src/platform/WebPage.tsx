import {
  forwardRef,
  useContext,
  useEffect,
  useImperativeHandle,
  useMemo,
  useReducer,
  useRef,
  useState,
} from 'react';
import { StyleSheet, View } from 'react-native';
import { WebView } from 'react-native-webview';
import { onBack } from './back';
import { device } from './device';
import { useArrival } from './pageArrival';
import { filmRules, SHOWN, startOf } from './pageStart';
import { Stillness, stillWord } from './stillness';
import { textPage } from './textPage';
import {
  hasPage,
  isDocument,
  isFrom,
  isStart,
  mayOpen,
  originOf,
  type PageSource,
  type WebPageHandle,
  type WebPageProps,
} from './WebPage.types';

/** A page may refuse to be shown inside another, and then has to be opened by itself. */
export const mayRefuse = false;
/** Whether the app can ask before a page leads out of it. */
export const canAskFirst = true;

/** What the page says when a film in it takes the whole screen, and when it gives it back. */
const [FILLS, FITS] = ['a film fills the screen', 'a film fits the page'];
const TELL_FILM = `document.addEventListener('fullscreenchange', () =>
  ReactNativeWebView.postMessage(document.fullscreenElement ? '${FILLS}' : '${FITS}'));`;

/** Where pages of the web listen for the app: there the library's own messages arrive. */
const LISTENER = device.os === 'android' ? 'document' : 'window';

export const WebPage = forwardRef<WebPageHandle, WebPageProps>(function WebPage(props, ref) {
  const { source, shownBy, mayFill } = props;
  const injectedScript = `${mayFill ? TELL_FILM : ''}${props.injectedScript ?? ''}`;
  const text = props.isText && 'html' in source ? source.html : undefined;
  // Android runs what is injected only once all pictures are there.
  const own = useMemo(
    () => (text === undefined ? undefined : { html: textPage(text, filmRules({ mayFill }), injectedScript) }),
    [text, injectedScript, mayFill],
  );
  const arrival = useArrival(props);
  const view = useRef<WebView>(null);
  const [life, begin] = useReducer((count: number) => count + 1, 0);
  /** To save memory the system ends a page for good: only a new one can take its place. */
  const end = () => {
    begin();
    props.onError?.();
  };
  const [isFilled, setFilled] = useState(false);
  useEffect(() => {
    if (!isFilled) return;
    // Android leaves it to the app what its button does then.
    return onBack(() => {
      setFilled(false);
      view.current?.injectJavaScript('document.exitFullscreen(); true;');
      return true;
    });
  }, [isFilled]);
  const isStill = useContext(Stillness);
  const tellStillness = () => {
    // The app's own pages neither sound nor move.
    if (own || 'uri' in source)
      view.current?.injectJavaScript(`postMessage('${stillWord(isStill)}', '*'); true;`);
  };
  useEffect(tellStillness, [isStill]);
  const detour = useDetour(source, life);
  useImperativeHandle(ref, () => ({
    send: (text) =>
      view.current?.injectJavaScript(
        // Another page may have taken its place.
        `if (location.origin === ${JSON.stringify(originOf(props.source))})
          ${'uri' in source ? LISTENER : 'window'}.dispatchEvent(new MessageEvent('message', { data: ${JSON.stringify(text)} })); true;`,
      ),
    reload: () => view.current?.reload(),
    goBack: () => view.current?.goBack(),
    goForward: () => view.current?.goForward(),
  }));
  return (
    <WebView
      // An iPhone's page keeps to what it may do at first.
      key={`${life} ${Boolean(mayFill)}`}
      ref={view}
      source={own ?? detour.source ?? requestFor(source, shownBy)}
      // The library puts the page into a view, which it then fills.
      containerStyle={props.style}
      // Whatever isn't on this list the library hands to the system, which opens other apps.
      originWhitelist={['*']}
      setSupportMultipleWindows={false}
      mixedContentMode="compatibility"
      allowsInlineMediaPlayback
      allowsPictureInPictureMediaPlayback={Boolean(mayFill)}
      allowsFullscreenVideo={mayFill}
      mediaPlaybackRequiresUserAction={props.mediaOnTap ?? false}
      injectedJavaScript={own ? undefined : injectedScript || undefined}
      injectedJavaScriptBeforeContentLoaded={'uri' in source ? startOf(props) : undefined}
      injectedJavaScriptBeforeContentLoadedForMainFrameOnly={false}
      scrollEnabled={!own}
      textZoom={props.isGame ? 100 : undefined}
      allowsLinkPreview={!props.staysInside}
      // Marked words can be handed to other apps: on Android anywhere, on iPhones in documents.
      menuItems={props.staysInside && !own ? [] : undefined}
      textInteractionEnabled={!(props.staysInside && isDocument(source))}
      onMessage={({ nativeEvent: { data, url } }) => {
        if (mayFill && (data === FILLS || data === FITS)) setFilled(data === FILLS);
        else if (data === SHOWN) {
          arrival.end();
          detour.arrive(url);
          props.onShow?.();
        } else if (isFrom(source, url)) props.onMessage?.(data);
      }}
      // An iPhone asks about the frames within the page, too, which lead nowhere else.
      onShouldStartLoadWithRequest={({ url, isTopFrame, navigationType }) => {
        if (isTopFrame === false || isStart(source, url)) return true;
        const mayGo = (props.onNavigate?.(url) ?? true) && mayOpen(source, url);
        return mayGo && !(props.staysInside && detour.take(url, navigationType));
      }}
      onNavigationStateChange={({ loading, ...history }) => loading || props.onMove?.(history)}
      onLoadProgress={({ nativeEvent }) => arrival.follow(nativeEvent.progress)}
      onLoad={({ nativeEvent }) => {
        arrival.end();
        detour.arrive(nativeEvent.url);
        if (isStill) tellStillness();
        props.onLoad?.();
      }}
      onError={() => props.onError?.()}
      // The library would say in English what is wrong, and the system below it in its own words.
      renderError={() => <View style={styles.blank} />}
      onHttpError={({ nativeEvent: { statusCode } }) => hasPage(statusCode) || props.onError?.()}
      onRenderProcessGone={end}
      onContentProcessDidTerminate={end}
    />
  );
});

/** Android sends a form with headers of its own. */
function requestFor(source: PageSource, shownBy?: string) {
  if ('method' in source) return device.os === 'android' ? { ...source, headers: undefined } : source;
  return shownBy ? { ...source, headers: { Referer: shownBy } } : source;
}

/**
 * For whatever leads to another host while a finger is there an iPhone may open the app that belongs to it, but never for a
 * page that a view opens by itself.
 */
function useDetour(start: PageSource, life: number) {
  const place = useRef(start);
  // Whoever draws the page anew may name the same address in another object.
  const address = 'uri' in start ? start.uri : undefined;
  const [taken, setTaken] = useState<{ from?: string; source: { uri: string; baseUrl: string } }>();
  const source = taken?.from === address ? taken?.source : undefined;
  /** What the view was told to open last. */
  const order = `${life} ${source?.baseUrl} ${address}`;
  const arrived = useRef('');
  const steps = useRef(new Set<string>());
  /** Until that has come it is asked for, and for whatever it sends on to; the same once more is a second tap. */
  const isOrdered = (uri: string): boolean => {
    const step = `${order} ${uri}`;
    const isNew = !steps.current.has(step);
    steps.current.add(step);
    return isNew && arrived.current !== order;
  };
  return {
    source,
    arrive(uri: string) {
      place.current = { uri };
      arrived.current = order;
    },
    /** True where a link or a script leads to another host. A form would lose what it sends. */
    take(uri: string, how?: string): boolean {
      if (device.os === 'android' || isFrom(place.current, uri)) return false;
      if (how !== 'click' && (how !== 'other' || isOrdered(uri))) return false;
      // The view opens only what differs from what it has opened before. Nothing heeds the base of a page of the web.
      setTaken((before) => ({
        from: address,
        source: { uri, baseUrl: `${Number(before?.source.baseUrl ?? 0) + 1}` },
      }));
      return true;
    },
  };
}

const styles = StyleSheet.create({ blank: { ...StyleSheet.absoluteFill, backgroundColor: '#fff' } });
